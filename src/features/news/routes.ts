import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';

import type { PublicationForm } from './newsForm';
import type { NewsItem } from './requests';
import type { OpenNews } from './slice';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.NEWS_DETAIL]: ThreadParams & {
      new_id: Id;
      /** Loads the list again that opened the item. New lists need none: they hear of `changes`. */
      reload_index?: () => void;
    };
    [R.NEWS_ZOOM_DETAIL]: {
      title: ModuleDisplayName;
      /** The item of the detail below; the store can hold another one by now. */
      item: OpenNews;
    };
    /** Without an item a new one is written. */
    [R.NEWS_CREATE]: { newobject?: NewsItem };
    [R.NEWS_CREATE_PUBLISH]: { form: PublicationForm; update: boolean };
  }
}

export const newsRoutes: RouteTable = {
  [R.NEWS]: () => import('./screens/NewsListScreen').then((file) => file.NewsListScreen),
  [R.NEWS_CREATE]: namedBy(['newobject'], () =>
    import('./screens/NewsCreateScreen').then((file) => file.NewsCreateScreen),
  ),
  [R.NEWS_CREATE_PUBLISH]: () =>
    import('./screens/NewsPublishScreen').then((file) => file.NewsPublishScreen),
  [R.NEWS_DETAIL]: namedBy(['new_id'], () =>
    import('./screens/NewsDetailScreen').then((file) => file.NewsDetailScreen),
  ),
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
