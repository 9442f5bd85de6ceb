/*
 * Ties the complaint routes to their screens and gives two of them the types of their parameters.
 * Each entry loads its screen's module when it is called and picks the named export out of it.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Merges into the navigation module's own `ScreenParams`, so these routes are typed wherever it is
 * used.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /** Without a complaint all of them are shown afterwards. */
    [R.COMPLAINTS_VALIDATE]: { complaint_id?: Id };
    /** Shows the complaint that was selected in the store before. */
    [R.COMPLAINTS_DETAIL]: { complaint_id?: Id };
  }
}

export const complaintsRoutes: RouteTable = {
  [R.COMPLAINTS]: () => import('./screens/ComplaintsScreen').then((file) => file.ComplaintsScreen),
  [R.COMPLAINTS_VALIDATE]: () =>
    import('./screens/ComplaintsValidateScreen').then((file) => file.ComplaintsValidateScreen),
  [R.COMPLAINTS_LIST]: () =>
    import('./screens/ComplaintsListScreen').then((file) => file.ComplaintsListScreen),
  [R.COMPLAINTS_DETAIL]: () =>
    import('./screens/ComplaintDetailScreen').then((file) => file.ComplaintDetailScreen),
  [R.COMPLAINTS_CREATE]: () =>
    import('./screens/ComplaintCreateScreen').then((file) => file.ComplaintCreateScreen),
};
