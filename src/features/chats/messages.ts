import { sameId } from '@/core/store/lists';

import { type ChatMessage, isTemporary, type ShownMessage, type TempMessage } from './types';

const stored = (messages: ShownMessage[]) =>
  messages.filter((message): message is ChatMessage => !isTemporary(message));

const temporary = (messages: ShownMessage[]): TempMessage[] => messages.filter(isTemporary);

/** Each message once, as it came first. */
function once(messages: ChatMessage[]) {
  const ids = new Set<string>();
  return messages.filter(({ id }) => !ids.has(String(id)) && ids.add(String(id)));
}

/** The messages with newer ones behind them; those on their way stay last. */
export const withMessages = (held: ShownMessage[], added: ChatMessage[]): ShownMessage[] => [
  ...once([...stored(held), ...added]),
  ...temporary(held),
];

/** The messages of a conversation that is opened anew, in place of all that were read before. */
export const startedWith = (held: ShownMessage[], first: ChatMessage[]): ShownMessage[] => [
  ...once(first),
  ...temporary(held),
];

export const withoutTemporary = (held: ShownMessage[], temp_id?: string) =>
  temp_id === undefined ? held : held.filter((message) => message.temp_id !== temp_id);

export const withoutMessage = (held: ShownMessage[], id: unknown) =>
  held.filter((message) => isTemporary(message) || !sameId(message.id, id));

/** Marks a message that could not be sent; one that fails again stands once. */
export const failed = (held: ShownMessage[], temp_id: string) =>
  held
    .filter(
      (message) => !(isTemporary(message) && message.temp_id === temp_id && message.fail_send),
    )
    .map((message) => (message.temp_id === temp_id ? { ...message, fail_send: true } : message));
