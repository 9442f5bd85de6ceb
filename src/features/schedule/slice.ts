/*
 * Keeps the school's events in the store under the key that ScheduleScreen selects. A successful
 * request replaces the whole list without merging, so events that the server no longer sends
 * disappear.
 */
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';

import type { ScheduleItem } from './requests';

export interface StateWithSchedule {
  events_school_google_calendar: { data: ScheduleItem[] };
}

export const events_school_google_calendar = buildReducer<
  StateWithSchedule['events_school_google_calendar']
>(
  { data: [] },
  {
    // The outer data is the answer, the inner one its list of events.
    [ActionTypes.SCHEDULE_REQUEST_SUCCESS]: (_, { data }: SuccessAction<ScheduleItem[]>) => ({
      data: data.data,
    }),
  },
);
