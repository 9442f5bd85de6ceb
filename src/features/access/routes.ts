import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';

/** The screens on the way to the dashboard; the first one decides where the user goes. */
export const accessRoutes: RouteTable = {
  [RouteNames.INITIAL]: () => require('./screens/InitialScreen').InitialScreen,
  [RouteNames.LOGIN]: () => require('./screens/LoginScreen').LoginScreen,
};

export const whiteScreenRoutes: RouteTable = {
  [RouteNames.WHITE_SCREEN]: () => require('./screens/WhiteScreen').WhiteScreen,
};
