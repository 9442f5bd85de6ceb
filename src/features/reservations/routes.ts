/*
 * Ties the reservation screens to their route names and declares the parameters of the two that
 * take some. The screens sit behind dynamic imports, so their code loads when a loader is called.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { MyReservation, ReservableResource } from './requests';

/**
 * Merges into the navigation module's own interface and affects types alone.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.RESERVATIONS_DETAIL]: {
      reservation: ReservableResource;
      /** Has the list below show the user's own reservations. */
      selectMyReservations: () => void;
    };
    [R.RESERVATIONS_DETAIL_MY_RESERVATION]: {
      reserved_id: Id;
      /** What the list knows of it already. */
      reservation?: MyReservation;
    };
  }
}

/**
 * The names given to namedBy repeat parameter keys declared above; rename them together.
 */
export const reservationsRoutes: RouteTable = {
  [R.RESERVATIONS]: () =>
    import('./screens/ReservationsListScreen').then((file) => file.ReservationsListScreen),
  [R.RESERVATIONS_DETAIL]: namedBy(['reservation'], () =>
    import('./screens/ReservationDetailScreen').then((file) => file.ReservationDetailScreen),
  ),
  [R.RESERVATIONS_DETAIL_MY_RESERVATION]: namedBy(['reserved_id'], () =>
    import('./screens/MyReservationScreen').then((file) => file.MyReservationScreen),
  ),
};
