/*
 * Checks the chats slice against prepared server answers, live messages and unsent copies. Each
 * test makes its own store, queues the answers in the order in which the requests will take them,
 * dispatches, and looks at which messages and counts are left. Most of them turn on one question:
 * when an arriving message is the same as a copy still waiting under a temp_id, and when that copy
 * must stay.
 */
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import * as ChatsActions from './requests';
import { chats } from './slice';
import type { LiveMessage, TempMessage } from './types';

const author = { id: 2 };

/**
 * The id is also the minute, so message(13) was created at 10:13 and a higher id means a later
 * message. Ids need two digits, up to 59, to give a valid time.
 */
const message = (id: number, more: Partial<LiveMessage> = {}): LiveMessage => ({
  id,
  group_chat: 7,
  body: `m${id}`,
  created_at: `2026-03-04T10:${id}:00Z`,
  created_by: author,
  ...more,
});

/**
 * Has a temp_id and no id. Its time, 11:00, is after anything message() makes.
 */
const temporary = (temp_id: string, group_chat = 7): TempMessage => ({
  temp_id,
  group_chat,
  body: 'hola',
  created_at: '2026-03-04T11:00:00Z',
  created_by: author,
});

/**
 * One page of results. The count is fixed and has nothing to do with the ids given.
 */
const messages = (pageCurrent: number, ...ids: number[]) => ({
  body: {
    data: { results: ids.map((id) => message(id)), pageCurrent, hasNextPage: false, count: 9 },
  },
});

const { addMessageFromWS, addTempMessage } = ChatsActions;

function setUp() {
  const store = withSlice(chats);
  // Unsent copies appear by their temp_id and arrived messages by their number. A 13 in the result
  // therefore also shows that the stored message kept no temp_id.
  const shown = () =>
    store.slice().data_messages.map((one) => one.temp_id ?? (one as { id: 1 }).id);
  // Needs the list of chats to have been read first; before that there is no first row.
  const chat = () => store.slice().data[0]!;
  return { ...store, shown, chat };
}

/**
 * The last moment, 10:12, is that of message(12), so the one pending message already includes it.
 */
const listed = {
  body: {
    data: {
      results: [{ id: 7, last_message_moment: '2026-03-04T10:12:00Z', pending_messages: 1 }],
      pageCurrent: 1,
    },
  },
};

test('a first page takes the place of all that was read, but of nothing on its way', async () => {
  const { dispatch, shown } = setUp();
  // Page 2 repeats 11, which must not appear twice, and adds 10 behind the first page. The first
  // page of chat 8 then clears all three. The copy '1-1' belongs to chat 8 but outlives the
  // reading of chat 7 as well.
  answering(messages(1, 11, 12), messages(2, 10, 11), messages(1, 30));
  dispatch(addTempMessage(temporary('1-1', 8)));
  await dispatch(ChatsActions.getChatsMessages(7));
  await dispatch(ChatsActions.getChatsMessages(7, 2));
  expect(shown()).toEqual([11, 12, 10, '1-1']);
  await dispatch(ChatsActions.getChatsMessages(8));
  expect(shown()).toEqual([30, '1-1']);
});

test('a message that cannot be sent stays once, and gives way when it is sent', async () => {
  const { dispatch, slice, shown } = setUp();
  const sent = { body: 'hola', group: 7, temp_id: '1-1' };
  // Two kinds of failure come before the success: no answer at all, then a server error.
  answering({ status: 0 }, { status: 500, body: {} }, { body: message(13) });
  dispatch(addTempMessage(temporary('1-1')));
  await dispatch(ChatsActions.postChatsNewMessage(sent));
  // Trying again adds the same temp_id once more, and this must not make a second entry.
  dispatch(addTempMessage(temporary('1-1')));
  await dispatch(ChatsActions.postChatsNewMessage(sent));
  // Compares the whole list, so it proves both that there is one copy and that it is marked as
  // failed.
  expect(slice().data_messages).toEqual([{ ...temporary('1-1'), fail_send: true }]);
  await dispatch(ChatsActions.postChatsNewMessage(sent));
  expect(shown()).toEqual([13]);
});

