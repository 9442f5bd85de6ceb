/*
 * Exercises requests from the dispatched step to the store: a signed-in store sends a step, a
 * prepared server answers, and both the returned outcome and the changed slices are checked. The
 * cases cover unusable answers, late answers, lost connections and ended sessions. Changes that
 * may have been saved are also followed through the "boardChanged" announcement. Answers are
 * handed out in the order of the requests, so the order of dispatches matters in each test.
 */
import * as connection from '@/platform/connection';

import { listen } from '../announcements';
import { getComments, getStudents, postComments } from '../common/requests';
import { nextTurn } from '../nextTurn';
import { deleteNotification, getNotificationsCount } from '../notifications/requests';
import { getMenu, getModuleNames } from '../school/requests';
import {
  getProfile,
  getQRProfile,
  postForgotPassword,
  postTokenOSDevice,
} from '../session/requests';
import { ActionTypes } from '../store/actionTypes';
import type { Step } from '../store/store';
import { answering, serving, signedIn } from '../testing';

import { deleteAt, lookUp, request, success } from './request';

/**
 * One page as the server wraps it. `hasNextPage` and `count` are fixed, whatever ids are given.
 */
const page = (pageCurrent: number, ...ids: number[]) => ({
  data: { results: ids.map((id) => ({ id })), pageCurrent, hasNextPage: true, count: 9 },
});

