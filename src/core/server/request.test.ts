import { getComments, getStudents, postComments } from '../common/requests';
import { deleteNotification } from '../notifications/requests';
import { getQRProfile, postForgotPassword } from '../session/requests';
import { ActionTypes } from '../store/actionTypes';
import { answering, serving, signedIn } from '../testing';

import { request } from './request';

const page = (pageCurrent: number, ...ids: number[]) => ({
  data: { results: ids.map((id) => ({ id })), pageCurrent, hasNextPage: true, count: 9 },
});

test('a request carries the session and ends in its slices', async () => {
  const store = signedIn(3);
  const asked = answering({ body: page(1, 1, 2) }, { body: page(2, 3) });
  await store.dispatch(getStudents(12));
  await store.dispatch(getStudents(12, 2));
  expect(asked[1]!.address).toMatch(
    /\/es\/api\/v1\/headquarters\/3\/groups\/12\/student\/\?page=2$/,
  );
  expect(asked[1]!.headers).toMatchObject({ HEADQUARTER: '3', Authorization: 'JWT secret-token' });
  const { students, getStudentsFS } = store.getState();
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
  expect(store.getState().comments).toEqual({ Events: [{ id: 1 }] });
  expect(store.getState().FS.postComments).toMatchObject({
    type: ActionTypes.COMMENTS_CREATE_REQUEST_FAILURE,
    status: { status: 'fail', msg: 'Lo sentimos el servidor se ha desconectado' },
    screen: 'Events',
  });
});

test('without a connection the QR token stays', async () => {
  const store = signedIn();
  answering({ body: { info: { id: 'qr-1' } } }, { status: 0 });
  await store.dispatch(getQRProfile());
  await store.dispatch(getQRProfile());
  expect(store.getState().user.qr_token).toEqual({ info: { id: 'qr-1' } });
});

test('only 204 tells that something was deleted', async () => {
  const store = signedIn();
  answering({ status: 204 }, { status: 200, body: { id: 7 } });
  expect(await store.dispatch(deleteNotification(7))).toEqual({
    status: 'success',
    data: { response: 204, notification_id: 7 },
  });
  expect(await store.dispatch(deleteNotification(7))).toMatchObject({ status: 'fail' });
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
    answering({ body: page(2, 9) }, { body: page(1, 1) });
    const older = store.dispatch(getStudents(12, 2));
    const newer = store.dispatch(getStudents(12));
    expect(await older).toEqual({ status: 'late' });
    await newer;
    expect(store.getState().students.data).toEqual([{ id: 1 }]);
  });

  test('after another item was opened on the screen', async () => {
    const store = signedIn();
    answering({ body: ['old'] }, { body: ['other screen'] }, { body: ['new'] });
    const ask = (screen: string) => store.dispatch(getComments(screen, '/es/x/'));
    await Promise.all(['Events', 'Coffeeshops', 'Events'].map(ask));
    expect(store.getState().comments).toEqual({ Events: ['new'], Coffeeshops: ['other screen'] });
  });

  test('after the user has broken the request off, which ends it', async () => {
    const store = signedIn();
    const breaker = new AbortController();
    const sendForm = request('NEWS_NEW', (signal: AbortSignal) => ({
      post: '/x/',
      form: [],
      signal,
    }));
    serving(() => new Promise(() => {}));
    const sending = store.dispatch(sendForm(breaker.signal));
    breaker.abort();
    expect(await sending).toEqual({ status: 'late' });
  });

  test('after the user has left', async () => {
    const store = signedIn();
    answering({ body: page(1, 1) });
    const asking = store.dispatch(getStudents(12));
    store.dispatch({ type: ActionTypes.DELETE_DATA_SESSION });
    expect(await asking).toEqual({ status: 'late' });
    expect(store.getState().students.data).toEqual([]);
  });
});
