import { sameId } from '@/core/store/lists';

import {
  type ChatMessage,
  isTemporary,
  type LiveMessage,
  type ShownMessage,
  type TempMessage,
} from './types';

const stored = (messages: ShownMessage[]) =>
  messages.filter((message): message is ChatMessage => !isTemporary(message));

const temporary = (messages: ShownMessage[]): TempMessage[] => messages.filter(isTemporary);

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

/** Whether a message can be the one that is still on its way here: its answer was lost then. */
const mayBe = (message: ChatMessage, copy: TempMessage) =>
  copy.after !== undefined &&
  Number(message.id) > copy.after &&
  !copy.document &&
  !message.document &&
  sameId(message.created_by?.id, copy.created_by.id) &&
  saysTheSame(message, copy);

/** What is left on its way cannot be a message that has been accounted for. */
const taken = <Message extends ShownMessage>(held: Message[], message: ChatMessage | LiveMessage) =>
  held.map((copy) =>
    isTemporary(copy) && copy.after !== undefined && saysTheSame(copy, message)
      ? { ...copy, after: Math.max(copy.after, Number(message.id)) }
      : copy,
  );

/**
 * What is still on its way. A connection can be lost between a message and its answer: then the page
 * brings the message, and its copy must not be sent again.
 */
const unsent = (held: ShownMessage[], page: ChatMessage[]) =>
  [...page]
    .sort((one, other) => Number(one.id) - Number(other.id))
    .reduce((copies, message) => {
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

/** The newest messages and all that have not arrived: what is still on its way ends with the app. */
export const lastOnes = (held: ShownMessage[]): ShownMessage[] => [
  ...stored(held)
    .sort((one, other) => Number(other.id) - Number(one.id))
    .slice(0, MANY),
  ...temporary(held).map((message) => ({ ...message, fail_send: true })),
];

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

/** Without the copy of a message that has come; another device may count its own alike. */
export function withoutCopy(held: ShownMessage[], sent: LiveMessage) {
  const copy = temporary(held).find(
    (one) => one.temp_id === sent.temp_id && saysTheSame(one, sent),
  );
  return copy ? replaced(held, copy.temp_id, sent) : held;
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
  const copy = temporary(held).find((one) => one.temp_id === temp_id);
  const arrived = copy && stored(held).find((message) => mayBe(message, copy));
  return arrived
    ? replaced(held, temp_id, arrived)
    : held.map((message) =>
        message.temp_id === temp_id ? { ...message, fail_send: true } : message,
      );
}
