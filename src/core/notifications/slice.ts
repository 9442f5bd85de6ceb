import type { ModuleInstance } from '../session/types';
import { ActionTypes } from '../store/actionTypes';
import { sameId } from '../store/lists';
import { buildReducer } from '../store/reducer';

/** How many items of a module, or of one instance of it, the user has not seen yet. */
export interface BadgeCounter {
  model: string;
  instance?: ModuleInstance;
  dcount: number;
}

export interface CountAnswer {
  status: 'success';
  data: BadgeCounter[];
}

interface CountersState {
  data: BadgeCounter[];
  /** When the request was sent whose answer is still missing. */
  last_notification_count: string | null;
}

const sameCounter = (a: BadgeCounter, b: BadgeCounter) =>
  a.model === b.model &&
  (sameId(a.instance, b.instance) || (a.instance == null && b.instance == null));

/** The answer to a full count replaces the list; a single counter replaces only its own. */
function merged(held: BadgeCounter[], counted: BadgeCounter[]) {
  const [only] = counted;
  if (counted.length > 1) return counted;
  return only ? held.map((counter) => (sameCounter(counter, only) ? only : counter)) : held;
}

export const notifications_count = buildReducer<CountersState>(
  { data: [], last_notification_count: null },
  {
    [ActionTypes.NOTIFICATIONS_SET_LAST_NOTIOFICATION_COUNT]: (
      state,
      { data }: { data: string },
    ) => ({
      ...state,
      last_notification_count: data,
    }),
    [ActionTypes.NOTIFICATIONS_COUNT_REQUEST_SUCCESS]: (
      state,
      { data }: { data: CountAnswer },
    ) => ({
      data: merged(state.data, data.data),
      last_notification_count: null,
    }),
  },
);
