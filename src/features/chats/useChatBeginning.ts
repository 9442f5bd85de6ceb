import type { Dayjs } from 'dayjs';
import { useState } from 'react';

import { dayjs } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { sameText } from '@/core/text';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import type { NewChat } from './requests';
import * as ChatsActions from './requests';
import type { ChatGroup } from './types';

/** Whether a chat of the list can be what the school has begun although nobody heard of it. */
function resembles(
  listed: ChatGroup,
  { diffusion, is_single_chat, title, body }: NewChat,
  opened: Dayjs,
) {
  const { last_message, last_message_moment: moment } = listed;
  // A file or a voice note has no words to be looked for, and an answer can have covered them.
  if (diffusion)
    return !body?.trim() || sameText(last_message, body) || (moment && opened.isBefore(moment));
  // The school refuses a second chat with the same person.
  return !is_single_chat && sameText(listed.name ?? '', title);
}

/** Begins a chat, a group or a diffusion, and none of them twice unasked. */
export function useChatBeginning() {
  const { getChatsGroups, postChatsNewGroup } = useActions(ChatsActions);
  const [opened] = useState(() => dayjs());
  const sendOnce = useSendOnce();

  return (chat: NewChat, signal: AbortSignal) =>
    sendOnce({
      send: () => postChatsNewGroup(chat, signal),
      ask: () => getChatsGroups(),
      find: ({ results }) => results.some((one) => resembles(one, chat, opened)),
    });
}
