/*
 * Keeps the events of the chosen view, the event that a detail shows, and the guests of one event.
 * The list follows the shared board helpers, while the open event is a copy beside it, so changes
 * to an item must reach both. The state also counts creations with an unknown outcome, which the
 * saving of events reads before it sends a new one.
 */
import {
  type Board,
  emptyBoard,
  itemCreated,
  itemDeleted,
  itemUpdated,
  pageLoaded,
  placeChosen,
} from '@/core/publications/board';
import { bookmarked, type ChangeItem, seen } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { FailureAction, SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { changedIf, withItem } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { EventFilter, EventGuest, EventItem } from './requests';

/** The event that a detail shows; empty until it has come. */
export type OpenEvent = Partial<EventItem>;

interface EventsState extends Board<EventItem> {
  /** The view whose events these are. */
  filter: EventFilter;
  event: OpenEvent;
  /** How often a new event was sent of which the school has not said whether it has it. */
  begun: number;
}

export interface StateWithEvents {
  events: EventsState;
  events_guest: { data: EventGuest[] };
}

type PageOfView = SuccessAction<PageEnvelope<EventItem>, { filter: EventFilter }>;

interface Answered {
  id: Id;
  will_attend: boolean;
}

/**
 * The marks reducers below change an item through this function. It touches the list and the open
 * event together, since either may hold the item; `changedIf` leaves an open event with another id
 * alone.
 */
const changeItem: ChangeItem<EventsState> = (state, id, change) => ({
  ...state,
  data: withItem(state.data, id, change),
  event: changedIf(state.event, id, change),
});

export const events = buildReducer<EventsState>(
  { ...emptyBoard, filter: '', event: {}, begun: 0 },
  {
    // The filter is stored together with its page, so the list and the view it belongs to change
    // in one step. It is taken out of the action first, and the rest goes to the board helper.
    [ActionTypes.EVENTS_REQUEST_SUCCESS]: (state, { filter, ...answer }: PageOfView) => ({
      ...pageLoaded(state, answer),
      filter,
    }),
    [ActionTypes.EVENTS_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<EventItem>) => ({
      ...state,
      event: data.data,
    }),
    // Counted on sending, not on failure, so the attempt is already known if no answer ever
    // arrives.
    [ActionTypes.EVENTS_NEW_REQUEST]: (state) => ({ ...state, begun: state.begun + 1 }),
    // A refusal proves that the event was not created, so its attempt is taken back. Any other
    // failure leaves the count, because the event may exist. For example, a lost answer leaves 1,
    // a second try makes it 2, and its refusal brings it back to 1.
    [ActionTypes.EVENTS_NEW_REQUEST_FAILURE]: (state, { refused }: FailureAction) =>
      refused ? { ...state, begun: state.begun - 1 } : state,
    [ActionTypes.EVENTS_NEW_REQUEST_SUCCESS]: (state, action: SuccessAction<EventItem>) => ({
      ...itemCreated(state, action),
      begun: 0,
    }),
    // A change can also finish a new event that an earlier attempt had already created. `isNew`
    // marks that case, and the open question is settled just as after a successful creation.
    [ActionTypes.EVENTS_UPDATE_REQUEST_SUCCESS]: (
      state,
      action: SuccessAction<EventItem, { isNew: boolean }>,
    ) => ({ ...itemUpdated(state, action), begun: action.isNew ? 0 : state.begun }),
    [ActionTypes.EVENTS_DELETE_REQUEST_SUCCESS]: itemDeleted,
    // The answer is noted on the open event alone, and just if that is still the event it was
    // given for.
    [ActionTypes.EVENTS_WILL_ATTEND_REQUEST_SUCCESS]: (state, { id, will_attend }: Answered) => ({
      ...state,
      event: changedIf(state.event, id, { will_attend }),
    }),
    [ActionTypes.EVENTS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('event', changeItem),
    [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('event', changeItem),
    [ActionTypes.EVENTS_LOCATION]: placeChosen,
  },
);

const nobody: StateWithEvents['events_guest'] = { data: [] };

/** The guests of the event whose list was asked for last. */
export const events_guest = buildReducer(nobody, {
  // Emptied as soon as another list is asked for, so the guests of the former event are not shown
  // while the new ones load, nor after a failure.
  [ActionTypes.GUEST_REQUEST]: () => nobody,
  [ActionTypes.GUEST_REQUEST_SUCCESS]: (_, { data }: SuccessAction<EventGuest[]>) => ({
    data: data.data,
  }),
});
