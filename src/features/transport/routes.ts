/*
 * Ties the route names of the transport feature to the screens that show them, in one table for
 * the families and one for the staff. Each entry is a function around a dynamic import, so the
 * module of a screen is asked for when its entry is called and not when the tables are read. The
 * params that the screens read with useParams are declared here as well, which lets the compiler
 * check them against the calls of navigateTo.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import type { Child } from '@/core/session/types';

import type { TransportRoute } from './types';

/**
 * Merges into the ScreenParams of the navigation module. The key here and the key in the table
 * have to be the same route name, or a screen would read params that nobody declared.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.TRANSPORT_CHILDRENS_ROUTES]: { user: Child };
    [R.TRANSPORT_CHILDRENS_ADDRESS]: { user: Child };
    [R.TRANSPORT_CHILDRENS_ADDRESS_CREATE]: { user: Child };
    /** A notification knows only the route's id and name. */
    [R.TRANSPORT_ADMIN_STUDENTS]: { route: { id: Id; name?: string } };
    /**
     * Needs the whole route and not just id and name, because checkListBody builds the body from
     * it.
     */
    [R.TRANSPORT_CHECK_LIST]: { route: TransportRoute };
  }
}

/** For the families. */
export const transportRoutes: RouteTable = {
  [R.TRANSPORT]: () => import('./screens/TransportScreen').then((file) => file.TransportScreen),
  [R.TRANSPORT_CHILDRENS_ROUTES]: () =>
    import('./screens/TransportChildRoutesScreen').then((file) => file.TransportChildRoutesScreen),
  [R.TRANSPORT_CHILDRENS_ADDRESS]: () =>
    import('./screens/TransportChildAddressesScreen').then(
      (file) => file.TransportChildAddressesScreen,
    ),
  [R.TRANSPORT_CHILDRENS_ADDRESS_CREATE]: namedBy(['user'], () =>
    import('./screens/TransportAddressCreateScreen').then(
      (file) => file.TransportAddressCreateScreen,
    ),
  ),
  // Takes no params: the notes and notices boards open their forms with the route name alone.
  [R.TRANSPORT_NOTICES_CREATE]: () =>
    import('./screens/TransportNoticeCreateScreen').then(
      (file) => file.TransportNoticeCreateScreen,
    ),
  [R.TRANSPORT_NOTES_CREATE]: () =>
    import('./screens/TransportNoteCreateScreen').then((file) => file.TransportNoteCreateScreen),
};

/** For the staff of the buses. */
export const transportAdminRoutes: RouteTable = {
  [R.TRANSPORT_ADMIN]: () =>
    import('./screens/TransportAdminRoutesScreen').then((file) => file.TransportAdminRoutesScreen),
  [R.TRANSPORT_ADMIN_STUDENTS]: namedBy(['route'], () =>
    import('./screens/TransportAdminStudentsScreen').then(
      (file) => file.TransportAdminStudentsScreen,
    ),
  ),
  [R.TRANSPORT_CHECK_LIST]: namedBy(['route'], () =>
    import('./screens/TransportCheckListScreen').then((file) => file.TransportCheckListScreen),
  ),
};
