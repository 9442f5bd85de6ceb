/*
 * Drives both HTTP clients with prepared answers and compares how they report the same trouble:
 * the plain one rejects, the time-limited one resolves with a result marked as an error. The other
 * tests cover null members, broken-off requests and what is written to the console.
 */
import { answering } from '../testing';

import { ApiClient, Multipart, TimedApiClient } from './http';

test('a null member of an answer reads as a missing one, and takes the place of the held one', async () => {
  answering({
    status: 200,
    body: { name: null, people: [null, { name: null }], page: { next: null } },
  });
  const taken = await ApiClient.get('/es/x/');
  // The strict comparison tells a key that holds undefined from a missing one. The key has to
  // stay, or the spread would keep "Coro".
  expect({ name: 'Coro', ...(taken as object) }).toStrictEqual({
    name: undefined,
    people: [null, { name: undefined }],
    page: { next: undefined },
  });
  // Only members are replaced, so an answer that is null as a whole stays null.
  answering({ status: 200, body: null });
  expect(await TimedApiClient.get('/es/x/')).toMatchObject({ isError: false, data: null });
});

const failures = [
  ['an error status', { status: 500, body: { detail: 'no' } }],
  ['no connection', { status: 0 }],
] as const;

describe('the plain client', () => {
  test.each(failures)('rejects %s', async (_, answer) => {
    answering(answer);
    await expect(ApiClient.get('/es/x/')).rejects.toBeDefined();
  });

  test('takes an answer without a body', async () => {
    answering({ status: 200 });
    expect(await ApiClient.post('/es/x/', {})).toBe('');
  });

  test('fulfils a deletion with 204 and sends an empty record as a body', async () => {
    const asked = answering({ status: 204 });
    // The result is the status number itself, since a 204 has no body to read.
    expect(await ApiClient.delete('/es/x/', {}, 'key', 3)).toBe(204);
    expect(asked[0]).toMatchObject({
      method: 'DELETE',
      body: '{}',
      headers: { Authorization: 'JWT key', HEADQUARTER: '3', dataType: 'json' },
    });
  });

  test("rejects what is refused with the server's words", async () => {
    const refused = { status: 400, body: { message: 'overlaps_time' } };
    const asked = answering(refused, refused);
    await expect(ApiClient.postForm('/es/x/', [['a', 1]])).rejects.toEqual(refused);
    await expect(ApiClient.post('/es/x/', { a: 1 })).rejects.toEqual(refused);
    // The form goes first, so this is its request: it must carry no Content-Type, because the
    // platform adds that with the boundary.
    expect(asked[0]!.headers).toEqual({ Accept: 'application/json', dataType: 'json' });
  });
});

describe('the time-limited client', () => {
  test.each(failures)('marks %s as an error', async (_, answer) => {
    answering(answer);
    expect(await TimedApiClient.get('/es/x/')).toMatchObject({ isError: true, isCancel: false });
  });

  test('tells a time-out from a cancellation', async () => {
    jest.useFakeTimers();
    // A server that never answers: the promise ends only through its signal.
    globalThis.fetch = jest.fn(
      (_: unknown, init?: RequestInit) =>
        new Promise((_resolve, reject) => {
          const stop = () => reject(new Error('aborted'));
          // The search below is aborted before its body is encoded, so fetch receives a signal
          // whose abort event has already passed.
          if (init?.signal?.aborted) stop();
          init?.signal?.addEventListener('abort', stop);
        }),
    );
    const slow = TimedApiClient.post('/es/x/', new Multipart([]));
    // Exactly TIME_LIMIT, which fires the client's own timer; no caller's signal is aborted, so it
    // is no cancellation.
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await slow).toMatchObject({ isError: true, isCancel: false });

    const abort = new AbortController();
    const search = TimedApiClient.get('/es/x/', null, null, abort.signal);
    abort.abort();
    await jest.advanceTimersByTimeAsync(0);
    expect(await search).toMatchObject({ isError: true, isCancel: true });
    jest.useRealTimers();
  });
});

test('no secret of a request reaches the console', async () => {
  const written = (['info', 'warn', 'error', 'log'] as const).map((level) =>
    jest.spyOn(console, level).mockImplementation(() => {}),
  );
  answering({ status: 500, body: {} }, { status: 0 }, { status: 403, body: { token: 'tok-en' } });
  const asking = ApiClient.post('/es/x/?password=pass-word', { password: 'pass-word' }, 'tok-en');
  await expect(asking).rejects.toMatchObject({ status: 500 });
  await TimedApiClient.post('/es/x/?password=pass-word', { password: 'pass-word' }, 'tok-en');
  await TimedApiClient.get('/es/x/', 'tok-en');
  const text = JSON.stringify(written.flatMap((spy) => spy.mock.calls));
  // The path must be there, or a client that logs nothing would pass the next check as well.
  expect(text).toContain('/es/x/');
  expect(text).not.toMatch(/pass-word|tok-en/);
});
