import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';

export const homeRoutes: RouteTable = {
  [RouteNames.HOME]: () => require('./screens/HomeScreen').HomeScreen,
};
