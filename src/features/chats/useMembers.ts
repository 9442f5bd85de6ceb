import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import * as ChatsActions from './requests';
import type { ChatParticipant } from './requests';

/** The members of a group, page by page; `onArrival` takes those of each page before they show. */
export function useMembers(group: Id, onArrival?: (members: ChatParticipant[]) => void) {
  const { getParticipants } = useActions(ChatsActions);
  const ask: AskPage<ChatParticipant> = async (search, page, signal) => {
    const { data } = await getParticipants(group, page, search, signal);
    if (data) onArrival?.(data.results);
    return data;
  };
  return usePages(ask, { autoload: true });
}

export type Members = ReturnType<typeof useMembers>;
