/*
 * Checks the rules by which a conversation orders, heads and marks its messages, first as plain
 * functions and then on the mounted screen. For the screen, a real store and a paged fake server
 * are set up, and socket frames are handed straight to the listener that the screen has
 * registered. The results are read from the store, or from the list of bubbles that were drawn.
 * Bubbles, sound, microphone and the socket itself are replaced.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { coreReducers } from '@/core/store/store';
import { serving } from '@/core/testing';

import { Conversation } from './components/Conversation';
import { dayHeading, isBlocked, readState, shownMessages } from './conversation';
import { chats, type StateWithChats } from './slice';
import type { ChatMessage, TempMessage } from './types';
import type { SocketFrame } from './useLiveChat';

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Gets the text of a message each time its bubble is rendered, so a needless redraw shows up as an
 * extra call.
 */
const mockDrawn = jest.fn();
jest.mock('@/ui/messages/MessageBubble', () => ({
  MessageBubble: ({ message }: { message: string }) => {
    mockDrawn(message);
    return null;
  },
}));
jest.mock('@/ui/hooks/useNewDay', () => ({ useDay: () => '2026-03-04' }));
jest.mock('@/platform/sound', () => ({}));
jest.mock('@/platform/microphone', () => ({
  askForMicrophone: async () => false,
  useMicrophone: () => undefined,
}));
/**
 * Holds the listeners of the latest render, since the replaced hook copies them here whenever it
 * runs; a frame thus reaches the current closure.
 */
const mockLive: { onFrame?: (frame: SocketFrame) => void } = {};
jest.mock('./useLiveChat', () => ({
  useLiveChat: (listeners: typeof mockLive) => void Object.assign(mockLive, listeners),
}));

/**
 * The id is also the minute of the date, so a higher id is a newer message. It needs two digits up
 * to 59, unless created_at is given: 9 would not make a valid ISO time.
 */
const message = (id: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  group_chat: 7,
  body: `m${id}`,
  created_at: `2026-03-04T10:${id}:00Z`,
  created_by: { id: 2 },
  ...more,
});

const temporary: TempMessage = {
  temp_id: '1-1',
  group_chat: 7,
  body: 'mío',
  created_at: '2026-03-04T10:50:00Z',
  created_by: { id: 1 },
};

/** How many messages the server gives out at once. */
const PAGE = 3;

const idsOf = (messages: ReturnType<typeof shownMessages>) =>
  messages.map((one) => one.temp_id ?? one.id);

// Message 20 belongs to another group and never shows. With until 12, message 13 is held back but
// 14 stays because it came live. Highlighting ignores until, so 13 shows even with until 11, and
// the temporary message drops out.
test.each([
  ['all', {}, ['1-1', 14, 13, 12, 11]],
  ['up to the one that was searched, with what has come since', { until: 12 }, ['1-1', 14, 12, 11]],
  ['only the highlighted', { until: 11, onlyHighlighted: true }, [13]],
])('the messages that a conversation shows: %s', (_, view, expected) => {
  const held = [
    message(13, { highlight_time: 'x' }),
    message(12),
    message(11),
    message(14, { live: true }),
    message(20, { group_chat: 8 }),
    temporary,
  ];
  expect(idsOf(shownMessages(held, { group: '7', ...view }))).toEqual(expected);
});

test('a day begins at the local midnight', () => {
  // Built from local parts and then turned into UTC, so the expected days hold in whatever time
  // zone the tests run. 23:30 and 00:30 are an hour apart and still get a heading between them.
  const at = (day: number, hour: number) =>
    message(1, { created_at: new Date(2026, 2, day, hour, 30).toISOString() });
  expect(dayHeading(at(5, 0), at(4, 23))).toBe('2026-03-05');
  expect(dayHeading(at(4, 23), at(4, 0))).toBeUndefined();
  expect(dayHeading(message(1, { created_at: new Date().toISOString() }))).toBe('HOY');
});

test('a message is sent, then received, then read', () => {
  const chat = { id: 7, last_message_read: 40, last_message_received: 45 };
  // Both bounds are inclusive: 40 is read, 45 is received, and 46 is only sent.
  expect([40, 45, 46].map((id) => readState(id, chat))).toEqual([2, 1, 0]);
  expect(readState(40, { id: 7, last_message_received: 45 })).toBeUndefined();
});

