import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/routeNames';

/** The home and the favorites show single items too. */
export const newsDetailRoute: RouteTable = {
  [R.NEWS_DETAIL]: () => import('./screens/NewsDetailScreen').then((file) => file.NewsDetailScreen),
};

export const newsRoutes: RouteTable = {
  [R.NEWS]: () => import('./screens/NewsListScreen').then((file) => file.NewsListScreen),
  [R.NEWS_CREATE]: () => import('./screens/NewsCreateScreen').then((file) => file.NewsCreateScreen),
  [R.NEWS_CREATE_PUBLISH]: () =>
    import('./screens/NewsPublishScreen').then((file) => file.NewsPublishScreen),
  ...newsDetailRoute,
  [R.NEWS_ZOOM_DETAIL]: () =>
    import('./screens/NewsZoomDetailScreen').then((file) => file.NewsZoomDetailScreen),
  [R.NEWS_SETTINGS]: () =>
    import('./screens/NewsSettingsScreen').then((file) => file.NewsSettingsScreen),
  [R.NEWS_LOCATION]: () =>
    import('./screens/NewsLocationScreen').then((file) => file.NewsLocationScreen),
};
