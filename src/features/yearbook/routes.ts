/*
 * Ties the yearbook routes to screens that are imported when first needed, and declares which
 * parameters some of them take.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { YearbookForm } from './requests';

/**
 * Merges these entries into the ScreenParams of the navigation module, so the types of a route's
 * parameters stand beside the route. The declaration exists for the compiler alone and checks
 * nothing at run time.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.YEARBOOK_DETAIL]: { id: Id };
    [R.YEARBOOK_CREATE_PUBLISH]: { form: YearbookForm };
    [R.YEARBOOK_ADD_MEDIA]: { album_id: Id };
    /**
     * Only the uri is required, so any media object that has one can be passed.
     */
    [R.YEARBOOK_ADD_MEDIA_TAG]: { media: { uri: string } };
  }
}

/**
 * The names given to namedBy have to match the parameters declared above: id, album_id and media.
 * The publishing route takes a whole form and is not wrapped.
 */
export const yearbookRoutes: RouteTable = {
  [R.YEARBOOK]: () =>
    import('./screens/YearBookListScreen').then((file) => file.YearBookListScreen),
  [R.YEARBOOK_DETAIL]: namedBy(['id'], () =>
    import('./screens/YearBookAlbumScreen').then((file) => file.YearBookAlbumScreen),
  ),
  [R.YEARBOOK_CREATE]: () =>
    import('./screens/YearBookCreateScreen').then((file) => file.YearBookCreateScreen),
  [R.YEARBOOK_CREATE_PUBLISH]: () =>
    import('./screens/YearBookPublishScreen').then((file) => file.YearBookPublishScreen),
  [R.YEARBOOK_ADD_MEDIA]: namedBy(['album_id'], () =>
    import('./screens/YearBookAddMediaScreen').then((file) => file.YearBookAddMediaScreen),
  ),
  [R.YEARBOOK_ADD_MEDIA_TAG]: namedBy(['media'], () =>
    import('./screens/YearBookTagScreen').then((file) => file.YearBookTagScreen),
  ),
};
