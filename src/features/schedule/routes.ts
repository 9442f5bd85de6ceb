/*
 * Leads the schedule route to its screen, whose module is imported when the loader is called.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

export const scheduleRoutes: RouteTable = {
  [R.SCHEDULE]: () => import('./screens/ScheduleScreen').then((file) => file.ScheduleScreen),
};
