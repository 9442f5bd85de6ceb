import { today } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import {
  dataOf,
  idOf,
  itemOf,
  listOf,
  pageOf,
  recordOf,
  recordWith,
  textOf,
} from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { findInPages } from '@/core/server/findInPages';
import type { Id } from '@/core/server/http';
import type { ChosenPlace } from '@/core/server/places';
import { lookUp, type Outcome, request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';
import { sameText } from '@/core/text';

import { type Slot, slotParts } from './slots';

const { APPOINTMENTS } = APIRoutes;
const AGENDA = RouteNames.DIRECTORY_APPOINTMENT_LIST;

/** A participant's answer: 3 is a confirmation, which the school shows in words of its own. */
interface AttendeeStatus {
  status: number;
  get_status_display?: string;
}

export interface AppointmentAttendee {
  id: Id;
  user: Id;
  /** Asked for the appointment, was asked for it, or was added later. */
  host?: boolean;
  invited?: boolean;
  other?: boolean;
  last_status?: AttendeeStatus | null;
  user_object?: {
    first_name?: string;
    last_name?: string;
    username?: string;
    profile?: { avatar?: string | null; bio?: string };
  };
}

interface AppointmentDate extends Slot {
  id: Id;
  programed?: boolean;
}

export interface Appointment extends Slot {
  id: Id;
  subject?: string;
  place?: string;
  place_detail?: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
  /** The user who asked for it. */
  host?: Id;
  attendees: AppointmentAttendee[];
  /** The programmed slot first, then the alternatives. */
  appointment_dates: AppointmentDate[];
}

const appointmentOf = recordWith<Appointment>({
  id: idOf,
  attendees: listOf<AppointmentAttendee>,
  appointment_dates: listOf<AppointmentDate>,
});

const dayPage = (page: number, day: string) => `${APPOINTMENTS}list/?page=${page}&date=${day}`;

/** One page of a day's appointments. */
export const getAppointments = request(
  'APPOINTMENTS_GET',
  (page: number = 1, day: string = today(), signal?: AbortSignal) => ({
    get: dayPage(page, day),
    take: pageOf<Appointment>,
    latest: true,
    context: { day },
    signal,
  }),
);

export const getAppointmentDetail = request('APPOINTMENTS_DETAIL', (id: Id) => ({
  get: `${APPOINTMENTS}detail/${id}/`,
  take: appointmentOf,
  latest: true,
}));

/** Makes it the one that the appointment's pages show. */
export const selectAppointment = (appointment: Appointment) => ({
  type: ActionTypes.APPOINTMENTS_SELECT,
  appointment,
});

export const appointmentsSetDate = (date: string) => ({
  type: ActionTypes.APPOINTMENTS_SET_DATE,
  date,
});

const textsOf = (answer: unknown) =>
  Array.isArray(answer) && answer.every((text) => textOf(text) !== undefined)
    ? (answer as string[])
    : undefined;

/** The days of a month that hold appointments. */
export const getAppointmentDays = (month: string, year: string) =>
  lookUp(`${APPOINTMENTS}get_dates_month/?month=${month}&year=${year}`, {
    take: recordWith<{ dates: string[] }>({ dates: textsOf }),
    as: 'user',
  });

/** What somebody writes who asks for an appointment. */
export interface AppointmentForm {
  subject: string;
  slot: Slot;
  place: ChosenPlace | null;
  place_detail: string;
  create_zoom: boolean;
  create_meet: boolean;
}

/** The appointment of that day and subject, if the user has one; the agenda hears nothing of it. */
export const findAppointment =
  (
    { subject, slot }: AppointmentForm,
    signal: AbortSignal,
  ): Step<Promise<Outcome<Appointment | undefined>>> =>
  (dispatch) =>
    findInPages(
      (page) => dispatch(lookUp(dayPage(page, slot.date), { take: pageOf<Appointment>, signal })),
      (one) => sameText(one.subject, subject),
    );

export const postAppointment = (
  host: Id | undefined,
  invited: Id,
  { subject, slot, place, place_detail, create_zoom, create_meet }: AppointmentForm,
  signal: AbortSignal,
) =>
  lookUp(`${APPOINTMENTS}create/`, {
    form: [
      ['host', host],
      ['invited', invited],
      ['subject', subject],
      ['date', slot.date],
      ['init_time', slot.init_time],
      ['end_time', slot.end_time],
      ['place', place?.description],
      ['place_detail', place_detail],
      ['latitude', place?.latitude],
      ['longitude', place?.longitude],
      // The school makes the meetings' links itself.
      ['url_meet', ''],
      ['url_zoom', ''],
      ['create_zoom', create_zoom],
      ['create_meet', create_meet],
    ],
    take: appointmentOf,
    changes: AGENDA,
    signal,
  });

/** Proposes other slots; `is_create` tells that they belong to a new appointment. */
export const postProposal = (
  attendee: Id | undefined,
  slots: Slot[],
  { is_create = false, signal }: { is_create?: boolean; signal?: AbortSignal } = {},
) =>
  lookUp(`${APPOINTMENTS}new_proposal/`, {
    form: [['attendee', attendee], ...slotParts(slots), ...when(is_create, ['is_create', true])],
    changes: AGENDA,
    signal,
  });

/** Says for a participant whether he comes, and at which of the slots. */
export const postAssistance = (
  appointment: Id,
  attendee: Id | undefined,
  status: number,
  { slot, as, signal }: { slot?: Id; as?: 'user'; signal?: AbortSignal } = {},
) =>
  lookUp(`${APPOINTMENTS}status_assistance/${appointment}/`, {
    form: [
      ['attendee', attendee],
      ['appointment', appointment],
      ['status', status],
      ...when(slot !== undefined, ['selected_date_id', slot]),
    ],
    take: recordOf<AttendeeStatus>,
    changes: AGENDA,
    as,
    signal,
  });

/** Tells the others that the user is late, or ready. */
export const postNotice = (appointment: Id, message: 'late' | 'ready') =>
  lookUp(`${APPOINTMENTS}notify_assistance/`, {
    form: [
      ['appointment', appointment],
      ['message', message],
    ],
  });

/** Answers with everybody who takes part now. */
export const postAttendee = (appointment: Id, user: Id) =>
  lookUp(`${APPOINTMENTS}add_attendees/`, {
    form: [
      ['appointment', appointment],
      ['users', user],
    ],
    take: (answer) =>
      listOf<AppointmentAttendee>(answer) ?? dataOf(listOf<AppointmentAttendee>)(answer),
  });

/** The conversation of everybody who takes part. */
export const getAppointmentChat = (appointment_id: Id) =>
  lookUp(`${APPOINTMENTS}get_chat/`, {
    json: { appointment_id },
    take: itemOf<{ id: Id }>,
    repeatable: true,
  });
