import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';

import { useBusy } from './useBusy';
import { useStillHere } from './useStillHere';

/**
 * Opens the conversation for which the given step asks, with a text to begin with; one at a time.
 * Where the user has gone on already, he stays.
 */
export function useOpenChat() {
  const isStillHere = useStillHere();
  return useBusy(async (ask: () => Promise<Outcome<{ id: Id }>>, init_message?: string) => {
    const { data: group } = await ask();
    if (group && isStillHere()) navigateTo(RouteNames.CHATS_DETAIL, { group, init_message });
  });
}
