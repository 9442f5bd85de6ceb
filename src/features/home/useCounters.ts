import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { useAnnouncement } from '@/core/announcements';
import type { BadgeCounter } from '@/core/notifications/slice';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useLoad } from '@/ui/hooks/useLoad';

/**
 * The badge counters as the server last counted all of them. Until it has, while the count of the
 * sign-in is still under way, those of the store are shown.
 */
export function useCounters() {
  const stored = useSelector((state: CoreState) => state.notifications_count.data);
  const [counted, setCounted] = useState<BadgeCounter[]>();
  const { getNotificationsCount } = useActions();

  const load = useCallback(async () => {
    const answer = await getNotificationsCount();
    if (answer.status === 'success') setCounted(answer.data);
    return answer.status === 'success';
  }, [getNotificationsCount]);

  const { reload } = useLoad(load);
  useAnnouncement('notificationCountReload', reload);
  return { counters: counted ?? stored, reload };
}
