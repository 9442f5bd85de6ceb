/*
 * Catches the registrations in a spy and checks that what a name leads to is a function.
 */
import { AppRegistry } from 'react-native';

import { registerViews } from './namedViews';

test('native screens find each view by its name, the row of a news item too', () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('');
  registerViews();
  // Calling view() runs its require, so a wrong path or export name fails here.
  const found = register.mock.calls.map(([name, view]) => [name, typeof view()]);
  expect(found).toContainEqual(['CardNewList', 'function']);
  expect(found.filter(([, kind]) => kind !== 'function')).toEqual([]);
});
