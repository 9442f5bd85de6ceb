import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { success } from '../server/request';
import { coreReducers, type CoreState, type Dispatch } from '../store/store';

/** A store of its own for a test, with the core's slices. */
export function testStore() {
  const store = configureStore({
    reducer: combineReducers(coreReducers as never),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  return store as unknown as { dispatch: Dispatch; getState: () => CoreState };
}

/** Signs a user in at a headquarter. */
export function signedIn(headquarter: number | string = 3, token = 'secret-token') {
  const store = testStore();
  store.dispatch({ type: 'LOGIN_REQUEST_SUCCESS', data: success({ token }) });
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: headquarter } },
  });
  return store;
}

interface Answer {
  status?: number;
  body?: unknown;
}

interface Asked {
  method: string;
  address: string;
  headers: Record<string, string>;
  body?: unknown;
  signal?: AbortSignal;
  /** The parts of a form. */
  parts: [name: string, value: unknown][];
}

const partsOf = (body: unknown) =>
  body instanceof FormData ? [...(body as unknown as Map<string, unknown>).entries()] : [];

const brokenOff = (signal?: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const abort = () => reject(new Error('Aborted'));
    if (signal?.aborted) abort();
    signal?.addEventListener('abort', abort);
  });

/** Answers each request as `answerTo` says and gives back what was asked. */
export function serving(answerTo: (request: Asked) => Answer | Promise<Answer>) {
  const asked: Asked[] = [];
  globalThis.fetch = jest.fn(async (address: string, init: Omit<Asked, 'address' | 'parts'>) => {
    const request = { ...init, address, parts: partsOf(init.body) };
    asked.push(request);
    const { status = 200, body } = await Promise.race([answerTo(request), brokenOff(init.signal)]);
    if (status === 0) throw new TypeError('Network request failed');
    const text = body === undefined ? '' : JSON.stringify(body);
    return {
      status,
      ok: status >= 200 && status < 300,
      text: async () => text,
      json: async () => JSON.parse(text),
    };
  }) as never;
  return asked;
}

/** Answers the next requests in turn and gives back what was asked. */
export const answering = (...answers: Answer[]) => serving(() => answers.shift() ?? {});
