import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { ReportStudent } from './requests';
import type { Student } from './types';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The calendar of a child, or one report. */
    [R.DAILY_REPORTS_SHOW_REPORT]: {
      child_id?: Id;
      student?: Student;
      report_id?: Id;
      show_calendar?: boolean;
      /** A notification has opened it. */
      push?: boolean;
    };
    /** Writes a new report about a student, or edits the one of the active student. */
    [R.DAILY_REPORTS_DO_REPORT]:
      | { student_id: Id; student: ReportStudent; edit?: false }
      | { student_id: Id; student?: undefined; edit: true };
  }
}

export const dailyReportsRoutes: RouteTable = {
  [R.DAILY_REPORTS]: () =>
    import('./screens/DailyReportsHome').then((file) => file.DailyReportsHome),
  [R.DAILY_REPORTS_SHOW_REPORT]: namedBy(['child_id', 'report_id'], () =>
    import('./screens/DailyReportDetail').then((file) => file.DailyReportDetail),
  ),
  [R.DAILY_REPORTS_STUDENTS]: () =>
    import('./screens/DailyReportsStudentList').then((file) => file.DailyReportsStudentList),
  [R.DAILY_REPORTS_DO_REPORT]: () =>
    import('./screens/DailyReportForm').then((file) => file.DailyReportForm),
};
