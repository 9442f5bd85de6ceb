/*
 * Checks what becomes of begun payments and unsent messages when a session ends and someone signs
 * in again. A map stands for the device's protected storage; it outlives each opened store, so
 * opening another store on it acts as a restart. The helpers sign a user in, put one item of each
 * kind under way and read back what the store holds. Before the store is read after a change,
 * pending writes must be finished, which is the task of settled.
 */
import { success } from '@/core/server/request';
import { closeSession, signInAgain } from '@/core/session/logout';
import { persistor } from '@/core/store/persistence';
import type { Dispatch } from '@/core/store/store';
import { serving } from '@/core/testing';
import { beginPayment as beginInvoice } from '@/features/academic/requests';
import type { StateWithZunda } from '@/features/academic/slice';
import { addTempMessage } from '@/features/chats/requests';
import type { StateWithChats } from '@/features/chats/slice';
import { beginPayment } from '@/features/payments/requests';
import type { StateWithPayments } from '@/features/payments/slice';
import { wait } from '@/platform/wait';

import { openStore } from './store';

jest.mock('@/platform/appCache', () => ({ clearAppCache: async () => {} }));
jest.mock('@/platform/keptFiles', () => ({ keptFiles: { drop: () => {}, clear: () => {} } }));
jest.mock('@/platform/push', () => ({
  push: { clearShown: () => {}, requireConsent: () => {}, subscriptionId: async () => 'device' },
}));

/**
 * Jest hoists jest.mock above these declarations and lets its factories refer only to outer
 * variables whose names begin with "mock".
 */
const mockDevice = new Map<string, string>();
const mockWrite = async (name: string, text: string) => void mockDevice.set(name, text);
const mockNames = () => [...mockDevice.keys()];

jest.mock('@/platform/protectedRecords', () => ({
  protectedRecords: {
    read: async (name: string) => mockDevice.get(name) ?? null,
    readAll: async (beginning: string) =>
      mockNames()
        .filter((name) => name.startsWith(beginning))
        .map((name) => mockDevice.get(name)),
    // The wrapping function looks up mockWrite only when called; naming it directly would read the
    // constant while the factory runs, possibly before it is initialised.
    write: (name: string, text: string) => mockWrite(name, text),
    begin: (name: string, text: string) => mockWrite(name, text),
    // Writes only over a record that exists, so a late update cannot bring back one that was
    // removed.
    update: async (name: string, text: string) => mockDevice.has(name) && mockWrite(name, text),
    remove: async (name: string) => mockDevice.delete(name),
    clear: async (spared: string) =>
      mockNames().forEach((name) => name !== spared && mockDevice.delete(name)),
  },
}));

/**
 * Gives work already queued a turn first, then waits for the persistor to finish.
 */
const settled = () => wait(0).then(persistor.finish);

async function start() {
  const store = await openStore();
  const dispatch = store.dispatch as Dispatch;
  const enter = (id: number) =>
    dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: { headquarters: { id } } });
  // Dispatches the steps of a sign-in in order: token, profile, then headquarters. The choice of
  // headquarters is the last one.
  const signIn = async (id: number) => {
    dispatch({ type: 'LOGIN_REQUEST_SUCCESS', data: success({ token: 'token' }) });
    dispatch({ type: 'PROFILE_REQUEST_SUCCESS', data: success({ id }) });
    enter(3);
    await settled();
  };
  // Flattens the four places into one list in the same order as the constant all, because toEqual
  // also compares order.
  const held = () => {
    const state = store.getState() as StateWithPayments & StateWithZunda & StateWithChats;
    const { payments, zunda, chats } = state;
    const texts = chats.data_messages.map(({ body }) => body);
    return [...payments.awaited, ...payments.sent, ...zunda.begun_payments, ...texts];
  };
  return { dispatch, enter, signIn, held };
}

const payment = { bill: 7, invoice_id: 'F-7' };
const sent = { key: 'a', title: 'Rifa', after: 9 };
const message = {
  temp_id: '1-1',
  group_chat: 7,
  body: 'Hola',
  created_at: '',
  created_by: { id: 1 },
};
const all = [payment, sent, 'P-4', 'Hola'];

/** The user with the id 1 has one of each under way. */
async function begin() {
  const app = await start();
  await app.signIn(1);
  app.dispatch(beginPayment(payment));
  app.dispatch({ type: 'INVOICES_NEW_REQUEST', sent });
  app.dispatch(beginInvoice('P-4'));
  app.dispatch(addTempMessage(message));
  return app;
}

beforeEach(() => mockDevice.clear());

// The third column lists the users who sign in one after another, and the fourth what each of them
// must find. In the row [2, 1] user 1 finds nothing either: the sign-in of user 2 has already
// ended the claim to the earlier items.
test.each([
  ['an expiry', signInAgain, [1], all],
  ['an expiry', signInAgain, [2], []],
  ['an expiry', signInAgain, [2, 1], []],
  ['a sign-out', closeSession, [1], []],
])(
  'what guards money after %s, a restart and further sign-ins (%#)',
  async (_, end, users, found) => {
    serving(() => ({ status: 401 }));
    let app = await begin();
    // A change of headquarters within the session must not drop anything.
    app.enter(4);
    expect(app.held()).toEqual(all);
    app.dispatch({ type: 'SESSION_EXPIRED', expired: true });
    await settled();
    await app.dispatch(end());

    for (const user of users) {
      app = await start();
      // After a restart the items stay out of the store until a sign-in shows whose they are.
      expect(app.held()).toEqual([]);
      await app.signIn(user);
      expect(app.held()).toEqual(found);
      expect(mockDevice.has('outliving')).toBe(false);
      await app.dispatch(signInAgain());
    }
  },
);

test.each([
  [1, [...all, 'De otra pestaña']],
  [2, []],
])('a sign-in that fails at its last step keeps nothing for others (%#)', async (next, found) => {
  serving(() => ({ status: 401 }));
  const app = await begin();
  // Written straight to the device, past the store, as another tab would do it. It must turn up
  // for user 1 after the second sign-in and stay hidden from user 2.
  mockDevice.set(
    'message 1-2',
    JSON.stringify({ ...message, temp_id: '1-2', body: 'De otra pestaña' }),
  );
  await app.dispatch(signInAgain());
  await app.signIn(1);
  await app.signIn(next);
  expect(app.held()).toEqual(found);
});

test('the sign-in after an expiry does not wait for a server that is silent', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { dispatch, signIn } = await start();
  await signIn(1);
  // This promise never settles, so the sign-out can only end by giving up on the answer.
  const asked = serving(() => new Promise(() => {}));
  const hasLeft = jest.fn();
  // Not awaited here, since the fake clock must first move on for it to finish.
  void dispatch(signInAgain()).then(hasLeft);
  await jest.advanceTimersByTimeAsync(2000);
  expect(asked).toHaveLength(1);
  expect(hasLeft).toHaveBeenCalled();
  jest.useRealTimers();
});