test('what has not arrived stays at another headquarter, and what was read there goes', () => {
  const { dispatch, shown } = setUp();
  dispatch(addMessageFromWS(message(12)));
  dispatch(addTempMessage(temporary('1-1')));
  // The change of headquarter clears message 12, which can be read again, and keeps '1-1', which
  // exists nowhere else.
  dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: null });
  expect(shown()).toEqual(['1-1']);
});

test('counts a live message once, and none that the list has counted', async () => {
  const { dispatch, chat, shown } = setUp();
  answering(listed);
  await dispatch(ChatsActions.getChatsGroups());
  // Arrives with the flag that lets it count, yet the row stays at 1, because its time isn't later
  // than the last moment in the list.
  dispatch(addMessageFromWS(message(12), true));
  expect(chat().pending_messages).toBe(1);
  // The open conversation hears of it first, and does not count it.
  dispatch(addMessageFromWS(message(13), false));
  // The message is already stored from the call before, so the second report adds nothing, even
  // with the flag set.
  dispatch(addMessageFromWS(message(13), true));
  expect(chat().pending_messages).toBe(1);
  // The first newly counted message takes the row from 1 to 2. With an empty body, the name of its
  // document becomes the row's text. The repeat that follows has the body 'm14' but changes
  // neither count nor text.
  dispatch(addMessageFromWS(message(14, { body: '', document_name: 'tarea.pdf' }), true));
  dispatch(addMessageFromWS(message(14), true));
  expect(chat()).toMatchObject({ pending_messages: 2, last_message: 'tarea.pdf' });
  expect(shown()).toEqual([12, 13, 14]);
});

test('the own message stands in the row of its chat, unless a newer one does', async () => {
  const { dispatch, chat } = setUp();
  const sent = { body: 'hola', group: 7, temp_id: '1-1' };
  // The answers come in reverse: 14 first, then 13. The row has to keep 'm14', and own messages
  // leave the pending count at 1.
  answering(listed, { body: message(14) }, { body: message(13) });
  await dispatch(ChatsActions.getChatsGroups());
  await dispatch(ChatsActions.postChatsNewMessage(sent));
  await dispatch(ChatsActions.postChatsNewMessage(sent));
  expect(chat()).toMatchObject({ last_message: 'm14', pending_messages: 1 });
});

test('the own message takes the place of its copy, whichever answer comes first', () => {
  const { dispatch, shown } = setUp();
  dispatch(addTempMessage(temporary('1-1')));
  dispatch(addTempMessage(temporary('1-2')));
  // The same temp_id and the same text identify the copy, so 13 replaces '1-1'. '1-2' has that
  // text too but another temp_id, and stays. The second arrival of 13, now without a temp_id, adds
  // no entry.
  dispatch(addMessageFromWS(message(13, { temp_id: '1-1', body: 'hola' })));
  dispatch(addMessageFromWS(message(13)));
  expect(shown()).toEqual([13, '1-2']);
});

test('what another device sends under the same number costs no unsent message', async () => {
  const { dispatch, shown } = setUp();
  answering({ status: 0 });
  dispatch(addTempMessage(temporary('1-1')));
  await dispatch(ChatsActions.postChatsNewMessage({ body: 'hola', group: 7, temp_id: '1-1' }));
  // The copy has failed by now, and a failed copy outlasts this removal.
  dispatch(ChatsActions.removeTempMessage('1-1'));
  // The temp_id matches but the text is 'otro' instead of 'hola', so this is somebody else's
  // message and both are kept.
  dispatch(addMessageFromWS(message(13, { temp_id: '1-1', body: 'otro' })));
  expect(shown()).toEqual([13, '1-1']);
});

test('what another tab says in the same words costs no unsent message', async () => {
  const { dispatch, shown } = setUp();
  answering(messages(1, 12), messages(1, 12, 13));
  await dispatch(ChatsActions.getChatsMessages(7));
  dispatch(addTempMessage({ ...temporary('1-1'), body: 'm13' }));
  // Says 'm13' like the copy, but under the temp_id '1-2', so '1-1' isn't its copy. The page read
  // next brings 13 again; being known already, it must not be matched with '1-1' by its text.
  dispatch(addMessageFromWS(message(13, { temp_id: '1-2' })));
  await dispatch(ChatsActions.getChatsMessages(7));
  expect(shown()).toEqual([12, 13, '1-1']);
});

