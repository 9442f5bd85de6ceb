/*
 * Ties the location route to its screen, which is imported on demand.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

export const locationsRoutes: RouteTable = {
  [R.LOCATION]: () => import('./screens/LocationScreen').then((file) => file.LocationScreen),
};
