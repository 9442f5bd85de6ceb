/*
 * Ties the names of the status screens to their components, each imported when its loader is
 * called, so a screen's code is not loaded with this table.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Adds to the shared interface by declaration merging, which gives the detail screen's `pk` its
 * type.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.HOME_DETAIL]: { pk: Id };
  }
}

export const statusesRoutes: RouteTable = {
  [R.HOME_STATE]: () =>
    import('./screens/StatusBoardScreen').then((file) => file.StatusBoardScreen),
  [R.HOME_DETAIL]: namedBy(['pk'], () =>
    import('./screens/StatusDetailScreen').then((file) => file.StatusDetailScreen),
  ),
  [R.HOME_MY_STATE]: () =>
    import('./screens/MyStatusesScreen').then((file) => file.MyStatusesScreen),
  [R.HOME_EDIT]: () => import('./screens/StatusEditScreen').then((file) => file.StatusEditScreen),
};
