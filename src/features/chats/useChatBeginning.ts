import { useStore } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { without } from '@/core/store/lists';
import { sameText } from '@/core/text';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import type { CreatedChats, NewChat } from './requests';
import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import type { ChatGroup } from './types';

const idsOf = (chats: ChatGroup[]) => chats.map(({ id }) => id);

/** What the school has begun although nobody heard of it, by its chats now and before. */
function begunIn(
  listed: ChatGroup[],
  before: ChatGroup[],
  { diffusion, is_single_chat, title, body }: NewChat,
): CreatedChats | undefined {
  if (diffusion) {
    const says = ({ last_message }: ChatGroup) => Boolean(body) && sameText(last_message, body);
    const reached = without(listed.filter(says), idsOf(before.filter(says)));
    return reached.length ? { is_diffusion: true, data: { results: reached } } : undefined;
  }
  // The school refuses a second chat with the same person.
  if (is_single_chat) return undefined;
  return without(listed, idsOf(before)).find(({ name }) => sameText(name ?? '', title));
}

/** Begins a chat, a group or a diffusion, and none of them twice. */
export function useChatBeginning() {
  const { getChatsGroups, postChatsNewGroup } = useActions(ChatsActions);
  const { getState } = useStore<StateWithChats>();
  const sendOnce = useSendOnce();

  return (chat: NewChat, signal: AbortSignal) =>
    sendOnce({
      send: () => postChatsNewGroup(chat, signal),
      ask: () => getChatsGroups(),
      held: getState().chats.data,
      find: ({ results }, before) => begunIn(results, before, chat),
    });
}
