/*
 * Ties the route names of the offers to their screens. Each entry is a function that imports its
 * screen when called, so a screen's code is not loaded together with this table. The import gives
 * the whole module, from which the named component is then taken.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/routeNames';

/** The home shows single offers too. */
export const workOfferDetailRoute: RouteTable = {
  [R.WORKOFFERS_DETAIL]: () =>
    import('./screens/WorkOfferDetailScreen').then((file) => file.WorkOfferDetailScreen),
};

/**
 * Takes in the detail route by spreading the table above, so that its screen is named in one
 * place. A new screen of the offers belongs here, and in the smaller table only if it must also
 * open without the others.
 */
export const workOffersRoutes: RouteTable = {
  [R.WORKOFFERS]: () =>
    import('./screens/WorkOffersListScreen').then((file) => file.WorkOffersListScreen),
  [R.WORKOFFERS_CREATE]: () =>
    import('./screens/WorkOfferCreateScreen').then((file) => file.WorkOfferCreateScreen),
  [R.WORKOFFERS_CREATE_IMAGEN]: () =>
    import('./screens/WorkOfferImagesScreen').then((file) => file.WorkOfferImagesScreen),
  [R.WORKOFFERS_CREATE_PUBLISH]: () =>
    import('./screens/WorkOfferPublishScreen').then((file) => file.WorkOfferPublishScreen),
  ...workOfferDetailRoute,
  [R.WORKOFFERS_ZOOM_DETAIL]: () =>
    import('./screens/WorkOfferZoomDetailScreen').then((file) => file.WorkOfferZoomDetailScreen),
  [R.WORKOFFERS_SETTINGS]: () =>
    import('./screens/WorkOfferSettingsScreen').then((file) => file.WorkOfferSettingsScreen),
  [R.WORKOFFERS_LOCATION]: () =>
    import('./screens/WorkOfferLocationScreen').then((file) => file.WorkOfferLocationScreen),
};
