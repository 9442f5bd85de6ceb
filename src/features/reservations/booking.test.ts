/*
 * Checks the booking rules and the hour helpers on one sample resource, with the clock stopped so
 * that today and now are known. The cases vary the resource or the choice by spreading a few
 * details over the defaults. They cover the hours that are sent, repetition, places, days gone by
 * and the texts for refusals.
 */
import {
  bookingOf,
  type Choice,
  hasOneDate,
  hoursOf,
  isOffered,
  mostPlaces,
  newChoice,
  onlyDate,
  refusalOf,
  weekdayOrdinal,
} from './booking';
import { shownHours, stillToCome } from './hours';
import type { ReservableResource } from './requests';

const resource: ReservableResource = {
  id: 4,
  title: 'Cancha',
  date_since: '2030-03-01',
  date_until: '2030-03-31',
  time_since: '07:00:00',
  time_until: '18:00:00',
};

/**
 * Has to be called inside a test: newChoice reads the clock, which is stopped only from beforeEach
 * on.
 */
const choose = (choice: Partial<Choice>): Choice => ({ ...newChoice(), ...choice });
/**
 * Switches on the category rule that makes places count; the details come last, so they can
 * override anything.
 */
const limited = (details: Partial<ReservableResource>) => ({
  ...resource,
  category_data: { characteristics: { reservation_limit: true } },
  ...details,
});

// At 15:30 the sample resource, open from 7:00 to 18:00, can still be booked today, and the user's
// own hours begin at 3:30 PM.
beforeEach(() => jest.useFakeTimers({ now: new Date('2030-03-05T15:30:00') }));
afterEach(() => jest.useRealTimers());

// In the last row open_hour is on, yet the whole day is sent: onlyDate fills slot, and a slot goes
// before the user's own hours.
test.each<[string, Partial<ReservableResource>, Partial<Choice>, string]>([
  ['the whole day', {}, {}, '7:00 AM a 6:00 PM'],
  [
    'the chosen hours',
    {},
    { slot: { init_time: '10:00', end_time: '10:50' } },
    '10:00 AM a 10:50 AM',
  ],
  ['own hours', { open_hour: true }, {}, '3:30 PM a 4:30 PM'],
  ['the only date', { open_hour: true }, onlyDate(resource), '7:00 AM a 6:00 PM'],
])('a booking for %s sends the hours that its summary shows', (_, details, chosen, shown) => {
  const booked = { ...resource, ...details };
  const choice = choose(chosen);
  expect(shownHours(hoursOf(booked, choice))).toBe(shown);
  const { init_hour, end_hour } = bookingOf(booked, choice);
  expect(shownHours({ init_time: init_hour, end_time: end_hour })).toBe(shown);
});

test('a booking says how it repeats, and its places where they count', () => {
  const monthly = choose({ repeats: true, every: 'month', day_select: 2, places: 3 });
  expect(bookingOf(resource, monthly)).toMatchObject({ every_month: true, day_select: 2 });
  // Three places were chosen, but this resource neither asks for attendees nor limits
  // reservations, so the number is left out.
  expect(bookingOf(resource, monthly)).not.toHaveProperty('attendess_number');
  const weekly = bookingOf(limited({}), choose({ every: 'week', places: 3 }));
  expect(weekly).toMatchObject({ is_recurrent: false, every_week: true, reservation_number: 3 });
  expect(weekly).not.toHaveProperty('day_select');
});

// The ordinal is the day divided by 7, rounded up: 7 gives 1, 8 gives 2. Day 30 gives 5, which is
// beyond the list and falls back to the same word as the fourth.
test.each([
  ['2030-03-07', 'primer'],
  ['2030-03-08', 'segundo'],
  ['2030-03-15', 'tercer'],
  ['2030-03-22', 'cuarto'],
  ['2030-03-30', 'cuarto'],
])('%s is the %s of its weekdays', (day, ordinal) => expect(weekdayOrdinal(day)).toBe(ordinal));

test('days and hours that are over are not offered', () => {
  const days = ['2030-03-04', '2030-03-05', '2030-03-06'];
  expect(days.map((day) => isOffered(resource, day))).toEqual([false, true, true]);
  // Closing time was half an hour ago, so even today is refused.
  expect(isOffered({ ...resource, time_until: '15:00:00' }, '2030-03-05')).toBe(false);
  const hours = ['14:00', '16:00'].map((init_time) => ({ init_time, end_time: '17:00' }));
  // Both slots end at 17:00; the one from 14:00 drops out because it has begun. On another day
  // both stay.
  expect(stillToCome(hours, '2030-03-05')).toEqual([hours[1]]);
  expect(stillToCome(hours, '2030-03-06')).toEqual(hours);
});

test('a resource without limits is offered at any time, and booked for the whole day', () => {
  const limits = { date_since: null, date_until: null, time_since: null, time_until: null };
  const open = { ...resource, ...limits };
  const days = ['2030-03-04', '2030-03-05', '2030-03-06'];
  expect(days.map((day) => isOffered(open, day))).toEqual([false, true, true]);
  // Two null dates are equal, but they don't make a single day: date_since has to be there.
  expect(hasOneDate(open)).toBe(false);
  expect(bookingOf(open, newChoice())).toMatchObject({ init_hour: '', end_hour: '' });
  // A null limit counts as none, so the smaller of two nulls is Infinity.
  expect(mostPlaces(limited({ places_per_user: null, missing_places: null }))).toBe(Infinity);
});

test('places end at the smaller limit', () => {
  expect(mostPlaces(limited({ places_per_user: 2, missing_places: 5 }))).toBe(2);
  expect(mostPlaces(limited({ places_per_user: 2, missing_places: 1 }))).toBe(1);
  // Without the category's reservation_limit the 2 places per user are ignored.
  expect(mostPlaces({ ...resource, places_per_user: 2 })).toBe(Infinity);
});

// A known code gets its own text and an unknown one gets none; an answer without a message, or an
// Error, gets the general text.
test.each([
  [{ message: 'overlaps_time' }, 'Hay una reservacion con la misma hora'],
  [{ message: 'something else' }, undefined],
  [{}, 'Error crear reserva'],
  [new TypeError('Network request failed'), 'Error crear reserva'],
])('a booking that fails with %j is explained', (error, text) =>
  expect(refusalOf(error)).toBe(text),
);