test.each([
  [{ block_response: true }, true],
  [{ block_response: true, created_by: { id: 1 } }, false],
  [{ im_silenced: true }, true],
  [{ im_silenced: true, is_single_chat: true }, false],
])('who may not write: %j', (chat, blocked) => {
  expect(isBlocked({ id: 7, ...chat }, 1)).toBe(blocked);
});

/** Opens the chat, which is not in the list yet, at a server that has these messages and sends none. */
async function open(ids: number[]) {
  const store = configureStore({
    reducer: { ...coreReducers, chats } as never,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  // Replaced once a message is posted. That request stays open until the test calls lose, which
  // answers with status 0, as when the connection breaks.
  let lose = () => {};
  const asked = serving(({ method, address }) => {
    if (address.includes('/groups/7/')) return { body: { id: 7, name: 'Séptimo A' } };
    if (method === 'POST' && address.endsWith('/messages/'))
      return new Promise((resolve) => {
        lose = () => resolve({ status: 0 });
      });
    // Pages count from 1 and are cut from ids at the moment of asking, so a test that removes an
    // id moves the later ones forward, as on a real server.
    const from = (Number(/page=(\d+)/.exec(address)?.[1]) - 1) * PAGE;
    const results = ids.slice(from, from + PAGE).map((id) => message(id));
    return {
      body: {
        data: {
          results,
          pageCurrent: from / PAGE + 1,
          hasNextPage: from + PAGE < ids.length,
          count: ids.length,
        },
      },
    };
  });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen name="ChatsDetail">
            {() => <Conversation chat={{ id: 7, name: 'Séptimo A' }} onBack={jest.fn()} />}
          </Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  const hear = (frame: SocketFrame) => act(async () => mockLive.onFrame?.(frame));
  const state = () => (store.getState() as unknown as StateWithChats).chats;
  return { asked, hear, state, lose: () => act(async () => lose()) };
}

const press = (name: RegExp | string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a message that arrives draws itself alone', async () => {
  const { hear } = await open([12, 11, 10]);
  expect(mockDrawn).toHaveBeenCalledWith('m12');

  mockDrawn.mockClear();
  await hear({ type: 'WS_INCOMMING_MESSAGE', data: message(13) });
  // Exactly one call: the three older bubbles must not render again, and below, typing must not
  // render any.
  expect(mockDrawn.mock.calls).toEqual([['m13']]);

  mockDrawn.mockClear();
  fireEvent.changeText(screen.getByPlaceholderText('Escribe un mensaje...'), 'Hola');
  expect(mockDrawn).not.toHaveBeenCalled();
});

test('no older message is left out after others were deleted', async () => {
  const ids = [19, 18, 17, 16, 15, 14, 13, 12];
  const { hear, state } = await open(ids);
  for (const id of [18, 17]) {
    ids.splice(ids.indexOf(id), 1);
    await hear({ type: 'WS_DELETE_MESSAGE', data: message(id) });
  }
  // Only 19 is left of the first page. The second page now begins at the fourth id and holds 14,
  // 13 and 12, so asking for it alone would skip 16 and 15.
  await press('Cargar más');
  expect(state().data_messages.map((one) => (one as ChatMessage).id)).toEqual([
    19, 16, 15, 14, 13, 12,
  ]);
});

test('a chat that was found by a search hears that its messages were read', async () => {
  const { hear, state } = await open([12]);
  await hear({ type: 'WS_VIEWED_MESSAGE', data: message(12) });
  expect(state().data).toMatchObject([{ id: 7, last_message_read: 12 }]);
});

test('what another device has sent confirms nothing that is under way here', async () => {
  const { asked, hear, state, lose } = await open([12]);
  fireEvent.changeText(screen.getByPlaceholderText('Escribe un mensaje...'), 'Hola');
  await press('Enviar');
  const [, temp_id] = asked.flatMap(({ parts }) => parts).find(([name]) => name === 'temp_id')!;
  // The frame bears the very temp_id that was posted from here, yet it must not settle the
  // message. The answer is then lost and the server lists only 12, so the message has to end as
  // failed.
  await hear({ type: 'WS_CONFIMATION_MESSAGE', temp_id: String(temp_id) });
  await lose();
  expect(state().data_messages.at(-1)).toMatchObject({ body: 'Hola', fail_send: true });
});
