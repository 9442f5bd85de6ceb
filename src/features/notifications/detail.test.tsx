/*
 * Checks the detail screen inside a real navigator with a served backend, and the step from a
 * notification's target to the screen it opens. The first test counts the requests that three
 * openings cause. The others call openTarget directly and read what reached the mocked navigateTo,
 * or the action that sets the board of an offer.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import type { Payload } from '@/core/navigation/targets';
import { serving, signedIn } from '@/core/testing';

import { NotificationDetailScreen } from './screens/NotificationDetailScreen';
import { openTarget } from './targets';

jest.mock('@/core/navigation', () => {
  // One mock stands behind both navigation functions, so the table below can read either kind of
  // opening from navigateTo. The rest of the module stays real, because the detail screen takes
  // its parameters from it.
  const open = jest.fn();
  // Passes on the stack name alone, so such an opening is recorded as a call with one argument.
  const firstOf = (stack: string) => open(stack);
  const actual = jest.requireActual<object>('@/core/navigation');
  return { ...actual, navigateTo: open, navigateToFirst: firstOf };
});

const { Navigator, Screen } = createNativeStackNavigator();

test('another notification takes the place of the open one; each is marked as seen once', async () => {
  const asked = serving(({ address }) => {
    // An address that ends in "2/" gives 2 and is answered with "Aviso 2". Without a number at the
    // end this is NaN, which is falsy, so the answer is the plain success value.
    const id = Number(/(\d+)\/$/.exec(address)?.[1]);
    return { body: id ? { id, title: `Aviso ${id}` } : { value: true } };
  });
  const navigation = createNavigationContainerRef<Record<string, object>>();
  const Other = () => null;
  render(
    <Provider store={signedIn() as never}>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="Notifications" component={Other} />
          <Screen name="NotificationsDetail" component={NotificationDetailScreen} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // pop returns to a detail screen that is already open instead of stacking another, and merge
  // keeps the parameters that the new call does not name.
  const open = (params: object) =>
    act(async () =>
      navigation.navigate('NotificationsDetail', params, { pop: true, merge: true } as never),
    );
  await open({ notification_id: 1 });
  expect(screen.getByText('Aviso 1')).toBeTruthy();
  await open({ notification_id: 2 });
  expect(screen.getByText('Aviso 2')).toBeTruthy();
  // Names no notification_id, so the merged parameters still hold 2: the same notification stays
  // and nothing is asked again.
  await open({ data: { id: 2 } });

  // Collects the receiver_id of whatever was posted; one entry for each of the two notifications
  // means that neither was marked twice.
  const seen = asked.flatMap(({ parts }) => parts.filter(([name]) => name === 'receiver_id'));
  expect(seen.map(([, id]) => id)).toEqual(['1', '2']);
  expect(asked.filter(({ method }) => method === 'GET')).toHaveLength(2);
});

// Each row holds a target and then the arguments that navigateTo must receive. A row with the
// target alone expects that nothing opens, as for a document without an id.
test.each<[Payload, ...opened: unknown[]]>([
  [{ route: 'news.detail', id: 7 }, 'NewsDetail', { new_id: 7, toBack: expect.any(Function) }],
  [{ route: 'workoffers.detail', id: 7 }, 'WorkOffersDetail', { id: 7 }],
  [{ route: 'mailshot', id: '12' }, 'MailshotsDetail', { id: '12' }],
  [{ route: 'mailshot' }, 'Mailshots'],
  [
    { route: 'awards_directory', id: 7 },
    'DirectoryAward',
    { award_notification: true, award_id_data: 7 },
  ],
  [
    { route: 'SGSST.document', id: '7', url: '/a.pdf' },
    'Documents',
    { notification: true, pk: 7, url: '/a.pdf' },
  ],
  [{ route: 'birth_date_like_month', id: 7 }, 'AnniversaryDetail', { id: 7 }],
  [{ route: 'SGSST.document' }],
  [{ route: 'gallery_flag' }],
  [{ route: 'vote', id: 7 }],
])('the button of a notification opens %j', (target, ...opened) => {
  // The mock is shared by the rows, so the calls of the row before must go first.
  jest.mocked(navigateTo).mockClear();
  // Answers any property with a mock function, so openTarget finds whichever action it asks for.
  openTarget(target, new Proxy({}, { get: () => jest.fn() }) as never);
  expect(jest.mocked(navigateTo).mock.calls).toEqual(opened.length ? [opened] : []);
});

test('an offer is opened on its own board, if it names one', () => {
  const setWorkOffersInstance = jest.fn();
  for (const instance of ['2', undefined, 0, null])
    openTarget({ route: 'workoffers.detail', id: 7, instance }, {
      setWorkOffersInstance,
    } as never);
  // Of the four instances only '2' reaches the action, as the number 2; undefined, 0 and null
  // leave the board alone.
  expect(setWorkOffersInstance.mock.calls).toEqual([[2]]);
});
