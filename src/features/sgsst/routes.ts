/*
 * Leads the routes of the safety module to their screens, each imported when its loader is called,
 * and declares the parameters of the two routes that take any. useParams gets its types from that
 * declaration. Both of those routes are also named by their pk.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { SgsstDocumentOption } from './requests';

/**
 * Merges into the interface of the navigation module, so the entries here add to those declared
 * elsewhere and do not replace them.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /** A notification knows only the set, and the document that it is about. */
    [R.DOCUMENTS]: {
      /**
       * Optional, so the screen has to check it: SgsstDocumentsScreen does so with useIsGiven
       * before it draws the documents.
       */
      pk?: Id;
      option?: SgsstDocumentOption;
      notification?: boolean;
      /**
       * Which document to open by itself; it is used only when notification is set.
       */
      url?: string;
    };
    [R.REPORTS_SGSST_DETAIL_MY_REQUEST]: { pk?: Id };
  }
}

export const sgsstRoutes: RouteTable = {
  [R.REPORTS_SGSST]: () => import('./screens/SgsstMenuScreen').then((file) => file.SgsstMenuScreen),
  [R.OUR_SGSST]: () =>
    import('./screens/SgsstOverviewScreen').then((file) => file.SgsstOverviewScreen),
  [R.DOCUMENTS]: namedBy(['pk'], () =>
    import('./screens/SgsstDocumentsScreen').then((file) => file.SgsstDocumentsScreen),
  ),
  [R.REPORTS_SGSST_MY_REQUEST]: () =>
    import('./screens/SgsstMyReportsScreen').then((file) => file.SgsstMyReportsScreen),
  [R.REPORTS_SGSST_DETAIL_MY_REQUEST]: namedBy(['pk'], () =>
    import('./screens/SgsstReportDetailScreen').then((file) => file.SgsstReportDetailScreen),
  ),
  [R.REPORTS_SGSST_DETAIL]: () =>
    import('./screens/SgsstReportFormScreen').then((file) => file.SgsstReportFormScreen),
};
