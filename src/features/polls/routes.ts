import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

/** The details show the poll that the store holds as the selected one. */
export const pollsRoutes: RouteTable = {
  [R.POLLS]: () => import('./screens/PollsListScreen').then((file) => file.PollsListScreen),
  [R.POLLS_DETAIL]: () =>
    import('./screens/PollAnswerScreen').then((file) => file.PollAnswerScreen),
  [R.POLLS_ZOOM_DETAIL]: () =>
    import('./screens/PollZoomAnswerScreen').then((file) => file.PollZoomAnswerScreen),
  [R.POLLS_CREATE]: () =>
    import('./screens/PollCreateScreen').then((file) => file.PollCreateScreen),
};
