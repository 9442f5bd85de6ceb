/*
 * Maps the route names of the votes to their screens and declares the parameters these take. The
 * screens are imported inside functions, so loading the table does not load them.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { Vote } from './requests';

/**
 * Merges into the navigation module's own interface, which ties the types of the parameters to the
 * route names.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /** A notification only knows the id. */
    [R.VOTES_REGISTER_VOTE]: { vote?: Vote; vote_id?: Id };
    [R.VOTES_RESULTS]: { vote: Vote };
  }
}

export const votesRoutes: RouteTable = {
  [R.VOTES]: () => import('./screens/VotesListScreen').then((file) => file.VotesListScreen),
  [R.VOTES_REGISTER_VOTE]: namedBy(['vote', 'vote_id'], () =>
    import('./screens/VoteRegisterScreen').then((file) => file.VoteRegisterScreen),
  ),
  [R.VOTES_RESULTS]: () =>
    import('./screens/VoteResultsScreen').then((file) => file.VoteResultsScreen),
};
