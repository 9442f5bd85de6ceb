/*
 * Checks the two sources of a module's name: the server, asked again when the current instance
 * changes, and the side menu in the store. `school` gives a signed-in store whose menu has News
 * twice, and the wrapper that lets the hooks read it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { success } from '@/core/server/request';
import { answering, signedIn } from '@/core/testing';

import { useMenuNames, useModuleNames } from './useModuleNames';

const item = (route: string, title: string, instance?: string | number) => ({
  id: title,
  route,
  title,
  singular_title: title,
  instance,
});

function school() {
  const store = signedIn();
  const menu = [
    item('News', 'Blog', 3),
    item('News', 'Noticias', 'null'),
    item('Events', 'Agenda', 9),
  ];
  store.dispatch({ type: 'PROFILE_MENU_REQUEST_SUCCESS', data: success(menu) });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  return { store, wrapper };
}

test('the server names the module of the current instance', async () => {
  const { store, wrapper } = school();
  const asked = answering({ body: { data: { key: 'News', name_plural: 'Novedades' } } }, {});
  store.dispatch({ type: 'SET_NEWS_INSTANCE', value: 'null' });
  const { result } = renderHook(() => useModuleNames('News'), { wrapper });
  // Names are empty strings until the answer comes, so a title can be drawn at once.
  expect(result.current.name_plural).toBe('');
  await act(async () => {});
  expect(result.current).toMatchObject({ name_plural: 'Novedades', name_singular: '' });
  await act(async () => store.dispatch({ type: 'SET_NEWS_INSTANCE', value: 3 }));
  // The stored text 'null' means no instance and is left out of the address; storing 3 makes a new
  // question.
  expect(asked.map(({ address }) => address.split('?')[1])).toEqual([
    'key_module=News',
    'key_module=News&instance=3',
  ]);
  expect(asked[0]!.headers).not.toHaveProperty('HEADQUARTER');
});

// Instance 8 matches no News item, and News has no usual name to fall back on, so its name stays
// empty. Gallery is not in the menu either but has a usual name.
test.each([
  ['News', null, 'Noticias'],
  ['News', '3', 'Blog'],
  ['News', 8, ''],
  ['Events', null, 'Agenda'],
  ['Gallery', null, 'Albumes'],
])('the menu names %s, instance %s, "%s"', (route, value, name) => {
  const { store, wrapper } = school();
  store.dispatch({ type: 'SET_NEWS_INSTANCE', value });
  const { result } = renderHook(() => useMenuNames(route), { wrapper });
  expect(result.current.name_plural).toBe(name);
});
