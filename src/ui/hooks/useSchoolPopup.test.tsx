/*
 * Runs the pop-up hook in a real navigation stack, with a signed-in store and faked timers, and
 * checks what is drawn, what is sent to the server and what the store counts. `openNews` puts the
 * pop-ups into the store and the answer in place before it renders, because the hook reads both as
 * soon as News is focused. After that each test moves the clock with `pass`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { success } from '@/core/server/request';
import { answering, signedIn } from '@/core/testing';

import { useSchoolPopup } from './useSchoolPopup';

/**
 * The hook returns the element to draw, or null, so it can serve as the whole screen.
 */
const News = () => useSchoolPopup('News');
const Other = () => null;
const { Navigator, Screen } = createNativeStackNavigator();

const call = {
  id: 8,
  type: 2,
  title: 'Matrículas abiertas',
  button: 2,
  extra_parameters: { type_contact: 1, number_contact: '6015550100' },
  show: { route: 'News' },
  views: 0,
  impact: 1,
};
/**
 * Comes first in the list but has a view already: the tests expect id 8 to be opened, so this one
 * must be passed over.
 */
const seen = { ...call, id: 7, title: 'Ya vista', views: 1 };

async function openNews(popup = {}, isAllowed = true) {
  const store = signedIn();
  store.dispatch({
    type: 'POPUPS_REQUEST_SUCCESS',
    data: success([seen, { ...call, ...popup }]),
  });
  const asked = answering({ body: { status: isAllowed } });
  await render(
    <Provider store={store as never}>
      <NavigationContainer ref={rootNavigation}>
        <Navigator>
          <Screen name="News" component={News} />
          <Screen name="Polls" component={Other} />
          <Screen name="PollsDetail" component={Other} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lists the values sent in request bodies. The check whether a pop-up may be shown adds nothing
  // to it: a test below expects an empty list although that check has gone out.
  const actions = () => asked.flatMap(({ parts }) => parts.map(([, value]) => value));
  return { store, actions };
}

/**
 * The async variant also lets promises settle between timers, which the answer to the check needs.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a pop-up opens after a while, is counted, and closes by itself', async () => {
  const { store, actions } = await openNews();
  await pass(4.9);
  expect(screen.queryByText(call.title)).toBeNull();
  await pass(0.2);
  // The closing time runs only from the moment the modal reports that it is shown, so the event is
  // fired by hand.
  fireEvent(screen.getByText(call.title), 'show');
  expect(actions()).toEqual(['8', '1']);
  expect(store.getState().user.popups?.map(({ views }) => views)).toEqual([1, 1]);
  await pass(5);
  expect(screen.queryByText(call.title)).toBeNull();
});

// The refusal only keeps the element from being drawn; the opening timer still runs and posts the
// view.
test('one that the server holds back is counted and never seen', async () => {
  const { actions } = await openNews({}, false);
  await pass(6);
  expect(screen.queryByText(call.title)).toBeNull();
  expect(actions()).toEqual(['8', '1']);
});

test('leaving the screen before calls it off until the user returns', async () => {
  const { actions } = await openNews();
  await pass(3);
  act(() => navigateTo('Polls'));
  await pass(6);
  expect(actions()).toEqual([]);
  // Coming back runs the focus effect again, which asks the server a second time and waits the
  // full time anew.
  answering({ body: { status: true } });
  act(() => rootNavigation.goBack());
  await pass(6);
  expect(screen.getByText(call.title)).toBeTruthy();
});

test('its button contacts somebody, its picture opens a screen with the way back', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { actions } = await openNews();
  await pass(5);
  fireEvent.press(screen.getByRole('button', { name: 'Llamar' }));
  await pass(1);
  expect(openURL).toHaveBeenCalledWith('telprompt:6015550100');
  // Two posts for pop-up 8: first 1 for being shown, then 2 for the press.
  expect(actions()).toEqual(['8', '1', '8', '2']);
  expect(screen.queryByText(call.title)).toBeNull();
  // A pop-up opens once in the life of a screen, so the second half needs a new one.
  screen.unmount();

  await openNews({ button: 1, extra_parameters: { route: 'polls', id: 4 } });
  await pass(5);
  fireEvent.press(screen.getByRole('button', { name: call.title }));
  await pass(1);
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'PollsDetail' });
  act(() => void navigateToBack());
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'News' });
});
