/*
 * Writes the sum of the notification counters to the app's icon, shortly after a change and then
 * at a steady beat.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import type { BadgeCounter } from '@/core/notifications/slice';
import type { CoreState } from '@/core/store/store';
import { setBadge } from '@/platform/badge';

const PERIOD = 2000;
const AFTER_CHANGE = 500;

function showSum(counters: BadgeCounter[]) {
  // No counters means no statement: the icon keeps its number instead of dropping to 0.
  if (counters.length === 0) return;
  // With badge 9, news 2 and polls 3 the icon shows 5.
  const counted = counters.filter(({ model }) => model !== 'badge');
  setBadge(counted.reduce((sum, { dcount }) => sum + dcount, 0));
}

/** Keeps the number on the app's icon equal to the sum of the counters. */
export function useIconBadge() {
  const counters = useSelector((state: CoreState) => state.notifications_count.data);
  useEffect(() => {
    const soon = setTimeout(() => showSum(counters), AFTER_CHANGE);
    const again = setInterval(() => showSum(counters), PERIOD);
    // Without this, timers of the former counters would write an outdated sum over the new one.
    return () => {
      clearTimeout(soon);
      clearInterval(again);
    };
  }, [counters]);
}
