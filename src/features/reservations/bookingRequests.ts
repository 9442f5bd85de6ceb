import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { idOf, itemOf, listOf, pageOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id } from '@/core/server/http';
import { deleteAt, lookUp, request } from '@/core/server/request';

import type { MyReservation, Participant } from './requests';

const { RESERVATION_USER } = APIRoutes;

export interface ReservationBooking {
  date: string;
  init_hour: string;
  end_hour: string;
  /** Both hold the same number, for bookings that take places or say how many people come. */
  attendess_number?: number;
  reservation_number?: number;
  is_recurrent: boolean;
  reservation: Id;
  every_day: boolean;
  every_week: boolean;
  every_month: boolean;
  /** In which way it repeats by month: 1 on the same weekday, 2 on the same day. */
  day_select?: 1 | 2;
  every_year: boolean;
  end_date: string;
}

interface BookingAnswer {
  id: Id;
  /** Some days of a repeated booking were taken already. */
  existed_reservation?: boolean;
}

export const postReservation = request(
  'RESERVATIONS_POST_RESERVATION',
  (booking: ReservationBooking) => {
    const parts: FormParts = [
      ['reserved_day', booking.date],
      ['start_hour', booking.init_hour],
      ['end_hour', booking.end_hour],
      ['attendess_number', booking.attendess_number],
      ['reservation_number', booking.reservation_number],
      // The server reads the switch twice.
      ['recurrence', booking.is_recurrent],
      ['reservation', booking.reservation],
      ['recurrence', booking.is_recurrent],
      ['every_day', booking.every_day],
      ['every_week', booking.every_week],
      ['every_month', booking.every_month],
      ['day_select', booking.day_select],
      ['every_year', booking.every_year],
      ['end_date', booking.end_date],
    ];
    return {
      post: `${RESERVATION_USER}reserved/`,
      form: [...parts.filter(([, value]) => value), ['Waiting_list', false]],
      changes: RouteNames.RESERVATIONS,
      // Somebody else can have taken the last places.
      contended: true,
      take: itemOf<BookingAnswer>,
    };
  },
);

/** The school's waiting lists are for a whole day of work, and it chooses the day itself. */
export const postWaitingList = (reservation: Id, today: string) =>
  lookUp(`${RESERVATION_USER}reserved/`, {
    form: [
      ['reserved_day', today],
      ['start_hour', '07:00:00'],
      ['end_hour', '19:00:00'],
      ['reservation', reservation],
      ['Waiting_list', true],
      ['end_date', today],
    ],
    changes: RouteNames.RESERVATIONS,
    take: recordOf<{ status?: boolean }>,
  });

const reservationOf = recordWith<MyReservation>({ id: idOf });

export const getMyReservation = (id: Id) =>
  lookUp(`${RESERVATION_USER}reserved/${id}/`, { take: reservationOf });

/** The conversation of everybody who takes part in a booking; none before somebody begins it. */
export const getReservationChat = (id: Id) =>
  lookUp(`${RESERVATION_USER}reserved/${id}/`, {
    take: recordOf<{ chat?: { id: Id } | null }>,
  });

/** Cancels a day, or all days of a repeated booking; the server confirms it with any success. */
export const deleteReservation = (id: Id, all = false) =>
  deleteAt(`${RESERVATION_USER}reserved/${id}/${all ? '?all=True' : ''}`, {
    json: {},
    changes: RouteNames.RESERVATIONS,
    contended: true,
  });

/** Another day of the same repeated booking. */
export interface ReservationOccupation {
  id: Id;
  reserved_day: string;
}

export const getOtherOccupations = (reserved_id: Id) =>
  lookUp(`${RESERVATION_USER}others_occupations/?reserved_id=${reserved_id}&page=1`, {
    take: listOf<ReservationOccupation>,
  });

export const getInvites = (reserved_id: Id) =>
  lookUp(`${RESERVATION_USER}invites/?reserved_id=${reserved_id}&page=1`, {
    take: pageOf<Participant>,
  });

/** What the server wants to hear with an invitation, beside the guests. */
export interface InviteForm {
  search_text: string;
  init_hour?: string;
  end_hour?: string;
  end_date: string;
}

export const postInvite = (
  reserved_id: Id,
  form: InviteForm,
  { receivers, ...groups }: ReceiversForm,
) =>
  lookUp(`${RESERVATION_USER}add_invite/`, {
    json: { ...form, ...groups, receiver: receivers, receivers_valid: true, reserved_id },
    confirmedBy: 200,
  });

export const postInviteRemoval = (reserved_id: Id, user_id: Id) =>
  lookUp(`${RESERVATION_USER}remove_invite/`, {
    json: { reserved_id, user_id },
    confirmedBy: 200,
    changes: RouteNames.RESERVATIONS,
  });

/** How a booking repeats, as its owner can change it later. */
export interface Repetition {
  recurrence: boolean;
  every_day: boolean;
  every_week: boolean;
  end_date: string;
}

export const postRepetition = (
  id: Id,
  { recurrence, every_day, every_week, end_date }: Repetition,
) =>
  lookUp(`${RESERVATION_USER}edit_reservation/`, {
    form: [
      ['id', id],
      ['recurrence', recurrence],
      ['every_day', every_day],
      ['every_week', every_week],
      ['end_date', end_date],
    ],
    confirmedBy: 200,
    changes: RouteNames.RESERVATIONS,
  });
