/*
 * Maps the awards routes to screens that are imported on demand, and declares which parameters
 * they take. The detail page needs the id of one award. The four pages for granting share one
 * shape, so the same badges can be handed on from one page to the next until the grant is sent.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/** The awards that are being given. */
interface Granted {
  badges: Id[];
}

/**
 * Merges into the navigation module's own interface, which lets the compiler check the parameters
 * of these routes. The list and the creation page have no entry, as none are declared for them
 * here.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.AWARDS_DETAIL]: { id: Id };
    [R.SELECT_ASSIGN_AWARDS]: Granted;
    [R.AWARDS_ASSIGN_GROUP]: Granted;
    [R.AWARDS_ASSIGN_STUDENT]: Granted;
    [R.ASSIGN_OTHERS_GROUPS_AWARDS]: Granted;
  }
}

export const awardsRoutes: RouteTable = {
  [R.AWARDS]: () => import('./screens/AwardsListScreen').then((file) => file.AwardsListScreen),
  [R.AWARDS_DETAIL]: namedBy(['id'], () =>
    import('./screens/AwardsDetailScreen').then((file) => file.AwardsDetailScreen),
  ),
  [R.AWARDS_CREATE]: () =>
    import('./screens/AwardCreateScreen').then((file) => file.AwardCreateScreen),
  [R.AWARDS_ASSIGN_GROUP]: () =>
    import('./screens/AwardAssignGroupsScreen').then((file) => file.AwardAssignGroupsScreen),
  [R.AWARDS_ASSIGN_STUDENT]: () =>
    import('./screens/AwardAssignStudentsScreen').then((file) => file.AwardAssignStudentsScreen),
  [R.SELECT_ASSIGN_AWARDS]: () =>
    import('./screens/AwardAssignTargetScreen').then((file) => file.AwardAssignTargetScreen),
  [R.ASSIGN_OTHERS_GROUPS_AWARDS]: () =>
    import('./screens/AwardAssignOthersScreen').then((file) => file.AwardAssignOthersScreen),
};
