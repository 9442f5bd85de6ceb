/*
 * Runs the real `persistor` against records held in memory, to check what reaches the device's
 * copy and what a start makes of it. Each test follows a store, dispatches a change to set off a
 * write, and then restores, clears or damages the copy.
 */
import { signedIn, testStore } from '../testing';

import { persistor } from './persistence';

/**
 * The names begin with `mock` because Jest lifts `jest.mock` above them and refuses its factory
 * other outer variables.
 */
const mockCopy = new Map<string, string>();
const mockSlowly = () => new Promise((resolve) => setTimeout(resolve, 20));

const mockWrite = async (key: string, text: string) => {
  await mockSlowly();
  mockCopy.set(key, text);
};

jest.mock('@/platform/protectedRecords', () => ({
  protectedRecords: {
    read: async (key: string) => mockCopy.get(key) ?? null,
    write: (key: string, text: string) => mockWrite(key, text),
    begin: (key: string, text: string) => mockWrite(key, text),
    clear: async () => mockCopy.clear(),
  },
}));

const initial = () => testStore().getState() as unknown as Record<string, unknown>;

async function written() {
  while (!mockCopy.size) await mockSlowly();
}

const copy = () => [...mockCopy.values()].join();

beforeEach(() => mockCopy.clear());

test('the session comes back, without the secrets of the school and the outcomes of requests', async () => {
  const store = signedIn();
  persistor.follow(store as never);
  store.dispatch({
    type: 'SCHOOLS_REQUEST_SUCCESS',
    data: { data: { id: 129, zoom_jwt: 'zoom-secret', token_teams: 'teams-secret' } },
  });
  store.dispatch({ type: 'PROFILE_REQUEST_FAILURE', status: 'refused-profile' });
  // Shows that the secret was in the store; otherwise its absence from the copy would prove
  // nothing.
  expect(store.getState().school.zoom_jwt).toBe('zoom-secret');
  await written();
  expect(copy()).not.toMatch(/zoom-secret|teams-secret|refused-profile/);
  expect(await persistor.restore(initial())).toMatchObject({
    user: { token: 'secret-token', logged: true },
    school: { id: 129 },
  });
});

test('a write that began before the logout does not bring the session back', async () => {
  const store = signedIn();
  persistor.follow(store as never);
  store.dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: null });
  // The write starts after a pause of 300 ms and takes 20, so at 310 it is under way when `clear`
  // is called.
  await new Promise((resolve) => setTimeout(resolve, 310));
  await persistor.clear();
  expect(copy()).toBe('');
});

test('a damaged profile does not cost the session', async () => {
  const store = signedIn();
  persistor.follow(store as never);
  store.dispatch({ type: 'PROFILE_UPDATE_REQUEST_SUCCESS', data: { data: '<html>' } });
  await written();
  expect(await persistor.restore(initial())).toMatchObject({
    user: { token: 'secret-token', logged: true, profile: { member: [] } },
  });
});

// The first text fails to parse, the second is no record, and the third is mended slice by slice,
// with `foreign` dropped because the initial state lacks it.
test.each([
  ['no JSON', '{"user":'],
  ['another kind of value', '[1]'],
  ['slices of another shape', '{"user":[],"school":"x","groups":{"data":{}},"foreign":1}'],
])('a damaged copy (%s) starts the app anew', async (_, text) => {
  const store = signedIn();
  persistor.follow(store as never);
  store.dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: null });
  await written();
  // A real write came first, so the damage lands under the right key without naming it here.
  for (const key of mockCopy.keys()) mockCopy.set(key, text);
  expect(await persistor.restore(initial())).toEqual(initial());
});
