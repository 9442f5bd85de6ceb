/*
 * Ties each coffee shop route to its screen and declares the parameters that some of these screens
 * are opened with. The declarations are merged into ScreenParams of the navigation module, and the
 * table maps route names to functions that import a screen when they are called. A smaller table
 * takes three of these routes for use outside the board.
 */
import type { ReceiversForm } from '@/core/audience';
import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';

import type { CoffeeshopEntries } from './coffeeshopForm';
import type { Coffeeshop } from './requests';
import type { OpenCoffeeshop } from './slice';

declare module '@/core/navigation' {
  interface ScreenParams {
    /**
     * The list hands over reload_index so that the detail can have it load again on leaving. It is
     * optional because a detail can also be opened from a place without such a list.
     */
    [R.COFFEESHOPS_DETAIL]: ThreadParams & { id: Id; reload_index?: () => void };
    /**
     * Here title holds the module's set of names, not one text; the screen reads name_plural from
     * it.
     */
    [R.COFFEESHOPS_ZOOM_DETAIL]: {
      title: ModuleDisplayName;
      /** The menu of the detail below; the store can hold another one by now. */
      menu: OpenCoffeeshop;
    };
    /**
     * The whole draft travels as a parameter: the entries of the create screen and the receivers
     * chosen there.
     */
    [R.COFFEESHOPS_CREATE_PUBLISH]: { form: CoffeeshopEntries & ReceiversForm };
    /**
     * The edit form is filled from this menu, without a request of its own.
     */
    [R.COFFEESHOPS_EDIT]: { id: Id; menu: Coffeeshop };
  }
}

/**
 * Since import() gives a whole module, each entry picks the component out of it by its exported
 * name; renaming a screen means changing it here too.
 */
export const coffeeshopsRoutes: RouteTable = {
  [R.COFFEESHOPS]: () =>
    import('./screens/CoffeeshopsListScreen').then((file) => file.CoffeeshopsListScreen),
  [R.COFFEESHOPS_CREATE]: () =>
    import('./screens/CoffeeshopCreateScreen').then((file) => file.CoffeeshopCreateScreen),
  [R.COFFEESHOPS_CREATE_PUBLISH]: () =>
    import('./screens/CoffeeshopPublishScreen').then((file) => file.CoffeeshopPublishScreen),
  [R.COFFEESHOPS_DETAIL]: namedBy(['id'], () =>
    import('./screens/CoffeeshopDetailScreen').then((file) => file.CoffeeshopDetailScreen),
  ),
  [R.COFFEESHOPS_ZOOM_DETAIL]: () =>
    import('./screens/CoffeeshopZoomDetailScreen').then((file) => file.CoffeeshopZoomDetailScreen),
  [R.COFFEESHOPS_SETTINGS]: () =>
    import('./screens/CoffeeshopSettingsScreen').then((file) => file.CoffeeshopSettingsScreen),
  [R.COFFEESHOPS_LOCATION]: () =>
    import('./screens/CoffeeshopLocationScreen').then((file) => file.CoffeeshopLocationScreen),
  [R.COFFEESHOPS_EDIT]: namedBy(['id'], () =>
    import('./screens/CoffeeshopEditScreen').then((file) => file.CoffeeshopEditScreen),
  ),
};

/** Home and favorites show single items too; what opens over one must lead back to it. */
export const coffeeshopDetailRoutes = someOf(
  coffeeshopsRoutes,
  R.COFFEESHOPS_DETAIL,
  R.COFFEESHOPS_ZOOM_DETAIL,
  R.COFFEESHOPS_EDIT,
);
