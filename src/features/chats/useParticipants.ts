import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { usePages } from '@/ui/hooks/usePages';

import * as ChatsActions from './requests';

/** The members of a chat, page by page. */
export function useParticipants(group: Id) {
  const { getParticipants } = useActions(ChatsActions);
  return usePages(async (_, page) => (await getParticipants(group, page)).data, { autoload: true });
}