test('a returned connection fills the gap and leaves what was read before', async () => {
  const { dispatch, slice, shown } = setUp();
  // The third answer shares 12 with what was read, the fourth shares nothing with it. That decides
  // between joining and starting over.
  answering(messages(1, 11, 12), messages(2, 10), messages(1, 12, 13), messages(1, 20, 21));
  await dispatch(ChatsActions.getChatsMessages(7));
  await dispatch(ChatsActions.getChatsMessages(7, 2));
  // The promise is held back so that message 14 can arrive while the request is under way; the
  // answer, which lacks 14, must not remove it. The last argument asks for the reading that joins
  // on to what is there.
  const again = dispatch(ChatsActions.getChatsMessages(7, 1, undefined, false, true));
  dispatch(addMessageFromWS(message(14)));
  await again;
  // Sorted because only the set matters here. The default sort compares as text, which is right
  // for ids of equal length.
  expect([...shown()].sort()).toEqual([10, 11, 12, 13, 14]);
  // Older pages stay read, so paging goes on from page 2 and not from 1.
  expect(slice().pagination_detail.page).toBe(2);
  // Something is missing between these: the older ones are read anew.
  await dispatch(ChatsActions.getChatsMessages(7, 1, undefined, false, true));
  // 20 and 21 don't touch 10 to 14, so the old messages go and paging returns to page 1.
  expect(shown()).toEqual([20, 21]);
  expect(slice().pagination_detail.page).toBe(1);
});

test('a message whose answer was lost is there once', async () => {
  const { dispatch, shown } = setUp();
  answering(messages(1, 11, 12), { status: 0 }, messages(1, 12, 13));
  await dispatch(ChatsActions.getChatsMessages(7));
  const copies = [temporary('1-1'), temporary('1-2'), temporary('1-3')];
  // Two copies say 'm13' and one says 'm12'. Message 13 is new in the last answer and accounts for
  // one copy, '1-1'. Message 12 had been read before '1-3' was written, so it can't be that copy,
  // and '1-3' stays.
  const [said, repeated, other] = copies.map((copy) => ({ ...copy, body: 'm13' }));
  dispatch(addTempMessage(said!));
  await dispatch(ChatsActions.postChatsNewMessage({ body: 'm13', group: 7, temp_id: '1-1' }));
  dispatch(addTempMessage(repeated!));
  dispatch(addTempMessage({ ...other!, body: 'm12' }));
  await dispatch(ChatsActions.getChatsMessages(7, 1, undefined, false, true));
  expect(shown()).toEqual([11, 12, 13, '1-2', '1-3']);
});

test('a file whose answer was lost is there once, and another one is still to be sent', async () => {
  const { dispatch, shown } = setUp();
  // The body is empty and the address differs from the local one, which leaves the file name to
  // tell which copy this is. '2.png' is added first, so taking simply the oldest copy would fail
  // here.
  const arrived = {
    ...message(13, { body: '' }),
    document: '/media/x1.png',
    document_name: '1.png',
  };
  answering(messages(1, 12), {
    body: { data: { results: [arrived], pageCurrent: 1, hasNextPage: false } },
  });
  await dispatch(ChatsActions.getChatsMessages(7));
  for (const name of ['2.png', '1.png'])
    dispatch(
      addTempMessage({
        ...temporary(name),
        body: '',
        document: `blob:${name}`,
        document_original: { uri: `blob:${name}`, name },
      }),
    );
  await dispatch(ChatsActions.getChatsMessages(7));
  expect(shown()).toEqual([13, '2.png']);
});

