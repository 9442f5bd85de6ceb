/*
 * Answers requests to list, show, make, cancel and edit bookings and to add or remove guests. The
 * shared state is school.occupations, with one entry for one day and a common series for the days
 * of a repeated booking. A new booking is spread over its days by daysOf and checked with meets
 * and missingPlaces before it is stored. Later requests find a booking through own, and
 * sentBooking shapes it for the reply.
 */
import {
  type Answers,
  type Ask,
  Denial,
  deleted,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';
import { sentChat } from '../chats/model.ts';

import { categoryOf, meets, missingPlaces, person, sentResource } from './resources.ts';
import type { Occupation } from './seed.ts';

const bookings = '/es/api/v1/reservation_user/';

/**
 * Joins the occupation with its resource, its user and its chat. Some values go out under two
 * names, such as places and number_to_places, so both have to stay in step. When no chat matches,
 * the reply has no chat key at all.
 */
function sentBooking(ask: Ask, occupation: Occupation) {
  const { id, user, every_day, every_week, end_date } = occupation;
  const resource = sentResource(ask, found(ask.school.resources, occupation.resource));
  const repeats = every_day || every_week;
  const chat = ask.school.chats.find((one) => one.id === occupation.chat);
  return {
    id,
    user_id: user,
    user: person(ask, user),
    reserved_day_current: occupation.reserved_day,
    start_hour: occupation.start_hour,
    end_hour: occupation.end_hour,
    reservation_number: occupation.reservation_number,
    is_recurrent: repeats,
    recurrence: repeats,
    every_day,
    every_week,
    end_date,
    end_reservation_date: repeats ? end_date : null,
    reservation_data: {
      ...resource,
      name: resource.title,
      pdf: resource.pdf_file,
      number_to_places: resource.places,
      number_to_call: resource.phone,
      number_to_whatsapp: resource.whatsapp,
    },
    ...(chat && { chat: sentChat(ask, chat) }),
  };
}

/** The bookings that the user made or is invited to. */
const own = ({ school, user: { profile } }: Ask) =>
  school.occupations.filter(
    ({ user, invites, waits }) => !waits && (user === profile.id || invites.includes(profile.id)),
  );

/**
 * Searches just the user's own list, so a booking by somebody else without an invitation, or one
 * on the waiting list, is not among the candidates.
 */
const bookingOf = (ask: Ask, id: unknown) => found(own(ask), id);

/**
 * The other days of the same repeated booking; empty for a single one, whose series nobody else
 * shares.
 */
const othersOf = (ask: Ask, { id, series }: Occupation) =>
  ask.school.occupations.filter((other) => other.series === series && other.id !== id);

/** On which days a new booking takes place. */
function daysOf({ form: sent }: Ask) {
  const first = sent.text('reserved_day');
  // The step is in days, and daily wins if both fields are filled.
  const step = sent.text('every_day') ? 1 : sent.text('every_week') ? 7 : 0;
  const days = [first];
  if (!sent.text('recurrence') || !step) return days;
  for (let date = new Date(first); ;) {
    // A date without a time is read as UTC and written back as UTC, so adding whole days of
    // milliseconds cannot slip at a change to summer time.
    date = new Date(date.getTime() + step * 86_400_000);
    const next = date.toISOString().slice(0, 10);
    // ISO dates sort as text, and the end date itself still counts: weekly from 2030-03-01 until
    // 2030-03-15 gives the 1st, 8th and 15th. An empty end date stops the loop at once, leaving
    // the first day alone.
    if (next > sent.text('end_date')) return days;
    days.push(next);
  }
}

/**
 * Decides on the first day and lets the later ones follow. If the first day is refused, nothing is
 * stored; a later day that is taken is merely left out.
 */
function book(ask: Ask) {
  const { form: sent, school, user } = ask;
  const resource = found(school.resources, sent.text('reservation'));
  const waits = sent.text('Waiting_list') === 'true';
  const places = Number(sent.text('reservation_number') || 1);
  const first = nextId(school.occupations);
  // Ids run on from the first, which is also the series: three days starting at id 9008 become
  // 9008, 9009 and 9010, all with series 9008.
  const made = daysOf(ask).map((reserved_day, index): Occupation => ({
    id: first + index,
    series: first,
    resource: resource.id,
    user: user.profile.id,
    reserved_day,
    start_hour: sent.text('start_hour'),
    end_hour: sent.text('end_hour'),
    reservation_number: places,
    every_day: Boolean(sent.text('every_day')),
    every_week: Boolean(sent.text('every_week')),
    end_date: sent.text('end_date'),
    invites: [],
    waits,
  }));
  // Waiting entries skip the checks below, since people queue precisely when there is no room.
  if (waits) {
    school.occupations.push(...made);
    return { status: true };
  }
  const { reservation_interval, reservation_limit } = categoryOf(ask, resource).characteristics;
  // Overlaps matter just in categories with reservation_interval; elsewhere this is falsy and
  // several bookings may share an hour.
  const isTaken = (occupation: Occupation) =>
    reservation_interval && school.occupations.some((other) => meets(other, occupation));
  const [occupation] = made;
  // daysOf gives at least one day, so the first half of the test is there for the type checker.
  if (!occupation || isTaken(occupation))
    throw new Denial(400, 'overlaps_time', { message: 'overlaps_time' });
  // Both sides are compared as HH:mm text, so 06:30 is refused for a resource that opens at 07:00.
  // A resource without an opening hour gives an empty text, and nothing sorts before that.
  if (occupation.start_hour < (resource.time_since ?? '').slice(0, 5))
    throw new Denial(400, 'not_in_hour', { message: 'not_in_hour' });
  // Asking for exactly what is left is fine: with 12 places and 10 taken, 2 pass and 3 are
  // refused.
  if (reservation_limit && places > missingPlaces(ask, resource, occupation.reserved_day))
    throw new Denial(400, 'no places', { message: 'no_places' });
  // The first day passed the test above and is therefore kept, so the returned id belongs to a
  // stored entry. Left-out days leave gaps in the ids and set existed_reservation.
  const free = made.filter((one) => !isTaken(one));
  school.occupations.push(...free);
  return { id: first, existed_reservation: free.length < made.length };
}

function cancel(ask: Ask) {
  const booking = bookingOf(ask, ask.params.id);
  // bookingOf also finds bookings the user is merely invited to, so guests have to be turned away
  // here.
  if (booking.user !== ask.user.profile.id) throw new Denial(403, 'not your booking');
  const gone = ask.query.all ? [booking, ...othersOf(ask, booking)] : [booking];
  // Compares the objects themselves, so this needs the very entries from the school's list, not
  // copies.
  ask.school.occupations = ask.school.occupations.filter((one) => !gone.includes(one));
  return deleted;
}

/** Guests come to the booking, and so to all of its days. */
const seriesOf = (ask: Ask) => {
  const booking = bookingOf(ask, ask.json.reserved_id);
  return [booking, ...othersOf(ask, booking)];
};

/**
 * Adds the receivers to the days of the series. They become numbers first, because own compares
 * ids strictly, and the Set keeps somebody invited twice from being listed twice.
 */
function invite(ask: Ask) {
  const receivers = (ask.json.receiver as unknown[]).map(Number);
  for (const booking of seriesOf(ask))
    booking.invites = [...new Set([...booking.invites, ...receivers])];
  return { status: 'success' };
}

export const bookingAnswers: Answers = {
  [`GET ${bookings}me-reservation/?page&search_text&reservations_instance?`]: headquarter((ask) => {
    const { search_text, reservations_instance } = ask.query;
    // Shaping comes before filtering because the filter reads the resource's title and category
    // from the shaped booking. Sorting by day has to precede paging, or each page would be ordered
    // just within itself.
    const booked = own(ask)
      .map((booking) => sentBooking(ask, booking))
      .filter(
        ({ reservation_data: { title, category_data } }) =>
          matches(title, search_text) &&
          (!reservations_instance || String(category_data.instance) === reservations_instance),
      )
      .sort((one, other) => one.reserved_day_current.localeCompare(other.reserved_day_current));
    return { data: page(booked, ask.query, 5) };
  }),
  [`GET ${bookings}reserved/:id/`]: headquarter((ask) =>
    sentBooking(ask, bookingOf(ask, ask.params.id)),
  ),
  [`POST ${bookings}reserved/`]: headquarter(
    form(
      'reserved_day',
      // Nobody tells the hours of a whole day.
      'start_hour?',
      'end_hour?',
      'attendess_number?',
      'reservation_number?',
      'recurrence?',
      'reservation',
      'recurrence?',
      'every_day?',
      'every_week?',
      'every_month?',
      'day_select?',
      'every_year?',
      // The waiting list names it last.
      'end_date?',
      'Waiting_list',
      'end_date?',
    ),
    book,
  ),
  [`DELETE ${bookings}reserved/:id/?all?`]: headquarter(json(), cancel),
  [`GET ${bookings}invites/?reserved_id&page`]: headquarter((ask) => ({
    data: page(
      bookingOf(ask, ask.query.reserved_id).invites.map((id) => person(ask, id)),
      ask.query,
    ),
  })),
  [`GET ${bookings}others_occupations/?reserved_id&page`]: headquarter((ask) =>
    othersOf(ask, bookingOf(ask, ask.query.reserved_id)).map(({ id, reserved_day }) => ({
      id,
      reserved_day,
    })),
  ),
  [`POST ${bookings}add_invite/`]: headquarter(
    json(
      'receiver',
      'groups',
      'globals',
      'routes_transport',
      'groups_free_asociation',
      'receivers_valid',
      'reserved_id',
      'search_text',
      'init_hour?',
      'end_hour?',
      'end_date',
    ),
    invite,
  ),
  [`POST ${bookings}remove_invite/`]: headquarter(json('reserved_id', 'user_id'), (ask) => {
    // The series is collected once, before the first change, so guests who remove themselves are
    // still taken off the remaining days.
    for (const booking of seriesOf(ask))
      booking.invites = booking.invites.filter((id) => id !== Number(ask.json.user_id));
    return { status: 'success' };
  }),
  [`POST ${bookings}edit_reservation/`]: headquarter(
    form('id', 'recurrence', 'every_day', 'every_week', 'end_date'),
    (ask) => {
      const { form: sent } = ask;
      const booking = bookingOf(ask, sent.text('id'));
      const repeats = sent.text('recurrence') === 'true';
      // The fields arrive as text, where "false" would be truthy, hence the comparison. Without
      // recurrence both flags are cleared, whatever else was sent.
      booking.every_day = repeats && sent.text('every_day') === 'true';
      booking.every_week = repeats && sent.text('every_week') === 'true';
      booking.end_date = sent.text('end_date');
      return { status: 'success' };
    },
  ),
};
