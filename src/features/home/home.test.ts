import { SchoolBuildConfig } from '@/core/server/config';
import { success } from '@/core/server/request';
import type { CoreState } from '@/core/store/store';
import { answering, signedIn } from '@/core/testing';

import { home, type RecentItem } from './slice';
import { type Prompt, runStartChecks } from './startChecks';
import { openFirstModule, refreshHome } from './startHome';
import { isOutdated } from './versions';

const item = (id: number, model: RecentItem['model']): RecentItem => ({ id, model, liked: false });
const before = {
  recents: [item(5, 'news'), item(5, 'event'), item(5, 'album'), item(6, 'coffeeshop')],
  slides: [],
};

const interaction = (feature: string, interaction: string, receiver: string) => ({
  type: `${feature}_INTERACTION_SOCIAL_REQUEST_SUCCESS`,
  data: success({ value: true }),
  params: { interaction, receiver, receiver_id: '5' },
});

test.each([
  [
    'a like flips its own model',
    { type: 'NEWS_LIKE_REQUEST_SUCCESS', data: success({ new: 5 }), liked: true },
    0,
    { liked: true },
  ],
  ['a bookmark', interaction('EVENTS', 'HIGHLIGHTED', 'event'), 1, { highlighted: true }],
  ['an album that is liked', interaction('GALLERY', 'LIKE', 'album'), 2, { liked: true }],
  ['a photo with the id of an album', interaction('GALLERY', 'LIKE', 'media'), 2, {}],
  [
    'an item that is not there',
    { type: 'COFFEESHOPS_LIKE_REQUEST_SUCCESS', data: success({}), liked: true },
    3,
    {},
  ],
])('the recent items follow the features: %s', (_, action, changed, change) => {
  const expected = before.recents.map((each, index) =>
    index === changed ? { ...each, ...change } : each,
  );
  expect(home(before, action).recents).toEqual(expected);
});

test.each([
  ['1.0.5', false],
  ['1.0.46', false],
  ['1.0.100', true],
  ['1.1', true],
  [undefined, false],
])('the school asks for version %s: an update is due: %s', (version_app, due) => {
  const member = { headquarters: { school: { update_app: true } } };
  expect(isOutdated({ user: { member }, school: { version_app } } as CoreState)).toBe(due);
});

test('the first module gets its instance as a number, or none', () => {
  const store = signedIn();
  const open = (instance: unknown) => {
    const home_menu = [{ menu: { route: 'News', instance } }];
    store.dispatch({ type: 'SCHOOLS_REQUEST_SUCCESS', data: success({ home_menu }) });
    store.dispatch(openFirstModule());
    return store.getState().user.news_instance;
  };
  expect(['7', null].map(open)).toEqual([7, null]);
});

test('an empty profile is no reason to end the session when the server cannot tell', async () => {
  const store = signedIn();
  store.dispatch({ type: 'PROFILE_UPDATE_REQUEST_SUCCESS', data: success({ member: [] }) });
  answering({ body: '<!doctype html>' });
  await store.dispatch(refreshHome());
  expect(store.getState().user.token).toBe('secret-token');
});

describe('the checks of the start', () => {
  const build = { ...SchoolBuildConfig.school };
  const flags = {
    terms_conditions: true,
    policy_conditions: true,
    edit_password_with_first_login: true,
    reset_password: true,
  };

  beforeEach(() =>
    Object.assign(SchoolBuildConfig.school, {
      active_term: true,
      active_policy: true,
      active_change_password: true,
    }),
  );
  afterEach(() => void (SchoolBuildConfig.school = build));

  /** Answers every check alike and gives the prompts that fall due, and what was asked. */
  async function check(
    answer: { status?: number; body?: unknown },
    school: object = flags,
    email = '',
  ) {
    const store = signedIn();
    store.dispatch({
      type: 'PROFILE_REQUEST_SUCCESS',
      data: success({ username: 'ana', email, member: [{ headquarters: { id: 3, school } }] }),
    });
    const asked = answering(...Array.from({ length: 5 }, () => answer));
    const due: Prompt[] = [];
    store.dispatch(runStartChecks((prompt) => due.push(prompt), new AbortController().signal));
    await new Promise((resolve) => setTimeout(resolve));
    return { due: due.sort(), asked: asked.length };
  }

  test('ask only for what the answers say', async () => {
    expect(await check({ body: { status: 1 } })).toEqual({
      due: ['password', 'signInAgain'],
      asked: 5,
    });
    expect((await check({ body: { status: 0 } })).due).toEqual(['policy', 'terms']);
    expect(await check({ status: 500, body: {} })).toEqual({ due: [], asked: 5 });
  });

  test('depend on the school, and spare the company its password', async () => {
    expect(await check({ body: { status: 1 } }, {})).toEqual({ due: [], asked: 0 });
    const staff = await check({ body: { status: 1 } }, flags, 'ana@varnoth.example');
    expect(staff.due).toEqual(['signInAgain']);
  });
});
