/*
 * Ties the route names of the HR requests to their screens. Each entry is a function with a
 * dynamic import, so a screen's module is asked for when its entry is called, not when this table
 * is read.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { HrRequest } from './types';

/**
 * Declaration merging adds these entries to the shared `ScreenParams`, so the parameters are typed
 * by route name without the core knowing this feature.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /** `refresh` is told that a request was sent. */
    [R.PERMISSIONS_DETAIL]: { pk: Id; refresh?: () => void };
    [R.PERMISSIONS_APPROVED]: { id: Id };
    /** `request` is what a list knows of it. */
    [R.PERMISSIONS_MY_REQUEST]: { request_and_novelty_id?: Id; request?: HrRequest };
  }
}

export const permissionsRoutes: RouteTable = {
  // Has no entry in `ScreenParams` above, unlike the three routes below it.
  [R.PERMISSIONS]: () =>
    import('./screens/RequestsAndNoveltiesScreen').then((file) => file.RequestsAndNoveltiesScreen),
  [R.PERMISSIONS_DETAIL]: () =>
    import('./screens/PermissionRequestFormScreen').then(
      (file) => file.PermissionRequestFormScreen,
    ),
  [R.PERMISSIONS_APPROVED]: namedBy(['id'], () =>
    import('./screens/RequestApprovalScreen').then((file) => file.RequestApprovalScreen),
  ),
  [R.PERMISSIONS_MY_REQUEST]: namedBy(['request_and_novelty_id'], () =>
    import('./screens/MyRequestDetailScreen').then((file) => file.MyRequestDetailScreen),
  ),
};
