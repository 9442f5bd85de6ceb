import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id, TimedResult } from '@/core/server/http';

import { useBusy } from './useBusy';

/** Opens the conversation for which the given step asks; one at a time. */
export const useOpenChat = () =>
  useBusy(async (ask: () => Promise<TimedResult<{ id: Id }>>) => {
    const { data: group } = await ask();
    if (group) navigateTo(RouteNames.CHATS_DETAIL, { group });
  });
