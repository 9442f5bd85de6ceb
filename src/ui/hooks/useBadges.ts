import { useSelector } from 'react-redux';

import { badgeOf, type MenuBadgeTable } from '@/core/navigation/badges';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BadgeCounter } from '@/core/notifications/slice';
import type { MenuItem } from '@/core/school/types';
import { mayUser } from '@/core/session/permissions';
import type { CoreState } from '@/core/store/store';

/** Tells how much is new behind a menu item. Daily reports count only for those who may see them. */
export function useBadges(table: MenuBadgeTable, counters: BadgeCounter[]) {
  const seesReports = useSelector((state: CoreState) =>
    mayUser(state, 'intern_notifications_daily_reports'),
  );
  return (item: MenuItem) =>
    item.route === RouteNames.DAILY_REPORTS && !seesReports ? 0 : badgeOf(table, counters, item);
}
