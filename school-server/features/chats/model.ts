/*
 * Holds the rules that the chat and message handlers share: who is in a chat, what is unread, how
 * chats and messages look to one user, and how news reaches the members. Most of it depends on
 * ask.user, so tell builds a separate Ask for each member before it shapes the data. write is the
 * central step: it stores a message, updates the chat and its members, and only then sends it out.
 * Messages stay in the order in which they were added, and the last one of a chat is taken as its
 * newest.
 */
import { personOf, reachablePerson } from '../../tools/content.ts';
import { type Ask, Denial, found, keep, nextId } from '../../tools/table.ts';

import { type Chat, type Member, type Message, newChat } from './seed.ts';

/**
 * Also finds members who have left or hidden the chat; callers to whom that matters test the flags
 * themselves.
 */
export const memberOf = (chat: Chat, id: number) => chat.members.find((one) => one.id === id);

/** The user's place in a chat; for others there is no such chat. */
export function place(ask: Ask, id: unknown): { chat: Chat; me: Member } {
  const chat = found(ask.school.chats, id);
  const me = memberOf(chat, ask.user.profile.id);
  if (!me) throw new Denial(404, 'No perteneces a este chat.');
  return { chat, me };
}

const present = ({ members }: Chat) => members.filter(({ left }) => !left);

/**
 * People who have left are not counted, so their old marks do not hold back what the others are
 * shown as having read.
 */
export const othersIn = (chat: Chat, id: number) => present(chat).filter((one) => one.id !== id);

export const messagesOf = ({ school }: Pick<Ask, 'school'>, { id }: Chat) =>
  school.chatMessages.filter(({ chat }) => chat === id);

/** How far all of the others have come. */
const reachedByAll = (others: Member[], mark: 'viewed' | 'received') =>
  others.length ? Math.min(...others.map((other) => other[mark])) || null : null;

/** How many messages the user has not read, of all or of those after a moment. */
export const unread = (ask: Ask, chat: Chat, since = '') => {
  const me = memberOf(chat, ask.user.profile.id);
  // Nothing counts as unread for outsiders, for those who left, or while the chat is hidden.
  // Otherwise a message must be newer than the viewed mark and come from somebody else; the
  // default since of '' lets every date pass.
  if (!me || me.left || me.hidden) return 0;
  return messagesOf(ask, chat).filter(
    ({ id, author, created_at }) => id > me.viewed && author !== me.id && created_at > since,
  ).length;
};

/**
 * For a single chat the second and third values of reachablePerson are joined, so this relies on
 * the order of the properties in that object.
 */
export const namesIn = (chat: Chat, ask: Ask) =>
  chat.single
    ? chat.members
        .map(({ id }) => Object.values(reachablePerson(ask, id)).slice(1, 3).join(' '))
        .join(' ')
    : chat.name;

/** A chat as one of its members sees it. */
export function sentChat(ask: Ask, chat: Chat) {
  const { id: ownId } = ask.user.profile;
  const me = memberOf(chat, ownId);
  // Undefined in a chat without messages, hence the fallbacks below. A message without text shows
  // its file name instead.
  const last = messagesOf(ask, chat).at(-1);
  const others = othersIn(chat, ownId);
  const pending_messages = unread(ask, chat);
  return {
    id: chat.id,
    name: chat.name,
    image: chat.image,
    is_single_chat: chat.single,
    users: present(chat).map(({ id }) => reachablePerson(ask, id)),
    created_by: reachablePerson(ask, chat.created_by),
    last_message: last ? last.body || last.document_name : '',
    last_message_moment: last?.created_at ?? null,
    created_updated: last?.created_at ?? '',
    pending_messages,
    viewed: pending_messages === 0,
    required_response: Boolean(chat.asked),
    has_response: Boolean(chat.asked?.answered),
    user_required_response: chat.asked && { id: chat.asked.by },
    last_message_read: reachedByAll(others, 'viewed'),
    last_message_received: reachedByAll(others, 'received'),
    leave_the_group: Boolean(me?.left),
    silenced_notifications: Boolean(me?.muted),
    im_silenced: Boolean(me?.silenced),
    block_response: chat.block_response,
    version_group: 2,
    roles: chat.roles,
    groups: chat.groups,
    groups_free_asociation: chat.groups_free_asociation,
  };
}

