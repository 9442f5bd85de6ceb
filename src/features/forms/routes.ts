/*
 * Registers the list of forms and the page of a single form, each imported on demand.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Merges into the navigation's own interface, which gives useParams its type for this route. The
 * pk is optional, so the screen has to check it.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.POLLS_FORMS_DETAIL]: { pk?: Id };
  }
}

export const formsRoutes: RouteTable = {
  [R.POLLS_FORMS]: () => import('./screens/FormsListScreen').then((file) => file.FormsListScreen),
  [R.POLLS_FORMS_DETAIL]: namedBy(['pk'], () =>
    import('./screens/FormWebScreen').then((file) => file.FormWebScreen),
  ),
};
