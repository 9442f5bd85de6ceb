import { listOf, pageOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { findInPages } from '@/core/server/findInPages';
import type { Id } from '@/core/server/http';
import { lookUp, type Outcome, request } from '@/core/server/request';
import { instanceOrNone } from '@/core/session/instances';
import type { ModuleInstance, ProfileDetails } from '@/core/session/types';
import type { Step } from '@/core/store/store';

import type { Hours } from './hours';

const { RESERVATIONS, RESERVATION_USER, ESTADISTICS } = APIRoutes;

/** What a booking of a category's resources is about. */
interface Characteristics {
  /** It takes places. */
  reservation_limit?: boolean;
  /** It has hours. */
  reservation_interval?: boolean;
  attach_pdf?: boolean;
  contact_option?: boolean;
}

interface CategoryData {
  characteristics?: Characteristics;
}

/** A space or a thing that the members of the school can book. */
export interface ReservableResource {
  id: Id;
  title: string;
  image?: string | null;
  image_cover?: string | null;
  /** HTML. */
  description?: string;
  category_data?: CategoryData | null;
  /** The first and the last day that can be booked; without them there is no limit. */
  date_since?: string | null;
  date_until?: string | null;
  /** The hours of a day, as "HH:mm"; seconds may follow. Without them it is open all day. */
  time_since?: string | null;
  time_until?: string | null;
  /** The user says from when to when, in place of choosing among the school's hours. */
  open_hour?: boolean;
  places?: number | null;
  places_per_user?: number | null;
  missing_places?: number | null;
  number_of_attendees?: boolean;
  waiting_list?: boolean;
  allow_invite_attendees?: boolean;
  allow_recurrence?: boolean;
  allow_see_occupancy?: boolean;
  pdf_file?: string | null;
  phone?: string | null;
  whatsapp?: string | null;
}

export interface ReservationCategory {
  id: Id;
  name: string;
}

/** Somebody who has booked or is invited. */
export interface Participant {
  id: Id;
  first_name?: string;
  last_name?: string;
  profile?: Pick<ProfileDetails, 'avatar' | 'bio' | 'location'> | null;
}

/** One day on which the user has a resource. */
export interface MyReservation {
  id: Id;
  /** Who has booked it. */
  user_id?: Id;
  user?: Participant | null;
  reserved_day_current: string;
  start_hour?: string | null;
  end_hour?: string | null;
  reservation_number?: number;
  is_recurrent?: boolean;
  recurrence?: boolean;
  every_day?: boolean;
  every_week?: boolean;
  end_date?: string | null;
  /** The end of the repetition in the school's words. */
  end_reservation_date?: string | null;
  reservation_data?: {
    name?: string;
    title?: string;
    image?: string | null;
    pdf?: string | null;
    number_to_places?: number | null;
    number_to_call?: string | null;
    number_to_whatsapp?: string | null;
    allow_invite_attendees?: boolean;
    allow_recurrence?: boolean;
    category_data?: CategoryData | null;
  } | null;
}

/** Narrows a list to the module that the user is in. */
const instancePart = (instance: ModuleInstance) =>
  instanceOrNone(instance) ? `&reservations_instance=${instance}` : '';

export const getTopReservations = request('RESERVATIONS_GET_TOP', (instance: ModuleInstance) => ({
  get: `${RESERVATIONS}reservation/?is_highlight=True${instancePart(instance)}`,
  take: pageOf<ReservableResource>,
  latest: true,
}));

export const getReservationsByCategory = request(
  'RESERVATIONS_GET_BY_CATEGORY',
  (
    instance: ModuleInstance,
    category: Id | undefined,
    page: number,
    search: string,
    signal?: AbortSignal,
  ) => ({
    get:
      `${RESERVATIONS}reservation/?page=${page}` +
      (category ? `&category_id=${category}` : '') +
      `&search_text=${encodeURIComponent(search)}${instancePart(instance)}`,
    take: pageOf<ReservableResource>,
    latest: true,
    context: { category },
    signal,
  }),
);

const ownBookings = (instance: ModuleInstance, page: number, search: string) =>
  `${RESERVATION_USER}me-reservation/?page=${page}` +
  `&search_text=${encodeURIComponent(search)}${instancePart(instance)}`;

export const getMyReservations = request(
  'RESERVATIONS_GET_MY_RESERVATIONS',
  (instance: ModuleInstance, page: number, search: string, signal?: AbortSignal) => ({
    get: ownBookings(instance, page, search),
    take: pageOf<MyReservation>,
    latest: true,
    signal,
  }),
);

/** Looks for one of the user's bookings of a resource; the list of the store stays as it is. */
export const findMyReservation =
  (
    instance: ModuleInstance,
    title: string,
    isWanted: (booking: MyReservation) => boolean,
  ): Step<Promise<Outcome<MyReservation | undefined>>> =>
  (dispatch) =>
    findInPages(
      (page) =>
        dispatch(lookUp(ownBookings(instance, page, title), { take: pageOf<MyReservation> })),
      isWanted,
    );

/** Unlike the lists, the categories call the module's instance by its short name. */
export const getCategories = (instance: ModuleInstance) =>
  lookUp(`${RESERVATIONS}category/${instanceOrNone(instance) ? `?instance=${instance}` : ''}`, {
    take: pageOf<ReservationCategory>,
  });

/** Counts a view of a resource for the school's statistics. */
export const postResourceView = (resource: Id) =>
  lookUp(ESTADISTICS, {
    form: [
      ['receiver', 'reservation'],
      ['receiver_id', resource],
    ],
  });

export interface Availability {
  available_days: string[];
  /** The last day that can be booked. */
  date_until?: string | null;
}

const daysIn = (answer: unknown) =>
  Array.isArray(answer) && answer.every((day) => typeof day === 'string')
    ? (answer as string[])
    : undefined;

/** The days of a date's month on which a resource can be booked. */
export const getAvailableDays = (resource: Id, date: string) =>
  lookUp(`${RESERVATIONS}reservation/${resource}/?date=${date}`, {
    take: recordWith<Availability>({ available_days: daysIn }),
  });

export const getHours = (resource: Id, date: string) =>
  lookUp(`${RESERVATIONS}hours_reservation/${resource}/?date=${date}`, {
    take: recordWith<{ hours: Hours[] }>({ hours: listOf<Hours> }),
  });

export const getMissingPlaces = (resource: Id, date: string) =>
  lookUp(`${RESERVATIONS}missing_places/${resource}/?date=${date}`, {
    take: recordOf<{ missing_places?: number | null }>,
  });

/** Somebody's hours with a resource. */
export interface Occupancy {
  id: Id;
  reserved_day?: string;
  start_hour?: string;
  end_hour?: string;
  user?: Participant;
}

export const getOccupancy = (resource: Id, date: string) =>
  lookUp(`${RESERVATIONS}occupancy/${resource}/?date=${date}`, { take: listOf<Occupancy> });