export function sentMessage(ask: Ask, message: Message): Record<string, unknown> {
  // These fields are sent in another form or under another name. The list of those who highlighted
  // the message stays on the server; users see only whether they did so themselves.
  const { reply, chat, highlighted, author, ...rest } = message;
  // The quoted message is sent with its own reply set to null, so a chain of replies ends after
  // one level. A quoted message that has been deleted gives null.
  const answered = ask.school.chatMessages.find(({ id }) => id === reply);
  return {
    ...rest,
    group_chat: chat,
    created_by: personOf(ask.school, author),
    reply: answered ? sentMessage(ask, { ...answered, reply: null }) : null,
    highlight_time: highlighted.includes(ask.user.profile.id) ? message.created_at : null,
  };
}

/** The same, with its chat, for whoever has not opened that. */
export const withChat = (ask: Ask, message: Message) => ({
  ...sentMessage(ask, message),
  group_chat_info: sentChat(ask, found(ask.school.chats, message.chat)),
});

/** As another member would ask. */
const asMember = (ask: Ask, id: number): Ask => ({
  ...ask,
  user: ask.school.accounts.find(({ profile }) => profile.id === id) ?? ask.user,
});

/** Sends each member of a chat what has happened there. */
export function tell(
  ask: Ask,
  { members }: Pick<Chat, 'members'>,
  type: string,
  dataFor: (ask: Ask) => unknown,
) {
  // The data is built anew for each member, because unread counts, flags and highlights differ
  // from one to the next. Those who have left are sent nothing.
  for (const { id, left } of members)
    if (!left) ask.send([id], { type, data: dataFor(asMember(ask, id)) });
}

interface Written extends Partial<Pick<Message, 'body' | 'document' | 'document_name' | 'reply'>> {
  temp_id?: string;
  /** The author wants a response. */
  asks?: boolean;
}

/** Adds a message to a chat and sends it to everybody's devices, the author's own too. */
export function write(ask: Ask, chat: Chat, { temp_id, asks, ...written }: Written) {
  const author = ask.user.profile.id;
  const message: Message = {
    id: nextId(ask.school.chatMessages),
    chat: chat.id,
    author,
    body: '',
    document: '',
    document_name: '',
    reply: null,
    highlighted: [],
    created_at: new Date().toISOString(),
    ...written,
  };
  // The message must be stored before tell runs, since sentChat reads the last message and the
  // unread count from this list.
  ask.school.chatMessages.push(message);
  // A new request replaces the earlier one. Without a request, a message from anybody but the
  // person who asked marks it as answered; the asker's own messages leave it open.
  if (asks) chat.asked = { by: author, answered: false };
  else if (chat.asked && chat.asked.by !== author) chat.asked.answered = true;
  for (const member of chat.members) {
    // A new message brings the chat back for those who had hidden it. The author's marks move up
    // to the new message, so the author does not hold back the lowest mark that others see.
    member.hidden = false;
    if (member.id === author) Object.assign(member, { viewed: message.id, received: message.id });
  }
  // The sender's temp_id is confirmed before the message itself arrives, and only the sender's
  // copy below repeats it.
  if (temp_id) ask.send([author], { type: 'WS_CONFIMATION_MESSAGE', temp_id, data: {} });
  tell(ask, chat, 'WS_INCOMMING_MESSAGE', (member) => ({
    ...withChat(member, message),
    ...(temp_id && member.user === ask.user && { temp_id }),
  }));
  return message;
}

/** The conversation of two people; it begins when there is none. */
export function singleChat(ask: Ask, other: number): { chat: Chat; isNew: boolean } {
  const ids = [ask.user.profile.id, other];
  const { chats } = ask.school;
  // It does not matter who began the conversation: for users 7 and 9, a chat with members 9 and 7
  // is found from either side. Nobody is told here about a new chat; that is left to the caller.
  const held = chats.find(
    ({ single, members }) => single && members.every(({ id }) => ids.includes(id)),
  );
  if (held) return { chat: held, isNew: false };
  const chat = newChat(nextId(chats), ask.user.profile.id, [other]);
  chats.push(chat);
  return { chat, isNew: true };
}

/** What a form attaches, kept on the server. */
export const attached = ({ school, form }: Ask) =>
  form.parts.flatMap(({ name, file }) =>
    name === 'document' && file
      ? [{ document: keep(school, file), document_name: file.filename }]
      : [],
  );
