import { dateText, today } from '@/core/dates';
import { sameId } from '@/core/store/lists';

import { type ChatGroup, type ChatMessage, isTemporary, type ShownMessage } from './types';

interface View {
  group: ChatGroup['id'];
  /** The conversation was opened at this message, and nothing newer has been read yet. */
  until?: ChatMessage['id'];
  onlyHighlighted?: boolean;
}

/** A long conversation is put in order at each new message, so the dates are read once. */
const moments = new WeakMap<ShownMessage, number>();

function momentOf(message: ShownMessage) {
  const known = moments.get(message) ?? (Date.parse(message.created_at) || 0);
  moments.set(message, known);
  return known;
}

/** The messages that a conversation shows, the newest first. */
export function shownMessages(
  messages: ShownMessage[],
  { group, until, onlyHighlighted }: View,
): ShownMessage[] {
  const belongs = (message: ShownMessage) => {
    if (!sameId(message.group_chat, group)) return false;
    if (isTemporary(message)) return !onlyHighlighted;
    if (onlyHighlighted) return Boolean(message.highlight_time);
    return until === undefined || message.live || Number(message.id) <= Number(until);
  };
  return messages
    .filter(belongs)
    .sort((one, other) => momentOf(one) - momentOf(other))
    .reverse();
}

const dayOf = (message: ShownMessage) => dateText(message.created_at, 'YYYY-MM-DD');

/** What stands above the first message of a day; nothing above the others. */
export function dayHeading(message: ShownMessage, before?: ShownMessage, now = today()) {
  const day = dayOf(message);
  if (before && dayOf(before) === day) return undefined;
  return day === now ? 'HOY' : day || undefined;
}

const SENT = 0;
const RECEIVED = 1;
const READ = 2;

/** How far the others have come with a message; undefined as long as nobody has read anything. */
export function readState(
  id: ChatMessage['id'],
  { last_message_read: read, last_message_received: received }: ChatGroup,
) {
  if (!read) return undefined;
  if (Number(id) <= read) return READ;
  if (!received) return undefined;
  return Number(id) <= received ? RECEIVED : SENT;
}

/** Whether the user may not write: the creator of a group always may. */
export function isBlocked(chat: ChatGroup, user: unknown) {
  if (sameId(chat.created_by?.id, user)) return false;
  return Boolean(chat.block_response || (chat.im_silenced && !chat.is_single_chat));
}

/** The person with whom the user talks in a chat of two. */
export const partnerIn = ({ is_single_chat, users = [] }: ChatGroup, user: unknown) =>
  is_single_chat ? users.find(({ id }) => !sameId(id, user)) : undefined;
