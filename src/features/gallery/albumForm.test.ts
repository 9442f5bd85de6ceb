/*
 * Checks how `finished` joins entries and audience into one form, first with a group and a user,
 * then with nothing entered.
 */
import { nobody } from '@/core/audience';

import { finished, noEntries } from './albumForm';

test('an album for groups and single persons keeps both', () => {
  const group = { id: 3, name: '4A', selected_type_user: { selected: true } };
  const user = { id: 8, username: 'ana' };
  const form = finished(
    { ...noEntries, name: 'Feria', tags: 'ciencia, feria,,' },
    { ...nobody, groups: [group], users: [user] },
  );
  // Tags are cut at every comma, without trimming: three commas give four parts, two of them
  // empty.
  expect(form.tags).toEqual(['ciencia', ' feria', '', '']);
  expect(JSON.parse(form.groups_receiver!)).toEqual({ groups: [group, user] });
  expect(form.groups_free_asociation_receiver).toBeUndefined();
  expect(finished(noEntries, nobody)).toMatchObject({
    tags: [],
    globals: '[]',
    routes_transport: '{"routes":[]}',
    groups_receiver: undefined,
  });
});