test('a message whose answer was lost is known again after other chats, and no other one is', async () => {
  const { dispatch, shown } = setUp();
  // In order: chat 7, the lost answer, an empty chat 8, and chat 7 again with 13 and 14 added.
  answering(messages(1, 12), { status: 0 }, messages(1), messages(1, 12, 13, 14));
  await dispatch(ChatsActions.getChatsMessages(7));
  const copies = ['1-1', '1-2'].map((temp_id) => ({ ...temporary(temp_id), body: 'm13' }));
  copies.forEach((copy) => dispatch(addTempMessage(copy)));
  dispatch(addTempMessage({ ...temporary('1-3'), body: 'm12' }));
  await dispatch(ChatsActions.postChatsNewMessage({ body: 'm13', group: 7, temp_id: '1-1' }));
  // Reading chat 8 clears the messages of chat 7. Even so, 12 must still count as older than '1-3'
  // afterwards, or that copy would be taken for it.
  await dispatch(ChatsActions.getChatsMessages(8));
  dispatch(addMessageFromWS(message(14, { created_by: { id: 3 } })));
  await dispatch(ChatsActions.getChatsMessages(7));
  // 13 takes the place of '1-1' only; '1-2' has the same text but no message of its own. 14,
  // written by another person, is there once.
  expect(shown()).toEqual([12, 13, 14, '1-2', '1-3']);
});

test('a message that came live before its request failed needs no second sending', async () => {
  const { dispatch, shown } = setUp();
  answering(messages(1, 12), { status: 0 }, { status: 0 });
  await dispatch(ChatsActions.getChatsMessages(7));
  for (const temp_id of ['1-1', '1-2'])
    dispatch(addTempMessage({ ...temporary(temp_id), body: 'm13' }));
  // Comes without a temp_id while two copies with its text are waiting. After both requests have
  // failed, one copy has given way to 13; the other finds no second message and stays to be sent.
  dispatch(addMessageFromWS(message(13)));
  for (const temp_id of ['1-1', '1-2'])
    await dispatch(ChatsActions.postChatsNewMessage({ body: 'm13', group: 7, temp_id }));
  expect(shown()).toEqual([12, 13, '1-2']);
});

// The last column holds the ids left afterwards. A success deletes the message with or without a
// body, and a refusal keeps it.
test.each([
  ['without a body', { status: 204 }, []],
  ['with the message', { body: { message_id: 13 } }, []],
  ['with a refusal', { status: 403, body: {} }, [13]],
])('a deletion that is answered %s', async (_, answer, left) => {
  const { dispatch, shown } = setUp();
  dispatch(addMessageFromWS(message(13)));
  answering(answer);
  await dispatch(ChatsActions.deleteChatsDeleteMessage(13));
  expect(shown()).toEqual(left);
});

test('the threads of the messenger change no chat of the same number', async () => {
  const { dispatch, slice } = setUp();
  answering(listed);
  await dispatch(ChatsActions.getChatsGroups());
  const { data } = slice();
  // The 7 here is a message of the messenger and also the number of the listed chat, so a slice
  // that went by the number alone would lose its row.
  dispatch({ type: 'MESSAGES_DELETE_REQUEST_SUCCESS', data: { data: { message_id: 7 } } });
  dispatch({ type: 'MESSAGES_NEW_REQUEST_SUCCESS', data: { data: { id: 9 } } });
  expect(slice().data).toEqual(data);
});

test('a group is begun with its parts in order, and changed with free groups alone', async () => {
  const { dispatch } = setUp();
  // Keeps the requests that were made, so that their form parts can be looked at below.
  const asked = answering({ body: { id: 1 } }, { body: { id: 1 } });
  const form = {
    receiver: [5, 6],
    globals: '[]',
    groups: '{}',
    routes_transport: 'undefined',
    groups_free_asociation: '{}',
    title: 'Grupo',
  };
  await dispatch(
    ChatsActions.postChatsNewGroup({ ...form, diffusion: false, is_single_chat: false }),
  );
  const free = '{"groups_free_asociation":[{"id":3}]}';
  await dispatch(
    ChatsActions.putChatsUpdateGroup({ ...form, receiver: [], groups_free_asociation: free }, 1),
  );
  // Joins the part names of each request in the order they were sent, so order and repetition are
  // compared, but not the values. Two receivers give two parts of that name, while the empty list
  // of the update gives none.
  const names = asked.map(({ parts }) => parts.map(([name]) => name).join(' '));
  expect(names).toEqual([
    'receiver receiver globals groups routes groups_free_asociation name diffusion block_response required_response is_single_chat required_response forward_message body',
    'globals groups routes groups_free_asociation routes_transport name',
  ]);
});
