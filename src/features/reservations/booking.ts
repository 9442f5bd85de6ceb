import { dayjs, today } from '@/core/dates';
import { sameId } from '@/core/store/lists';

import type { ReservationBooking } from './bookingRequests';
import { type Hours, hourFromNow, withoutSeconds } from './hours';
import type { MyReservation, ReservableResource } from './requests';

/** How a booking can repeat. */
export type Every = 'day' | 'week' | 'month' | 'year';

/** What the user has chosen for a booking so far. */
export interface Choice {
  date: string;
  /** One of the hours that the school offers. */
  slot?: Hours;
  /** The user's own hours, for a resource that takes any. */
  free: Hours;
  places: number;
  /** The most places that the chosen day has for him. */
  most?: number;
  repeats: boolean;
  every?: Every;
  /** Each month on the same weekday, such as the second Tuesday, or on the same day. */
  day_select: 1 | 2;
  end_date: string;
}

export type ChangeChoice = (change: Partial<Choice>) => void;

export const newChoice = (): Choice => ({
  date: today(),
  free: hourFromNow(),
  places: 0,
  repeats: false,
  day_select: 1,
  end_date: today(),
});

/** What the category says about the bookings of its resources. */
export const rulesOf = ({ category_data }: Pick<ReservableResource, 'category_data'>) =>
  category_data?.characteristics ?? {};

export const isSingleDay = ({ date_since, date_until }: ReservableResource) =>
  Boolean(date_since) && date_since === date_until;

/** There is nothing to choose but the places. */
export const hasOneDate = (resource: ReservableResource) =>
  isSingleDay(resource) && !rulesOf(resource).reservation_interval;

export const countsPlaces = (resource: ReservableResource) =>
  Boolean(rulesOf(resource).reservation_limit && resource.places);

/** The most places that a booking can take. */
export const mostPlaces = (resource: ReservableResource) =>
  rulesOf(resource).reservation_limit
    ? Math.min(resource.places_per_user ?? Infinity, resource.missing_places ?? Infinity)
    : Infinity;

const wholeDay = ({ time_since, time_until }: ReservableResource): Hours =>
  withoutSeconds({ init_time: time_since, end_time: time_until });

/** The only date of a resource, with the hours that go with it. */
export const onlyDate = (resource: ReservableResource): Partial<Choice> => ({
  date: resource.date_since!,
  slot: wholeDay(resource),
});

/** The hours of a booking: those that the summary shows are sent. */
export const hoursOf = (resource: ReservableResource, { slot, free }: Choice): Hours =>
  slot ?? (resource.open_hour ? free : wholeDay(resource));

/** Today can be booked until the resource closes; days gone by are not offered. */
export function isOffered({ time_until }: ReservableResource, day: string) {
  const now = today();
  if (day !== now || !time_until) return day >= now;
  return dayjs().isBefore(dayjs(`${now} ${time_until}`));
}

/** Whether the only date of a resource has gone by. */
export const isOver = (resource: ReservableResource) =>
  hasOneDate(resource) && !isOffered(resource, resource.date_since!);

/** Which of its weekday a day is within its month; the server counts the days itself. */
export const weekdayOrdinal = (day: string) =>
  ['primer', 'segundo', 'tercer'][Math.ceil(dayjs(day).date() / 7) - 1] ?? 'cuarto';

export function bookingOf(resource: ReservableResource, choice: Choice): ReservationBooking {
  const { date, places, repeats, every, day_select, end_date } = choice;
  const { init_time, end_time } = hoursOf(resource, choice);
  const tellsPlaces = resource.number_of_attendees || rulesOf(resource).reservation_limit;
  return {
    date,
    init_hour: init_time,
    end_hour: end_time,
    ...(tellsPlaces && { attendess_number: places, reservation_number: places }),
    is_recurrent: repeats,
    reservation: resource.id,
    every_day: every === 'day',
    every_week: every === 'week',
    every_month: every === 'month',
    ...(every === 'month' && { day_select }),
    every_year: every === 'year',
    end_date,
  };
}

/** Whether the school has a booking of the user's already that says the same. */
export function isBookingOf(
  { user_id, reservation_data, reserved_day_current, start_hour, end_hour }: MyReservation,
  resource: ReservableResource,
  choice: Choice,
  user: unknown,
) {
  const { init_time } = withoutSeconds({ init_time: start_hour, end_time: end_hour });
  return (
    sameId(user_id, user) &&
    reservation_data?.title === resource.title &&
    reserved_day_current === choice.date &&
    // Without hours it is for the whole day.
    (!init_time || init_time === hoursOf(resource, choice).init_time)
  );
}

const UNKNOWN = 'Error crear reserva';

const REFUSALS = new Map<unknown, string>([
  [undefined, UNKNOWN],
  ['overlaps_time', 'Hay una reservacion con la misma hora'],
  ['not_in_hour', 'La hora escogida esta fuera del horario permitido para reservar'],
]);

/** Why a booking failed. The school's other reasons have no words for the user. */
export const refusalOf = (error: unknown) =>
  error instanceof Error
    ? UNKNOWN
    : REFUSALS.get((error as { message?: unknown } | undefined)?.message || undefined);
