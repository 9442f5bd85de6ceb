import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import type { PublicationForm } from './offerForm';
import type { WorkOffer } from './requests';
import type { OpenWorkOffer } from './slice';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.WORKOFFERS_DETAIL]: ThreadParams & { id: Id };
    /** The offer of the detail below; the store can hold another one by now. */
    [R.WORKOFFERS_ZOOM_DETAIL]: { offer: OpenWorkOffer };
    /** Without an offer a new one is written. */
    [R.WORKOFFERS_CREATE]: { newobject?: WorkOffer };
    [R.WORKOFFERS_CREATE_PUBLISH]: { form: PublicationForm };
    /** Some servers do not tell a new offer's id. */
    [R.WORKOFFERS_CREATE_IMAGEN]: { id?: Id };
  }
}

export const workOffersRoutes: RouteTable = {
  [R.WORKOFFERS]: () =>
    import('./screens/WorkOffersListScreen').then((file) => file.WorkOffersListScreen),
  [R.WORKOFFERS_CREATE]: namedBy(['newobject'], () =>
    import('./screens/WorkOfferCreateScreen').then((file) => file.WorkOfferCreateScreen),
  ),
  [R.WORKOFFERS_CREATE_IMAGEN]: () =>
    import('./screens/WorkOfferImagesScreen').then((file) => file.WorkOfferImagesScreen),
  [R.WORKOFFERS_CREATE_PUBLISH]: () =>
    import('./screens/WorkOfferPublishScreen').then((file) => file.WorkOfferPublishScreen),
  [R.WORKOFFERS_DETAIL]: namedBy(['id'], () =>
    import('./screens/WorkOfferDetailScreen').then((file) => file.WorkOfferDetailScreen),
  ),
  [R.WORKOFFERS_ZOOM_DETAIL]: () =>
    import('./screens/WorkOfferZoomDetailScreen').then((file) => file.WorkOfferZoomDetailScreen),
  [R.WORKOFFERS_SETTINGS]: () =>
    import('./screens/WorkOfferSettingsScreen').then((file) => file.WorkOfferSettingsScreen),
  [R.WORKOFFERS_LOCATION]: () =>
    import('./screens/WorkOfferLocationScreen').then((file) => file.WorkOfferLocationScreen),
};

/** The home shows single items too; what opens over one must lead back to it. */
export const workOfferDetailRoutes = someOf(
  workOffersRoutes,
  R.WORKOFFERS_DETAIL,
  R.WORKOFFERS_ZOOM_DETAIL,
  R.WORKOFFERS_CREATE,
  R.WORKOFFERS_CREATE_PUBLISH,
);
