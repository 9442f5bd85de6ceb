/*
 * Keeps two small states: the group picked for the roll, which the roll page reads through
 * StateWithAttendances, and the server's last answer to a notice of absences.
 */
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';

interface AttendancesState {
  /** The group whose roll is called. */
  group_selected: Id | null;
}

export interface StateWithAttendances {
  attendances: AttendancesState;
}

export const attendances = buildReducer<AttendancesState>(
  { group_selected: null },
  {
    [ActionTypes.ATTENDANCES_SELECTED_GROUP]: (_, { group_id }: { group_id: Id }) => ({
      group_selected: group_id,
    }),
  },
);

/** What the server answered to the last notice of absences. */
export const students_absences = buildReducer<{ data: unknown }>(
  { data: [] },
  {
    // A new notice wipes the former answer at its start. If it then fails, the data stays empty,
    // as no handler here brings the old answer back.
    [ActionTypes.ABSENCES_ATTENDANCES_REQUEST]: () => ({ data: [] }),
    [ActionTypes.ABSENCES_ATTENDANCES_REQUEST_SUCCESS]: (_, { data }: SuccessAction<unknown>) => ({
      data: data.data,
    }),
  },
);
