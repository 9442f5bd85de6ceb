/*
 * Maps the poll routes to loaders that import a screen's module only when they are called, and
 * types the poll_id that the two detail routes take.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Merged into the interface of the navigation module, which lets useParams type poll_id.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.POLLS_DETAIL]: { poll_id: Id };
    [R.POLLS_ZOOM_DETAIL]: { poll_id: Id };
  }
}

export const pollsRoutes: RouteTable = {
  [R.POLLS]: () => import('./screens/PollsListScreen').then((file) => file.PollsListScreen),
  [R.POLLS_DETAIL]: namedBy(['poll_id'], () =>
    import('./screens/PollAnswerScreen').then((file) => file.PollAnswerScreen),
  ),
  [R.POLLS_ZOOM_DETAIL]: () =>
    import('./screens/PollZoomAnswerScreen').then((file) => file.PollZoomAnswerScreen),
  [R.POLLS_CREATE]: () =>
    import('./screens/PollCreateScreen').then((file) => file.PollCreateScreen),
};
