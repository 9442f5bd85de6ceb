import { fullName, initials } from '@/core/person';
import type { Id } from '@/core/server/http';

import { partnerIn } from './conversation';
import { chatName } from './people';
import type { ChatGroup, ChatMessage } from './types';

/** A chat or a message as the panels of the list show it. */
export interface Line {
  key: string;
  name: string;
  detail: string;
  /** The path of a picture, or what stands in its place. */
  picture?: string | null;
  instead: 'nobody' | 'group' | { initials: string };
  bold?: boolean;
}

const initialsFor = (chat: ChatGroup, me?: Id) => ({
  initials: initials(partnerIn(chat, me) ?? {}),
});

const lineOf = (chat: ChatGroup, me?: Id) => ({
  key: String(chat.id),
  name: chatName(chat, me),
  picture: partnerIn(chat, me)?.profile?.avatar,
});

export const unreadLine = (chat: ChatGroup, me?: Id): Line => ({
  ...lineOf(chat, me),
  detail: chat.last_message ?? '',
  instead: 'nobody',
});

export const personLine = (chat: ChatGroup, me?: Id): Line => ({
  ...lineOf(chat, me),
  detail: partnerIn(chat, me)?.email ?? '',
  instead: initialsFor(chat, me),
});

export const groupLine = (chat: ChatGroup, me?: Id): Line => ({
  ...lineOf(chat, me),
  detail: chat.email ?? '',
  instead: 'group',
});

/** A file's name as it was before the server made it unique with further parts. */
function documentName(path: string) {
  const [name = '', ...endings] = (path.split('/').pop() ?? '').split('.');
  return [name, ...endings.slice(-1)].join('.');
}

export function messageLine(message: ChatMessage, me?: Id): Line {
  const chat = message.group_chat_info ?? { id: message.group_chat };
  const partner = partnerIn(chat, me);
  return {
    key: String(message.id),
    name: `${partner ? fullName(partner) : (chat.name ?? '')}: `,
    detail: message.body || documentName(message.document ?? ''),
    picture: partner ? partner.profile?.avatar : chat.image,
    instead: partner ? initialsFor(chat, me) : 'nobody',
    bold: true,
  };
}
