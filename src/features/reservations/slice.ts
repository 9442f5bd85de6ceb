/*
 * Keeps what the reservation screens show: the top resources, the paged list of resources with its
 * category, and the user's bookings. One shared handler merges each page that arrives into its
 * list, while asking for another category empties the resources before the answer is there.
 * Clearing goes back to the initial state but raises `openings`, from which the list screen builds
 * its key.
 */
import { type InstanceBoard, instanceChosen } from '@/core/publications/board';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { MyReservation, ReservableResource } from './requests';

interface ReservationsState extends InstanceBoard {
  top_reservations: ReservableResource[];
  /** The resources of the chosen category, or those that a search has found. */
  reservations: PagedList<ReservableResource>;
  /** The category in which they were looked for; none for a search. */
  category?: Id;
  my_reservations: PagedList<MyReservation>;
}

export interface StateWithReservations {
  reservations: ReservationsState;
}

const initial: ReservationsState = {
  top_reservations: [],
  reservations: emptyList,
  my_reservations: emptyList,
  instance: null,
  openings: 0,
};

/**
 * Makes the handler for the list that is named. The `never` casts let one function serve two kinds
 * of items, as it only passes them on to `withPage`.
 */
const pageOfList =
  (list: 'reservations' | 'my_reservations') =>
  (state: ReservationsState, { data }: SuccessAction<PageEnvelope<never>>): ReservationsState => ({
    ...state,
    [list]: withPage(state[list] as PagedList<never>, data.data),
  });

export const reservations = buildReducer<ReservationsState>(initial, {
  [ActionTypes.RESERVATIONS_GET_TOP_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<PageEnvelope<ReservableResource>>,
  ) => ({ ...state, top_reservations: data.data.results }),
  // What belongs to another category must not stand under the name of this one.
  [ActionTypes.RESERVATIONS_GET_BY_CATEGORY_REQUEST]: (state, { category }: { category?: Id }) =>
    category === state.category ? state : { ...state, category, reservations: emptyList },
  [ActionTypes.RESERVATIONS_GET_BY_CATEGORY_REQUEST_SUCCESS]: pageOfList('reservations'),
  [ActionTypes.RESERVATIONS_GET_MY_RESERVATIONS_REQUEST_SUCCESS]: pageOfList('my_reservations'),
  [ActionTypes.SET_RESERVATION_INSTANCE]: instanceChosen(initial),
  // The counter must outlive the reset: 0 becomes 1, then 2. Put back to 0 each time, it would
  // leave the screen's key unchanged and the old state mounted.
  [ActionTypes.RESERVATIONS_CLEAR]: ({ openings }) => ({ ...initial, openings: openings + 1 }),
});