test('a request carries the session and ends in its slices', async () => {
  const store = signedIn(3);
  const asked = answering({ body: page(1, 1, 2) }, { body: page(2, 3) });
  await store.dispatch(getStudents(12));
  await store.dispatch(getStudents(12, 2));
  // Headquarters 3 comes from the signed-in store and 12 from the caller; only the page number is
  // a query parameter.
  expect(asked[1]!.address).toMatch(
    /\/es\/api\/v1\/headquarters\/3\/groups\/12\/student\/\?page=2$/,
  );
  expect(asked[1]!.headers).toMatchObject({ HEADQUARTER: '3', Authorization: 'JWT secret-token' });
  const { students, getStudentsFS } = store.getState();
  // The second page is added to the first: ids 1 and 2, then 3. Pagination describes the latest
  // page alone.
  expect(students.data.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(students.pagination).toEqual({ page: 2, has_next_page: true, count: 9 });
  expect(getStudentsFS.status).toBe('success');
});

test('a failed comment is no comment', async () => {
  const store = signedIn();
  answering({ body: { id: 1 } }, { status: 500, body: {} });
  await store.dispatch(postComments('Events', '/es/x/', { body: 'Hola' }));
  const failed = await store.dispatch(postComments('Events', '/es/x/', { body: 'Otra vez' }));
  expect(failed.status).toBe('fail');
  // Only the first comment is held; the failed one leaves the list as it was and is reported under
  // `FS`.
  expect(store.getState().comments).toEqual({ Events: [{ id: 1 }] });
  expect(store.getState().FS.postComments).toMatchObject({
    type: ActionTypes.COMMENTS_CREATE_REQUEST_FAILURE,
    status: { status: 'fail', msg: 'Lo sentimos el servidor se ha desconectado' },
    screen: 'Events',
  });
});

test('a request that hangs fails after a while, unless it brings a file', async () => {
  jest.useFakeTimers();
  const store = signedIn();
  // The server never answers, so whatever ends below was ended by the client.
  serving(() => new Promise(() => {}));
  const ended: string[] = [];
  // The part with a `uri` counts as a file, and that is what frees this request from the time
  // limit.
  const sendPhoto = request('PROFILE_UPDATE', () => ({
    post: '/es/x/',
    form: [['photo', { uri: 'file://1', name: '1.png' }]],
  }));
  // Neither request is awaited, because the photo's would never end; the list records which of
  // them did.
  void store.dispatch(getMenu()).then(({ status }) => ended.push(`menu ${status}`));
  void store.dispatch(sendPhoto()).then(({ status }) => ended.push(`photo ${status}`));
  // One minute, twice the 30 seconds of TIME_LIMIT in the HTTP client.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).toEqual(['menu fail']);
  jest.useRealTimers();
});

const PAGE = '<!doctype html><title>En mantenimiento</title>';

describe('an answer that is not what was asked for changes nothing', () => {
  test.each([
    ['a page of HTML for the profile', getProfile(), PAGE],
    ['no profile', getProfile(), { message: 'En mantenimiento' }],
    ['a page of HTML for a list', getMenu(), PAGE],
    ['a record for a list', getMenu(), { results: [] }],
    ['a list of something else', getMenu(), ['Inicio']],
    ['nothing for a list', getMenu(), undefined],
    ['nothing for a page', getStudents(12), null],
    ['a page without its items', getStudents(12), { data: { count: 3 } }],
    ['a count without counters', getNotificationsCount(), { status: 'success' }],
    ['a page of HTML for a confirmation', postTokenOSDevice('x'), PAGE],
  ])('%s', async (_, step, body) => {
    const store = signedIn();
    // The slices that the steps above would write to. They are read before and after, so a failure
    // that also emptied one of them would show.
    const held = () => {
      const { user, menu_availables, students, notifications_count } = store.getState();
      return { user, menu_availables, students, counters: notifications_count.data };
    };
    const before = held();
    answering({ body });
    // Failing is not enough: the state must also equal what was held before the answer.
    expect(await store.dispatch(step as Step<Promise<unknown>>)).toMatchObject({ status: 'fail' });
    expect(held()).toEqual(before);
  });

  test('nor does it reach a screen', async () => {
    answering({ body: PAGE });
    expect(await signedIn().dispatch(getModuleNames('News', null))).toMatchObject({
      status: 'fail',
    });
  });
});

test('without a connection the QR token stays', async () => {
  const store = signedIn();
  // The first answer brings the token and the second stands for a lost connection, which must not
  // clear it.
  answering({ body: { info: { id: 'qr-1' } } }, { status: 0 });
  await store.dispatch(getQRProfile());
  await store.dispatch(getQRProfile());
  expect(store.getState().user.qr_token).toEqual({ info: { id: 'qr-1' } });
});

test('only 204 tells that something was deleted', async () => {
  const store = signedIn();
  // The second answer is a success by its status and even has a body, yet it does not confirm a
  // deletion.
  answering({ status: 204 }, { status: 200, body: { id: 7 } });
  expect(await store.dispatch(deleteNotification(7))).toEqual({
    status: 'success',
    data: { response: 204, notification_id: 7 },
  });
  expect(await store.dispatch(deleteNotification(7))).toMatchObject({ status: 'fail' });
});

test('an answer without a body confirms, and is no record', async () => {
  const store = signedIn();
  // One empty answer for each of the three steps. The first two need only a confirmation; the
  // profile needs a record, which an empty text is not.
  answering({}, {}, {});
  const saving = request('NEWS_NEW', () => ({ post: '/es/x/', json: {} }));
  expect(await store.dispatch(saving())).toMatchObject({ status: 'success' });
  expect(await store.dispatch(deleteAt('/es/x/'))).toMatchObject({ status: 'success' });
  expect(await store.dispatch(getProfile())).toMatchObject({ status: 'fail' });
});

test('what is null in a list is left out', async () => {
  const store = signedIn();
  // The HTTP client leaves null entries in lists, so they have to be dropped where the list is
  // taken.
  answering({ body: { data: { results: [{ id: 1 }, null], pageCurrent: 1 } } });
  await store.dispatch(getStudents(12));
  expect(store.getState().students.data).toEqual([{ id: 1 }]);
});

test('a look-up that one status confirms fails with any other', async () => {
  const store = signedIn();
  // 202 is also a successful status, but `confirmedBy` names 200, so the first look-up fails and
  // keeps the response in its error.
  answering({ status: 202, body: {} }, { status: 200, body: {} });
  const ask = () => store.dispatch(lookUp('/es/x/', { json: {}, confirmedBy: 200 }));
  expect(await ask()).toMatchObject({ status: 'fail', error: { response: { status: 202 } } });
  expect(await ask()).toEqual({ status: 'success', data: {} });
});

test("a refused form keeps the server's words for the screen", async () => {
  const store = signedIn();
  answering({ status: 400, body: { message: 'no' } });
  await store.dispatch(postForgotPassword({ username: 'ana' }));
  expect(store.getState().FS.postForgotPassword).toMatchObject({
    status: { error: { message: 'no' } },
  });
});

describe('late answers change nothing', () => {
  test('after a newer page was asked', async () => {
    const store = signedIn();
    // Page 2 is asked for first and gets the first answer. Page 1 is asked for before that answer
    // is taken, which makes the older request an overtaken one.
    answering({ body: page(2, 9) }, { body: page(1, 1) });
    const older = store.dispatch(getStudents(12, 2));
    const newer = store.dispatch(getStudents(12));
    expect(await older).toEqual({ status: 'late', overtaken: true });
    await newer;
    expect(store.getState().students.data).toEqual([{ id: 1 }]);
  });

  test('after another item was opened on the screen', async () => {
    const store = signedIn();
    // "Events" asks twice, so its first answer is dropped. "Coffeeshops" asks in between and keeps
    // its own, because overtaking counts for each screen separately.
    const [old, other, newer] = [{ id: 1 }, { id: 2 }, { id: 3 }];
    answering({ body: [old] }, { body: [other] }, { body: [newer] });
    const ask = (screen: string) => store.dispatch(getComments(screen, '/es/x/'));
    await Promise.all(['Events', 'Coffeeshops', 'Events'].map(ask));
    expect(store.getState().comments).toEqual({ Events: [newer], Coffeeshops: [other] });
  });

  test('after the user has broken the request off, which ends it', async () => {
    const store = signedIn();
    const breaker = new AbortController();
    const sendForm = request('NEWS_NEW', (signal: AbortSignal) => ({
      post: '/x/',
      form: [],
      signal,
    }));
    // With a server that stays silent, only the abort can end the two steps.
    serving(() => new Promise(() => {}));
    const sending = store.dispatch(sendForm(breaker.signal));
    const asking = store.dispatch(lookUp('/x/', { signal: breaker.signal }));
    breaker.abort();
    // The exact comparison also shows that `overtaken` is not set: the user broke it off, and no
    // newer request replaced it.
    expect(await sending).toEqual({ status: 'late' });
    expect(await asking).toEqual({ status: 'late' });
  });

  test('after the user has left', async () => {
    const store = signedIn();
    answering({ body: page(1, 1) });
    const asking = store.dispatch(getStudents(12));
    // The session ends while the request is under way, so its answer must not fill the emptied
    // list.
    store.dispatch({ type: ActionTypes.DELETE_DATA_SESSION });
    expect(await asking).toEqual({ status: 'late' });
    expect(store.getState().students.data).toEqual([]);
  });
});

test('what comes after a sign-out reaches nobody', async () => {
  // Replaced whenever the server is asked, so that the test decides when the answer arrives.
  let answer = () => {};
  serving(() => new Promise((resolve) => (answer = () => resolve({ status: 204 }))));
  const heard = jest.fn();
  for (const question of [lookUp('/es/x/'), deleteAt('/es/x/')]) {
    const store = signedIn();
    void store.dispatch(question as Step<Promise<unknown>>).then(heard);
    // Gives the request time to reach the server; before that, `answer` would not yet belong to
    // it.
    await nextTurn();
    store.dispatch({ type: ActionTypes.DELETE_DATA_SESSION });
    // Somebody else is signed in when the answer comes, so it is not enough that there is a
    // session at all.
    store.dispatch({ type: 'LOGIN_REQUEST_SUCCESS', data: success({ token: 'another' }) });
    answer();
    await nextTurn();
  }
  // The promises stay open for good: code that waits for them must not run on in the next session.
  expect(heard).not.toHaveBeenCalled();
});

// Each row names the status, the expected cause, the number of announcements and the steps it
// holds for. "unsure" means that the change may have been made although no confirmation came.
describe('what became of something that was to be saved', () => {
  const save = (changes = 'News') => ({ post: '/es/x/', json: {}, changes }) as const;
  const sent = { form: [['title', 'Hola']], changes: 'News' } as const;
  const saving = request('NEWS_NEW', () => save());
  const saved = request('NEWS_UPDATE', () => ({ ...sent, put: '/es/x/', timed: true }));
  // Repeating this one makes nothing new, so a lost answer gives no "unsure", though the change is
  // still announced.
  const asking = request('NEWS_NEW', () => ({ ...save(), repeatable: true }));
  const loading = request('NEWS', () => ({ get: '/es/x/', changes: 'News' }));
  const deleting = request('NEWS_DELETE', () => ({ delete: '/es/x/', changes: 'News' }));

  // prettier-ignore
  test.each([
    ['lost', 0, 'unsure', 1, saving(), saved(), lookUp('/es/x/', sent)],
    ['lost, where nothing new is made', 0, undefined, 1, deleting(), asking()],
    ['lost, where nothing is changed', 0, undefined, 0, loading(), lookUp('/es/x/', { changes: 'News' })],
    ['refused', 400, undefined, 0, saving(), saved(), lookUp('/es/x/', sent), deleting(), deleteAt('/es/x/', sent)],
    ['lost behind a gateway', 504, 'unsure', 1, saving(), saved(), lookUp('/es/x/', sent)],
    ['broken', 500, undefined, 1, saving(), saved(), lookUp('/es/x/', sent), deleting(), deleteAt('/es/x/', sent)],
    ['refused to a former session', 401, 'expired', 0, saving(), saved(), loading(), lookUp('/es/x/')],
  ] as const)('%s: %i', async (_, status, cause, announced, ...steps) => {
    // Every step gets its own store, listener and answer, so that announcements are not added up
    // across steps.
    for (const step of steps as readonly Step<Promise<unknown>>[]) {
      const heard = jest.fn();
      const end = listen('boardChanged', heard);
      const store = signedIn();
      answering({ status, body: {} });
      const outcome = await store.dispatch(step);
      // Waits a turn before listening ends, so that an announcement made just after the outcome
      // still counts.
      await nextTurn();
      end();
      expect(outcome).toMatchObject({ status: 'fail', cause });
      // A 400 settles that nothing was changed, so nothing is announced. After a 500 or 504
      // something may have been, so there is one announcement, but only the 504 leaves the cause
      // "unsure".
      expect(heard).toHaveBeenCalledTimes(announced);
      expect(store.getState().user.expired).toBe(status === 401);
    }
  });
});

test('what was to be saved without a connection has not left the device', async () => {
  const saving = request('NEWS_NEW', () => ({ post: '/es/x/', json: {} }));
  for (const step of [saving(), lookUp('/es/x/', { json: {} })]) {
    // This alone differs from the "lost" row above, where the same status 0 gives "unsure": a
    // device known to be offline has sent nothing. It is set once for each step.
    jest.spyOn(connection, 'isOnline').mockResolvedValueOnce(false);
    answering({ status: 0 });
    const outcome = await signedIn().dispatch(step as Step<Promise<unknown>>);
    expect(outcome).toMatchObject({ status: 'fail', cause: undefined });
  }
});

test('only who asks in the name of the session learns that it has expired', async () => {
  const store = signedIn();
  const refused = { status: 401, body: {} };
  // Three refusals for the forgotten password, the relayed look-up and the first menu; the list is
  // for the second menu.
  answering(refused, refused, refused, { body: [] });
  const forgotten = await store.dispatch(postForgotPassword({ username: 'ana' }));
  const relayed = await store.dispatch(lookUp('/es/x/', { relayed: true }));
  // An outcome that did not fail would give false here, so two undefined values prove both the
  // failure and the missing cause.
  expect([forgotten, relayed].map((outcome) => outcome.status === 'fail' && outcome.cause)).toEqual(
    [undefined, undefined],
  );
  expect(store.getState().user.expired).toBe(false);
  await store.dispatch(getMenu());
  expect(store.getState().user.expired).toBe(true);
  await store.dispatch(getMenu());
  // A later request that succeeds takes the mark away again.
  expect(store.getState().user.expired).toBe(false);
});
