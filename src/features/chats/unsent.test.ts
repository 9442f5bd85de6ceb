/*
 * Plays restarts of the app against records and files held in two maps. Each start loads the
 * modules anew, merges the recorded messages into the chats and lets followUnsent watch the store,
 * so a second start knows only what the first one left in the maps. Writing goes through queues,
 * so the tests wait before they look.
 */
import { configureStore } from '@reduxjs/toolkit';

import type { ChatsState, StateWithChats } from './slice';
import type { TempMessage } from './types';

/**
 * Both maps live outside the module registry and so outlast jest.resetModules. Jest lets a hoisted
 * mock factory use them because their names begin with "mock".
 */
const mockRecords = new Map<string, string>();
const mockFiles = new Map<string, string>();

jest.mock('@/platform/protectedRecords', () => ({
  protectedRecords: {
    read: async (name: string) => mockRecords.get(name) ?? null,
    readAll: async () => [...mockRecords.values()],
    write: async (name: string, text: string) => void mockRecords.set(name, text),
    // Unlike write, this changes a record only while it exists; the last test rests on that
    // difference.
    update: async (name: string, text: string) =>
      void (mockRecords.has(name) && mockRecords.set(name, text)),
    remove: async (name: string) => void mockRecords.delete(name),
  },
}));
jest.mock('@/platform/keptFiles', () => ({
  keptFiles: {
    keep: async (name: string, address: string) => void mockFiles.set(name, address),
    drop: async (name: string) => void mockFiles.delete(name),
  },
}));

const message = (temp_id: string): TempMessage => ({
  temp_id,
  group_chat: 7,
  body: temp_id,
  created_at: '2026-03-04T11:00:00Z',
  created_by: { id: 1 },
  document_original: { uri: `file:///${temp_id}.aac` },
});

const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Starts the app, as it was left or with what an earlier version of it has left. */
async function start(left?: Partial<ChatsState>) {
  // Gives unsent an empty set of recorded ids, as a restart would. The modules have to be required
  // after it, so that they share one new registry.
  jest.resetModules();
  const [{ chats }, unsent, actions] = [
    require('./slice'),
    require('./unsent'),
    require('./requests'),
  ];
  const initial = { ...chats(undefined, { type: '' }), ...left };
  const store = configureStore({
    reducer: { chats },
    preloadedState: { chats: await unsent.withUnsent(initial, 1) },
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  unsent.followUnsent(store);
  await settled();
  const held = () => (store.getState() as StateWithChats).chats.data_messages;
  return { dispatch: store.dispatch, held, unsent, actions };
}

beforeEach(() => [mockRecords, mockFiles].forEach((one) => one.clear()));

test('what was on its way when the app ended is unsent at the next start, until it has arrived', async () => {
  const { dispatch, actions } = await start({ data_messages: [message('1-1')] });
  dispatch(actions.addTempMessage(message('1-2')));
  await settled();

  const next = await start();
  expect(next.held()).toMatchObject(
    ['1-1', '1-2'].map((temp_id) => ({ temp_id, fail_send: true })),
  );
  expect([...mockFiles.keys()]).toEqual(['1-1', '1-2']);

  next.dispatch(next.actions.endTempMessage('1-1'));
  await settled();
  expect((await start()).held()).toMatchObject([{ temp_id: '1-2' }]);
  expect([...mockFiles.keys()]).toEqual(['1-2']);
});

test('a sign-out leaves neither messages nor files', async () => {
  const { dispatch, actions } = await start();
  dispatch(actions.addTempMessage(message('1-1')));
  // Nothing is awaited after the message was added, so its removal is queued behind its writing.
  dispatch({ type: 'DELETE_DATA_SESSION' });
  await settled();
  expect([...mockRecords, ...mockFiles]).toEqual([]);
});

test('a tab that has slept brings no message back that another one has sent', async () => {
  const { dispatch, actions, unsent } = await start();
  dispatch(actions.addTempMessage(message('1-1')));
  await settled();
  // Acts as the other tab that has sent the message. This tab still counts 1-1 as recorded, so the
  // failure leads to an update, which finds no record and writes none.
  mockRecords.clear();
  dispatch(actions.failTempMessage('1-1'));
  expect(await unsent.isUnsent('1-1')).toBe(false);
  expect(mockRecords.size).toBe(0);
});
