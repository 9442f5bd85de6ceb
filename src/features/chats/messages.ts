import { sameId } from '@/core/store/lists';

import {
  type ChatMessage,
  isTemporary,
  type LiveMessage,
  type ShownMessage,
  type TempMessage,
} from './types';

/*
 * The life of a message. As soon as it is written, a copy with a `temp_id` stands in its conversation,
 * behind all that has arrived: under way, or with `fail_send` when nobody sends it any more. It gives
 * way to the message with an id, which is recognised
 * - by the answer to its request and by the live frame, as both name the `temp_id`;
 * - where the answer was lost, among what the server gives out: by its author, words and file, and as
 *   it comes `after` all that was known at the time of writing. It accounts for one copy (`taken`).
 * Before a copy is sent again, the message is looked for there.
 */

const stored = (messages: ShownMessage[]) =>
  messages.filter((message): message is ChatMessage => !isTemporary(message));

export const temporary = (messages: ShownMessage[]): TempMessage[] => messages.filter(isTemporary);

/** Each message once, as it came first. */
function once(messages: ChatMessage[]) {
  const ids = new Set<number>();
  return messages.filter(({ id }) => !ids.has(Number(id)) && ids.add(Number(id)));
}

/** The messages with newer ones behind them; those on their way stay last. */
export const withMessages = (held: ShownMessage[], added: ChatMessage[]): ShownMessage[] => [
  ...once([...stored(held), ...added]),
  ...temporary(held),
];

/** What came while the page was on its way. */
const after = (held: ShownMessage[], page: ChatMessage[]) => {
  const newest = Math.max(0, ...page.map(({ id }) => Number(id)));
  return stored(held).filter(({ id, live }) => live && Number(id) > newest);
};

/** Line ends and blanks change on the way. */
const words = (body = '') => body.split(/\s+/).filter(Boolean).join(' ');

const saysTheSame = (one: ShownMessage | LiveMessage, other: ShownMessage | LiveMessage) =>
  sameId(one.group_chat, other.group_chat) && words(one.body) === words(other.body);

/** The name under which a file was sent; one without a name is like no other. */
const fileOf = ({ document, document_name }: ChatMessage | LiveMessage) =>
  document ? document_name || document : '';
const fileIn = ({ document, document_original }: TempMessage) =>
  document ? document_original?.name || document : '';

const isLike = (message: ChatMessage | LiveMessage, copy: TempMessage) =>
  sameId(message.created_by?.id, copy.created_by.id) &&
  saysTheSame(message, copy) &&
  fileOf(message) === fileIn(copy);

/** Whether a message can be the one that is still on its way here: its answer was lost then. */
const mayBe = (message: ChatMessage, copy: TempMessage) =>
  copy.after !== undefined && Number(message.id) > copy.after && isLike(message, copy);

const oldestFirst = (messages: ChatMessage[]) =>
  [...messages].sort((one, other) => Number(one.id) - Number(other.id));

/** The message of which this is the copy, when it is among these. */
export const arrivedAs = (copy: TempMessage, messages: ChatMessage[]) =>
  oldestFirst(messages).find((message) => mayBe(message, copy));

/** What is left on its way cannot be a message that has been accounted for. */
const taken = <Message extends ShownMessage>(held: Message[], message: ChatMessage | LiveMessage) =>
  held.map((copy) =>
    isTemporary(copy) && copy.after !== undefined && isLike(message, copy)
      ? { ...copy, after: Math.max(copy.after, Number(message.id)) }
      : copy,
  );

/**
 * What is still on its way. A connection can be lost between a message and its answer: then the page
 * brings the message, and its copy must not be sent again.
 */
const unsent = (held: ShownMessage[], page: ChatMessage[]) =>
  oldestFirst(page).reduce((copies, message) => {
    const arrived = copies.find((copy) => mayBe(message, copy));
    return taken(
      copies.filter((copy) => copy !== arrived),
      message,
    );
  }, temporary(held));

/** The messages of a conversation that is opened anew, in place of all that were read before. */
export const startedWith = (held: ShownMessage[], first: ChatMessage[]): ShownMessage[] => [
  ...once([...first, ...after(held, first)]),
  ...unsent(held, first),
];

const MANY = 50;

/** The newest of those that have arrived. */
export const lastOnes = (held: ShownMessage[]): ShownMessage[] =>
  oldestFirst(stored(held)).reverse().slice(0, MANY);

/** Whether nothing is missing between what is held and the newest page. */
export const joins = (held: ShownMessage[], newest: ChatMessage[]) => {
  const ids = new Set(newest.map(({ id }) => Number(id)));
  return stored(held).some(({ id }) => ids.has(Number(id)));
};

/** The newest page once more, behind the older ones that were read. */
export function renewedWith(held: ShownMessage[], newest: ChatMessage[]): ShownMessage[] {
  const oldest = Math.min(...newest.map(({ id }) => Number(id)));
  const before = stored(held).filter(({ id }) => Number(id) < oldest);
  return [...before, ...startedWith(held, newest)];
}

/** Before a conversation opens: what came live before that is old now. */
export const settled = (held: ShownMessage[]): ShownMessage[] =>
  held.map((message) =>
    !isTemporary(message) && message.live ? { ...message, live: false } : message,
  );

/** The copy of a message that has not arrived. */
export const copyIn = (held: ShownMessage[], temp_id: string) =>
  temporary(held).find((message) => message.temp_id === temp_id);

export const withoutTemporary = (held: ShownMessage[], temp_id: string) =>
  held.filter((message) => message.temp_id !== temp_id);

/** The newest message of a chat; 0 in an empty one. */
export const newestIn = (held: ShownMessage[], group: unknown) =>
  Math.max(
    0,
    ...stored(held).map(({ id, group_chat }) => (sameId(group_chat, group) ? Number(id) : 0)),
  );

/** Without the copy of a message that the server has. */
export const replaced = (
  held: ShownMessage[],
  temp_id: string,
  message: ChatMessage | LiveMessage,
) => taken(withoutTemporary(held, temp_id), message);

/**
 * Without the copy of a message that has come; another device may count its own alike. What another
 * one has sent under a name of its own is none of those that are still on their way here.
 */
export function withoutCopy(held: ShownMessage[], sent: LiveMessage) {
  const copy = temporary(held).find(
    (one) => one.temp_id === sent.temp_id && saysTheSame(one, sent),
  );
  if (copy) return replaced(held, copy.temp_id, sent);
  return sent.temp_id ? taken(held, sent) : held;
}

/** The server has the message; what could not be sent is another one, of another device. */
export const confirmed = (held: ShownMessage[], temp_id: string) =>
  held.filter(
    (message) => !isTemporary(message) || message.temp_id !== temp_id || message.fail_send,
  );

export const withoutMessage = (held: ShownMessage[], id: unknown) =>
  held.filter((message) => isTemporary(message) || !sameId(message.id, id));

/** Marks a message that could not be sent, unless it has come all the same. */
export function failed(held: ShownMessage[], temp_id: string) {
  const copy = copyIn(held, temp_id);
  const arrived = copy && arrivedAs(copy, stored(held));
  return arrived
    ? replaced(held, temp_id, arrived)
    : held.map((message) =>
        message.temp_id === temp_id ? { ...message, fail_send: true } : message,
      );
}
