/*
 * Runs the session's reducers, permission checks and requests through a signed-in test store. The
 * first tests dispatch profile and login answers by hand and look at the selected membership; the
 * later ones let answering stand in for the server, and read either the state or the request that
 * was made.
 */
import { success } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import { answering, signedIn } from '../testing';

import { userHasPermission, userHasPermissionUser } from './permissions';
import { postLoginConfirmation, putProfileUpdate } from './requests';
import type { Membership } from './types';

/**
 * A membership at one headquarter with a single role that holds the given codenames.
 */
const at = (id: number | string, ...codenames: string[]): Membership => ({
  headquarters: { id },
  roles: [{ name: 'teacher', permissions: codenames.map((codename) => ({ codename })) }],
});

const profile = (member?: Membership[]) => ({
  type: ActionTypes.PROFILE_REQUEST_SUCCESS,
  data: success({ id: 1, member }),
});

// Each store starts at headquarter 3. In the first row the expected '3' is text, which proves that
// the entry was taken from the answer and that ids match across number and text.
test.each([
  ['keeps its headquarter, with the fresh roles', [at(2), at('3', 'new')], '3'],
  ['takes the first when it is gone', [at(5), at(6)], 5],
  ['stays without memberships', [], 3],
  ['stays when the answer has no list', undefined, 3],
])('the selected membership %s', (_, memberships, expected) => {
  const store = signedIn(3);
  store.dispatch(profile(memberships));
  expect(store.getState().user.member?.headquarters?.id).toBe(expected);
});

test('a new session has no membership until one is chosen', () => {
  const store = signedIn(3);
  store.dispatch({ type: ActionTypes.LOGIN_REQUEST_SUCCESS, data: success({ token: 'other' }) });
  // The login has set the membership to null, and a profile answer does not choose one by itself.
  store.dispatch(profile([at(1)]));
  expect(store.getState().user.member).toBeNull();
});

test('permissions come from the roles at the headquarter and from the profile', () => {
  const store = signedIn();
  const user_permissions = [{ codename: 'add_invoice' }];
  store.dispatch({
    type: ActionTypes.PROFILE_REQUEST_SUCCESS,
    data: success({ member: [at(3, 'add_news'), at(4, 'add_event')], user_permissions }),
  });
  const may = (codename: string) => store.dispatch(userHasPermission(codename));
  // The membership at 3 is the selected one, so add_event, held only at 4, does not count.
  // ADD_NEWS fails because codenames are compared with their case.
  expect(['add_news', 'add_invoice', 'add_event', 'ADD_NEWS'].map(may)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // A superuser passes without any permission listed; an empty or missing user has none.
  const ofOther = (user?: object) => store.dispatch(userHasPermissionUser('add_news', user));
  expect(
    [{ superuser: true }, { member: [at(1, 'add_news')] }, {}, undefined].map(ofOther),
  ).toEqual([true, true, false, false]);
});

test('asking for the password again leaves the session as it is', async () => {
  const store = signedIn();
  const before = store.getState().user;
  answering({ body: { token: 'another', username: 'ana' } });
  await store.dispatch(postLoginConfirmation({ username: 'ana', password: 'x' }));
  // Compares by reference: even an equal copy would mean that a reducer had touched the user.
  expect(store.getState().user).toBe(before);
  expect(store.getState().postLoginFetchStatus.status).toBe('success');
});

test('a profile is sent part by part, without what the user left out', async () => {
  const store = signedIn();
  const asked = answering({ body: {} });
  await store.dispatch(
    putProfileUpdate(8, { biography: 'Hola', password: '', birth_date: 'Fecha inválida' }),
  );
  // Every part is a pair that begins with its name.
  const names = asked[0]!.parts.map(([name]) => name);
  expect(asked[0]).toMatchObject({
    method: 'PUT',
    address: expect.stringMatching(/profile\/8\/$/),
  });
  expect(names).toEqual(
    expect.arrayContaining(['profile.bio', 'bio', 'profile.scheduleAttention']),
  );
  // One name for each check: a negated arrayContaining with several names would pass as soon as
  // one of them was missing.
  expect(names).not.toEqual(expect.arrayContaining(['password']));
  expect(names).not.toEqual(expect.arrayContaining(['profile.birth_date']));
  expect(names).not.toEqual(expect.arrayContaining(['profile.avatar']));
});
