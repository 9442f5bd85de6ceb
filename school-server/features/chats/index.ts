/*
 * Gathers what the chats offer to the rest of the server: their answers, permissions, badge
 * counter, marks and sample data.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import type { Answers, Ask } from '../../tools/table.ts';

import { groupAnswers } from './groups.ts';
import { messageAnswers } from './messages.ts';
import { unread } from './model.ts';

export { opened, received } from './messages.ts';
export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'chats_messages', instance: null, dcount: 0 }];

/** The chats with something to read. */
export const unseen = {
  // Counts chats and not messages: two chats with five unread messages each give 2, since filter
  // takes any count above 0 as true.
  chats_messages: (ask: Ask, since: string) =>
    ask.school.chats.filter((chat) => unread(ask, chat, since)).length,
};

export const permissions: Permissions = {
  can_create_chat_group: everybody,
  can_create_diffusion: staff,
  can_delete_chat_group: everybody,
  can_delete_message_chat_group: everybody,
  can_download_image_chat: everybody,
  can_download_video_chat: everybody,
};

/**
 * No key occurs in both tables; if one did, the later messageAnswers would win.
 */
export const answers: Answers = { ...groupAnswers, ...messageAnswers };
