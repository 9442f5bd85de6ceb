import type { PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Appointment } from './requests';

interface AppointmentsState extends PagedList<Appointment> {
  /** The day whose appointments are listed. */
  date: string | null;
  /** The one that the pages of an appointment show. */
  appointment: Appointment | null;
}

export interface StateWithAppointments {
  appointments: AppointmentsState;
}

export const appointments = buildReducer<AppointmentsState>(
  { ...emptyList, date: null, appointment: null },
  {
    [ActionTypes.APPOINTMENTS_GET_REQUEST_SUCCESS]: (
      state,
      { data, day }: SuccessAction<PageEnvelope<Appointment>, { day: string }>,
    ) =>
      // An agenda that lies below another one has a day of its own.
      day === state.date ? withPage(state, data.data) : state,
    [ActionTypes.APPOINTMENTS_DETAIL_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Appointment>,
    ) => ({ ...state, appointment: data.data }),
    [ActionTypes.APPOINTMENTS_SELECT]: (
      state,
      { appointment }: Pick<AppointmentsState, 'appointment'>,
    ) => ({ ...state, appointment }),
    // One day's appointments must not stand under the name of another.
    [ActionTypes.APPOINTMENTS_SET_DATE]: (state, { date }: Pick<AppointmentsState, 'date'>) =>
      date === state.date ? state : { ...state, ...emptyList, date },
  },
);
