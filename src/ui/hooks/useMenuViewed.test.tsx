import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { listen } from '@/core/announcements';
import { success } from '@/core/server/request';
import { answering, signedIn } from '@/core/testing';

import { useMenuViewed } from './useMenuViewed';

test('a module that was seen is reported by its menu item, then the badges are counted anew', async () => {
  const store = signedIn();
  const menu = [
    { id: 501, route: 'News', instance: 1 },
    { id: 502, route: 'News', instance: 2 },
    { id: 503, route: 'News', instance: 0 },
  ];
  store.dispatch({ type: 'PROFILE_MENU_REQUEST_SUCCESS', data: success(menu) });
  const asked = answering({ body: { value: true } }, { body: { status: 'success', data: [] } });
  const reloaded = jest.fn(() => expect(asked).toHaveLength(2));
  const stop = listen('notificationCountReload', reloaded);

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const seen = (instance: number) =>
    renderHook(
      () => useMenuViewed({ route: 'News', instance, receiver: 'news', counter: 'news' }),
      {
        wrapper,
      },
    ).result.current;

  await act(seen(3));
  expect(asked).toEqual([]);
  await act(seen(2));
  expect(asked[0]!.parts).toEqual(
    expect.arrayContaining([
      ['interaction', 'VIEWED_MENU'],
      ['receiver_id', '502'],
    ]),
  );
  expect(asked[1]!.address).toMatch(/count\/\?module=news&instance=2$/);
  expect(reloaded).toHaveBeenCalledTimes(1);
  stop();

  // No instance can be stored as 0.
  await act(seen(0));
  expect(asked[3]!.address).toMatch(/count\/\?module=news$/);
});
