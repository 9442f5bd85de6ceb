/*
 * Answers requests about single messages: reading, posting, deleting, highlighting and sharing
 * them, and noting who has viewed or received them. A message is reached through own, which also
 * checks that the user belongs to its chat. Each member holds one id for viewed and one for
 * received, and everything up to that id counts as done, so no list of readers is stored. Changes
 * are made in ask.school first and then sent to the members with tell.
 */
import { personOf } from '../../tools/content.ts';
import {
  type Answers,
  type Ask,
  Denial,
  deleted,
  form,
  found,
  headquarter,
  json,
  page,
  token,
} from '../../tools/table.ts';

import { attached, messagesOf, othersIn, place, sentMessage, tell, write } from './model.ts';

const base = '/es/api/v1/chats/';
const PAGE = 15;

/** A message of one of the user's chats. */
function own(ask: Ask, id: unknown) {
  const message = found(ask.school.chatMessages, id);
  return { message, ...place(ask, message.chat) };
}

/** The messages up to the one that was searched, the newest first, or those after it. */
function read(ask: Ask) {
  const { query } = ask;
  const { chat } = place(ask, query.group);
  // Without a searched message the anchor is Infinity, so all messages count as earlier and none
  // as later. With messages 1 to 5 and anchor 3, the plain request gives 3, 2, 1 and forward gives
  // 4, 5.
  const anchor = Number(query.searched_message ?? Infinity);
  const all = messagesOf(ask, chat);
  const later = all.filter(({ id }) => id > anchor);
  const wanted = query.forward ? later : all.filter(({ id }) => id <= anchor).reverse();
  const { results, ...rest } = page(wanted, query, PAGE);
  return {
    data: {
      ...rest,
      results: results.map((message) => sentMessage(ask, message)),
      exist_forward_message: later.length > 0,
    },
  };
}

function post(ask: Ask) {
  const { form: sent, user } = ask;
  const { chat, me } = place(ask, sent.text('group'));
  const isCreator = chat.created_by === user.profile.id;
  // Silencing is tested first and holds for anybody, while block_response lets the creator
  // through.
  if (me.silenced) throw new Denial(400, 'you are silenced in this group');
  if (me.left || (chat.block_response && !isCreator))
    throw new Denial(403, 'you cannot write here');
  // Only the first attached file is used here. Without one, file is undefined and spreading it
  // below adds nothing.
  const [file] = attached(ask);
  const message = write(ask, chat, {
    body: sent.text('body'),
    temp_id: sent.text('temp_id'),
    reply: Number(sent.text('reply_message')) || null,
    asks: sent.text('required_response') === 'true',
    ...file,
  });
  return sentMessage(ask, message);
}

/** Notes how far a member has read or received, and lets the others know. */
const reached =
  (mark: 'viewed' | 'received', type: string) =>
  (ask: Ask, id: string): void => {
    // Marks can come after the message has been deleted.
    if (!ask.school.chatMessages.some((message) => String(message.id) === id)) return;
    const { message, chat, me } = own(ask, id);
    // Marks only move forward: a repeated or late one for an older message changes nothing and
    // tells nobody.
    if (me[mark] >= message.id) return;
    me[mark] = message.id;
    // What has been viewed has also been received, so received is never left behind: viewed 12
    // with received 9 makes both 12.
    if (mark === 'viewed') me.received = Math.max(me.received, message.id);
    // The others learn how far the slowest reader has come, leaving out the author. With marks 12
    // and 9 they are sent 9; a 0 means that somebody has no mark yet, and nothing is sent.
    const slowest = Math.min(...othersIn(chat, message.author).map((other) => other[mark]));
    const members = chat.members.filter((member) => member !== me);
    if (slowest) tell(ask, { members }, type, () => ({ id: slowest, group_chat: chat.id }));
  };

export const opened = { messagechat: reached('viewed', 'WS_VIEWED_MESSAGE') };
export const received = { messagechat: reached('received', 'WS_RECEIVED_MESSAGE') };

export const messageAnswers: Answers = {
  [`GET ${base}messages/?group&searched_message?&forward?&page`]: headquarter(read),
  [`POST ${base}messages/`]: headquarter(
    form(
      'body',
      'group',
      'required_response',
      'temp_id',
      'routes_transport',
      'reply_message?',
      'document@*',
    ),
    post,
  ),
  [`DELETE ${base}delete_message/:id/`]: headquarter(json(), (ask) => {
    const { message, chat } = own(ask, ask.params.id);
    if (message.author !== ask.user.profile.id) throw new Denial(403, 'not your message');
    // The message goes for everybody. Replies to it remain, but sentMessage no longer finds what
    // they quote and sends null.
    ask.school.chatMessages = ask.school.chatMessages.filter((one) => one !== message);
    tell(ask, chat, 'WS_DELETE_MESSAGE', () => ({ id: message.id, group_chat: chat.id }));
    return deleted;
  }),
  [`POST ${base}highlight_message/`]: headquarter(form('message_id', 'value'), (ask) => {
    const { message, me } = own(ask, ask.form.text('message_id'));
    // Taking the user out first keeps each id in the list once, even when the same request comes
    // twice.
    message.highlighted = message.highlighted.filter((id) => id !== me.id);
    const isOn = ask.form.text('value') === 'true';
    if (isOn) message.highlighted.push(me.id);
    return { message_id: message.id, new_value: isOn ? new Date().toISOString() : null };
  }),
  [`POST ${base}url_to_share/`]: headquarter(json('id'), (ask) => ({
    url: `/es/chats/shared/${own(ask, ask.json.id).message.id}/`,
  })),
  [`GET ${base}vieweds_messages/:id/?page`]: token((ask) => {
    const { message, chat } = own(ask, ask.params.id);
    // viewed holds the newest message seen, so a member at 40 has read message 38 but not 41.
    const readers = othersIn(chat, message.author).filter(({ viewed }) => viewed >= message.id);
    return {
      data: page(
        readers.map(({ id }) => ({ interactor: personOf(ask.school, id) })),
        ask.query,
      ),
    };
  }),
};
