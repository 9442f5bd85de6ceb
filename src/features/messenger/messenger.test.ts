/*
 * Checks the slices and requests of the messenger against prepared answers, without a server.
 * `withSlice` gives a `dispatch` and the current state of one slice, and `answering` supplies the
 * answers and records what was asked. The answers are used up in the order of the requests, so a
 * request added in the middle of a test needs its answer at the same place.
 */
import { getMessagesResponse } from '@/core/navigation/openings';
import { postInteractionSocial } from '@/core/notifications/requests';
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import * as MessengerActions from './requests';
import { message_open, messages, repliesOf } from './slice';
import type { MessengerReply } from './types';
import { newestOf } from './useReplies';

/**
 * The id also sets the minute of the date, so reply 3 is from 10:03 and higher ids are newer. This
 * holds for ids of one digit.
 */
const reply = (id: number, body = 'hola', created_date = `2026-03-04T10:0${id}:00`) => ({
  id,
  body,
  created_date,
  user_send: { id: 1 },
});

test('replies are read whole or since the newest, and a failed load costs none', async () => {
  const { dispatch, slice } = withSlice(message_open);
  const said = () => repliesOf(slice(), 7)?.map(({ id, body }) => `${id} ${body}`);
  // In order: a whole load, a load since a date, two failures, the answer to the sent reply,
  // another load since a date, and a last whole load.
  const asked = answering(
    { body: [reply(1), reply(2)] },
    { body: [reply(2, 'otra'), reply(3)] },
    { status: 0 },
    { body: { detail: 'not found' } },
    { body: reply(4) },
    { body: [reply(4)] },
    { body: [reply(5)] },
  );
  await dispatch(getMessagesResponse(7));
  await dispatch(getMessagesResponse(7, '2026-03-04T10:02:00'));
  expect(asked[1]!.address).toMatch(/messenger\/7\/\?since=2026-03-04T10%3A02%3A00$/);
  // Reply 2 came twice, the second time as "otra". The one already held wins, so its text is still
  // "hola", and only reply 3 is added.
  expect(said()).toEqual(['1 hola', '2 hola', '3 hola']);
  // Neither a request without an answer nor a body that is no list of replies may empty the
  // thread.
  await dispatch(getMessagesResponse(7));
  await dispatch(getMessagesResponse(7));
  expect(said()).toHaveLength(3);

  // The own reply can come back before its answer, or after it.
  const own = { main: 7, title: '', body: 'hola', document: null };
  await dispatch(MessengerActions.postMessagesResponseNew(own));
  // Reply 4 is already held from the answer to its sending; loading it again must not show it
  // twice.
  await dispatch(getMessagesResponse(7, '2026-03-04T10:03:00'));
  expect(said()).toEqual(['1 hola', '2 hola', '3 hola', '4 hola']);
  // Without a date the answer is the whole thread and replaces what was held, so the first four
  // replies go.
  await dispatch(getMessagesResponse(7));
  expect(said()).toEqual(['5 hola']);
});

test('only what the user has seen of a thread marks it, and only 204 deletes it', async () => {
  const { dispatch, slice } = withSlice(messages);
  const threads = { results: [{ id: 7, viewed: false }, { id: 8 }], pageCurrent: 1 };
  const done = { body: { value: true } };
  answering({ body: { data: threads } }, done, done, done, { body: {} }, { status: 204 });
  await dispatch(MessengerActions.getMessages());
  // Seeing the menu, or something of the kind "messagechat", has the same id 7 but must leave the
  // thread unread; only VIEWED for "message" marks it.
  await dispatch(postInteractionSocial(7, true, 'VIEWED_MENU', 'message'));
  await dispatch(postInteractionSocial(7, true, 'VIEWED', 'messagechat'));
  expect(slice().data[0]!.viewed).toBe(false);
  await dispatch(postInteractionSocial(7, true, 'VIEWED', 'message'));
  expect(slice().data[0]!.viewed).toBe(true);

  // The first answer is not a 204, so both threads stay; the second is one and removes thread 7.
  await dispatch(MessengerActions.deleteMessage(7));
  expect(slice().data).toHaveLength(2);
  await dispatch(MessengerActions.deleteMessage(7));
  expect(slice().data).toEqual([{ id: 8 }]);
});

test('a thread and a reply are sent with their parts in order', async () => {
  const { dispatch } = withSlice(messages);
  const asked = answering({ body: { id: 1 } }, { body: { id: 2 } });
  const document = { uri: 'file:///a/foto.png', size: 1 };
  await dispatch(
    MessengerActions.postMessagesNew({
      receivers: [5, 6],
      globals: '[]',
      groups: '{}',
      routes_transport: '{"routes":[]}',
      groups_free_asociation: '{}',
      title: 'Salida',
      body: 'Mañana',
      required_response: true,
      block_response: false,
      document: null,
    }),
  );
  await dispatch(
    MessengerActions.postMessagesResponseNew({ main: 1, title: '', body: 'Sí', document }),
  );
  // Joins the names of the parts of each request into one line, so that a missing, repeated or
  // misplaced part shows. Two receivers give two `receiver` parts.
  const names = asked.map(({ parts }) => parts.map(([name]) => name).join(' '));
  expect(names).toEqual([
    'receiver receiver globals groups routes groups_free_asociation body title required_response block_response',
    'body title main document headquarter',
  ]);
  expect(asked[1]!.parts.at(-1)).toEqual(['headquarter', '3']);
});

test('the newest reply is found by its date, the first of equal ones', () => {
  // Reply 2 was written at 08:00 five hours behind UTC, which is 13:00 UTC, the same moment as
  // reply 3. Compared as text it would seem the oldest; compared as a moment it ties, and the
  // first of the two is taken.
  const replies: MessengerReply[] = [
    reply(1, '', '2026-03-04T10:00:00Z'),
    reply(2, '', '2026-03-04T08:00:00-05:00'),
    reply(3, '', '2026-03-04T13:00:00Z'),
  ];
  expect(newestOf(replies)?.id).toBe(2);
  expect(newestOf([])).toBeUndefined();
});
