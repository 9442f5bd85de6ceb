/*
 * Runs `changeHeadquarter` on a store signed in at headquarter 3, with answers that `serving`
 * supplies. The change must happen as a whole: on success the member, school and menus are new and
 * the comments gone, while a failed request or an aborted signal leaves the state as it was.
 */
import { SchoolBuildConfig } from '../server/config';
import { success } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import { serving, signedIn } from '../testing';

import { changeHeadquarter } from './changeHeadquarter';

const menu = [{ id: 7, route: 'News' }];

/** A user at headquarter 3 who has read comments there, and a server that refuses one path. */
function atThree(refused?: string) {
  const store = signedIn(3);
  // Gives the store a list of the old headquarter, so that the first test can see it go.
  store.dispatch({ type: ActionTypes.COMMENTS_REQUEST_SUCCESS, screen: 'A', data: success([1]) });
  const asked = serving(({ address }) => {
    if (refused && address.includes(refused)) return { status: 500, body: {} };
    return { body: address.includes('/schools/') ? { menu_app: '3', name: 'Sur' } : menu };
  });
  const change = (signal = new AbortController().signal) =>
    store.dispatch(changeHeadquarter({ headquarters: { id: 4 } }, signal));
  return { store, asked, change };
}

test('another headquarter brings its settings and menus, and the old lists go', async () => {
  const { store, asked, change } = atThree();
  expect(await change()).toBe(true);
  const { user, school, menu_tab_availables, comments } = store.getState();
  expect(user.member?.headquarters?.id).toBe(4);
  expect(school.name).toBe('Sur');
  expect(menu_tab_availables).toEqual(menu);
  expect(comments).toEqual({});
  expect(asked[0]!.address).toMatch(`/schools/${SchoolBuildConfig.school.id}/?headquarter=4`);
  expect(asked[1]!.headers.HEADQUARTER).toBe('4');
});

test.each([
  ['the settings fail', '/schools/'],
  ['one menu fails', 'footer=True'],
  ['the user goes back', undefined],
])('nothing changes when %s', async (_, refused) => {
  const { store, change } = atThree(refused);
  const before = store.getState();
  // Undefined makes `change` fall back to its own fresh signal, so only the last case starts
  // aborted.
  const signal = refused ? undefined : AbortSignal.abort();
  expect(await change(signal)).toBe(false);
  // `toBe` compares identity, so a new state object with equal contents would fail too.
  expect(store.getState()).toBe(before);
});
