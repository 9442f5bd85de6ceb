/*
 * Lays a few facts over a signed-in state, runs shownFields on it and compares the names of the
 * fields that come out true. The lists are compared as arrays, so they also fix the order of the
 * keys that shownFields returns.
 */
import { ProfilePermissions as May } from '@/core/constants';
import { signedIn } from '@/core/testing';

import { shownFields } from './shownFields';

interface Case {
  id?: number;
  is_vorm_app?: boolean;
  email?: string;
  codenames?: string[];
}

/**
 * One id goes to both the member's headquarters and the school, so both company checks see the
 * same school. Without codenames the user's single role grants nothing.
 */
function shownAt({
  id = 129,
  is_vorm_app = false,
  email = 'ana@colegio.example',
  codenames = [],
}: Case) {
  const { user, school } = signedIn().getState();
  const roles = [{ name: 'x', permissions: codenames.map((codename) => ({ codename })) }];
  const shown = shownFields({
    user: { ...user, member: { headquarters: { school: { id } }, roles }, profile: { email } },
    school: { ...school, id, is_vorm_app },
  });
  return Object.entries(shown).flatMap(([field, isShown]) => (isShown ? field : []));
}

const names = ['first_name', 'last_name'];

// In the last case CAN_EDIT_BIO opens biography and show_item_phone opens location, while names,
// email and password drop out for want of their own codenames.
test.each<[string, Case, string[]]>([
  ['anybody', {}, ['interests', ...names, 'email', 'birth_date', 'platformAccount', 'password']],
  ['somebody at the company', { id: 168 }, ['email', 'password']],
  ['one of its own accounts', { id: 168, email: 'ana@varnoth.example' }, []],
  [
    'a school that asks for permissions',
    { is_vorm_app: true, codenames: [May.CAN_EDIT_BIO, May.show_item_phone] },
    ['interests', 'biography', 'location', 'birth_date', 'platformAccount'],
  ],
])('the editor of %s has its own fields', (_, situation, fields) => {
  expect(shownAt(situation)).toEqual(fields);
});
