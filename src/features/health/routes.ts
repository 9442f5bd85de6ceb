import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { HealthReportPerson } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The student for whom it is answered; without one the user answers as a collaborator. */
    [R.COVID_REPORT_FILL_REPORT]: { child_id: Id | null };
    /** A person from a list, or the id of one whose code was read. */
    [R.COVID_REPORT_REPORTS_DETAIL]: { user?: HealthReportPerson; user_id?: Id };
  }
}

export const healthReportRoutes: RouteTable = {
  [R.COVID_REPORT]: () =>
    import('./screens/HealthReportHomeScreen').then((file) => file.HealthReportHomeScreen),
  [R.COVID_REPORT_FILL_REPORT]: () =>
    import('./screens/HealthReportFillScreen').then((file) => file.HealthReportFillScreen),
  [R.COVID_REPORT_REPORTS]: () =>
    import('./screens/HealthReportGroupsScreen').then((file) => file.HealthReportGroupsScreen),
  [R.COVID_REPORT_REPORTS_DETAIL]: namedBy(['user', 'user_id'], () =>
    import('./screens/HealthReportUserScreen').then((file) => file.HealthReportUserScreen),
  ),
  [R.COVID_MY_QR]: () => import('@/ui/frame/OwnQrPage').then((file) => file.OwnQrPage),
  [R.COVID_REPORT_USERS_CANNOT_ATTEND]: () =>
    import('./screens/HealthReportCannotAttendScreen').then(
      (file) => file.HealthReportCannotAttendScreen,
    ),
  [R.COVID_REPORT_SETTING_REMAINDER_USER]: () =>
    import('./screens/HealthReportReminderScreen').then((file) => file.HealthReportReminderScreen),
};
