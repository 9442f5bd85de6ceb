import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/routeNames';

/** The home and the favorites show single menus too. */
export const coffeeshopDetailRoute: RouteTable = {
  [R.COFFEESHOPS_DETAIL]: () =>
    import('./screens/CoffeeshopDetailScreen').then((file) => file.CoffeeshopDetailScreen),
};

export const coffeeshopsRoutes: RouteTable = {
  [R.COFFEESHOPS]: () =>
    import('./screens/CoffeeshopsListScreen').then((file) => file.CoffeeshopsListScreen),
  [R.COFFEESHOPS_CREATE]: () =>
    import('./screens/CoffeeshopCreateScreen').then((file) => file.CoffeeshopCreateScreen),
  [R.COFFEESHOPS_CREATE_PUBLISH]: () =>
    import('./screens/CoffeeshopPublishScreen').then((file) => file.CoffeeshopPublishScreen),
  ...coffeeshopDetailRoute,
  [R.COFFEESHOPS_ZOOM_DETAIL]: () =>
    import('./screens/CoffeeshopZoomDetailScreen').then((file) => file.CoffeeshopZoomDetailScreen),
  [R.COFFEESHOPS_SETTINGS]: () =>
    import('./screens/CoffeeshopSettingsScreen').then((file) => file.CoffeeshopSettingsScreen),
  [R.COFFEESHOPS_LOCATION]: () =>
    import('./screens/CoffeeshopLocationScreen').then((file) => file.CoffeeshopLocationScreen),
  [R.COFFEESHOPS_EDIT]: () =>
    import('./screens/CoffeeshopEditScreen').then((file) => file.CoffeeshopEditScreen),
};
