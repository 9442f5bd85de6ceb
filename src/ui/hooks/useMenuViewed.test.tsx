/*
 * Mounts a screen that reports itself as viewed inside a real navigation stack and reads the
 * requests that follow. `setUp` fills the store with a menu of three News items that differ in
 * their instance, and gives back the step that opens one of them, with other screens above it if
 * named. Each test sets its answers before it opens a screen, since the requests start on mount.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { listen } from '@/core/announcements';
import { navigateToBack, rootNavigation } from '@/core/navigation';
import { success } from '@/core/server/request';
import { answering, signedIn } from '@/core/testing';

import { useMenuViewed } from './useMenuViewed';

const { Navigator, Screen } = createNativeStackNavigator();

function setUp() {
  const store = signedIn();
  const menu = [
    { id: 501, route: 'News', instance: 1 },
    { id: 502, route: 'News', instance: 2 },
    { id: 503, route: 'News', instance: 0 },
  ];
  store.dispatch({ type: 'PROFILE_MENU_REQUEST_SUCCESS', data: success(menu) });

  /** Opens the module, and over it what else is named. */
  return async (instance: number, ...above: string[]) => {
    const News = () => {
      const viewMenu = useMenuViewed({
        route: 'News',
        instance,
        receiver: 'news',
        counter: 'news',
      });
      // The focus effect inside the hook is declared earlier and so runs first: on a screen in
      // front the report goes out at once, on a covered one it is kept for later.
      useEffect(() => void viewMenu(), [viewMenu]);
      return null;
    };
    render(
      <Provider store={store as never}>
        <NavigationContainer
          ref={rootNavigation}
          initialState={{ routes: ['News', ...above].map((name) => ({ name })) }}
        >
          <Navigator>
            <Screen name="News" component={News} />
            <Screen name="NewsDetail">{() => null}</Screen>
          </Navigator>
        </NavigationContainer>
      </Provider>,
    );
    await act(async () => {});
  };
}

test('a module that was seen is reported by its menu item, then the badges are counted anew', async () => {
  const open = setUp();
  const asked = answering({ body: { value: true } }, { body: { status: 'success', data: [] } });
  // Checks the order too: both requests must have gone out before the badges are told to reload.
  const reloaded = jest.fn(() => expect(asked).toHaveLength(2));
  const stop = listen('notificationCountReload', reloaded);

  await open(3);
  // No menu item has instance 3, so there is nothing to report.
  expect(asked).toEqual([]);
  await open(2);
  expect(asked[0]!.parts).toEqual(
    expect.arrayContaining([
      ['interaction', 'VIEWED_MENU'],
      ['receiver_id', '502'],
    ]),
  );
  expect(asked[1]!.address).toMatch(/count\/\?module=news&instance=2$/);
  expect(reloaded).toHaveBeenCalledTimes(1);
  // The listener expects exactly two requests and would fail on those of the next module.
  stop();

  // No instance can be stored as 0.
  await open(0);
  // Requests 0 and 1 belong to instance 2, and 2 is the report of item 503, which leaves the count
  // at index 3.
  expect(asked[3]!.address).toMatch(/count\/\?module=news$/);
});

test('a module that lies under what a notification has opened was not seen before that closes', async () => {
  const open = setUp();
  const asked = answering({ body: { value: true } });
  await open(2, 'NewsDetail');
  expect(asked).toEqual([]);
  await act(async () => void navigateToBack());
  expect(asked[0]!.parts).toContainEqual(['interaction', 'VIEWED_MENU']);
});
