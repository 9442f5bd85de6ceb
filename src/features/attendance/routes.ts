/*
 * Maps the three attendance routes to their screens, each behind a dynamic import that runs when
 * its loader is called, and adds the parameters of the absence page to the types that the
 * navigation module keeps for screens.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** Without a group the absences of all of them. */
    [R.ABSENCE_OF_THE_ATTENDANCES]: { group_id?: Id };
  }
}

export const attendancesRoutes: RouteTable = {
  [R.ATTENDANCES_GROUPS]: () =>
    import('./screens/AttendanceGroupsScreen').then((file) => file.AttendanceGroupsScreen),
  [R.ATTENDANCES_STUDENTS]: () =>
    import('./screens/AttendanceStudentsScreen').then((file) => file.AttendanceStudentsScreen),
  [R.ABSENCE_OF_THE_ATTENDANCES]: () =>
    import('./screens/AbsenceNotifyScreen').then((file) => file.AbsenceNotifyScreen),
};
