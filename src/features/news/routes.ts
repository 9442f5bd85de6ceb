import { type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

export const newsRoutes: RouteTable = {
  [R.NEWS]: () => import('./screens/NewsListScreen').then((file) => file.NewsListScreen),
  [R.NEWS_CREATE]: () => import('./screens/NewsCreateScreen').then((file) => file.NewsCreateScreen),
  [R.NEWS_CREATE_PUBLISH]: () =>
    import('./screens/NewsPublishScreen').then((file) => file.NewsPublishScreen),
  [R.NEWS_DETAIL]: () => import('./screens/NewsDetailScreen').then((file) => file.NewsDetailScreen),
  [R.NEWS_ZOOM_DETAIL]: () =>
    import('./screens/NewsZoomDetailScreen').then((file) => file.NewsZoomDetailScreen),
  [R.NEWS_SETTINGS]: () =>
    import('./screens/NewsSettingsScreen').then((file) => file.NewsSettingsScreen),
  [R.NEWS_LOCATION]: () =>
    import('./screens/NewsLocationScreen').then((file) => file.NewsLocationScreen),
};

/** Home and favorites show single items too; what opens over one must lead back to it. */
export const newsDetailRoutes = someOf(
  newsRoutes,
  R.NEWS_DETAIL,
  R.NEWS_ZOOM_DETAIL,
  R.NEWS_CREATE,
  R.NEWS_CREATE_PUBLISH,
);
