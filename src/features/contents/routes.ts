/*
 * Maps the library's routes to loaders that import a screen's module only when called, and pick
 * the named component out of it.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

/**
 * Shared by two routes, which therefore open the same upload screen.
 */
const upload = () =>
  import('./screens/ContentUploadScreen').then((file) => file.ContentUploadScreen);

export const contentsRoutes: RouteTable = {
  [R.CONTENTS]: () =>
    import('./screens/ContentsListScreen').then((file) => file.ContentsListScreen),
  [R.CONTENTS_MENU_CREATE]: () =>
    import('./screens/ContentsNewMenuScreen').then((file) => file.ContentsNewMenuScreen),
  [R.CONTENTS_CREATE]: upload,
  [R.CONTENTS_CREATE_NEW]: upload,
  [R.CONTENTS_DETAIL]: () =>
    import('./screens/ContentDetailScreen').then((file) => file.ContentDetailScreen),
};
