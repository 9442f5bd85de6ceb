/*
 * Ties the link routes to screens that are imported on demand and types their parameters.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

import type { LinkRecord } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    /**
     * The address must be complete already, since the detail screen passes it on unchanged;
     * `LinkRow` adds a missing scheme before it navigates here.
     */
    [R.LINKS_DETAIL]: { url_link: string; name?: string };
    /** Without a link a new one is written. */
    [R.LINKS_CREATE]: { link?: LinkRecord };
  }
}

export const linksRoutes: RouteTable = {
  [R.LINKS]: () => import('./screens/LinksScreen').then((file) => file.LinksScreen),
  [R.LINKS_DETAIL]: () =>
    import('./screens/LinkDetailScreen').then((file) => file.LinkDetailScreen),
  [R.LINKS_CREATE]: namedBy(['link'], () =>
    import('./screens/LinkFormScreen').then((file) => file.LinkFormScreen),
  ),
};
