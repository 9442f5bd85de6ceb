import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { MenuItem } from '@/core/school/types';
import type { ModuleInstance } from '@/core/session/types';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** `is_edit`: not the choice that a first sign-in asks for. */
    [RouteNames.HOME_ASSOCIATE_GROUPS]: { is_edit?: boolean };
    [RouteNames.SUB_MENU]: {
      submenu?: MenuItem[];
      /** The route and the title of the menu item that holds the sub-menu. */
      name?: string;
      title?: string;
      instance?: ModuleInstance;
    };
  }
}

export const homeRoutes: RouteTable = {
  [RouteNames.HOME]: () => import('./screens/HomeScreen').then((file) => file.HomeScreen),
  [RouteNames.HOME_ASSOCIATE_GROUPS]: () =>
    import('./screens/AssociateGroupsScreen').then((file) => file.AssociateGroupsScreen),
  [RouteNames.SUB_MENU]: () => import('./screens/SubMenuScreen').then((file) => file.SubMenuScreen),
};
