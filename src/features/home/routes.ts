import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

export const homeRoutes: RouteTable = {
  [RouteNames.HOME]: () => import('./screens/HomeScreen').then((file) => file.HomeScreen),
  [RouteNames.SUB_MENU]: () => import('./screens/SubMenuScreen').then((file) => file.SubMenuScreen),
};
