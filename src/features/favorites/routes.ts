/*
 * Ties the favorites route to its screen, which is imported when the loader is called.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

export const favoritesRoutes: RouteTable = {
  [R.FAVORITES]: () => import('./screens/FavoritesScreen').then((file) => file.FavoritesScreen),
};
