/*
 * Answers the requests by which people arrange a meeting: create it, offer other times, answer,
 * add people, list it and open its chat. The handlers work on the shared school.appointments and
 * change its records in place, so a later request sees what an earlier one left. Reads go through
 * own, which picks the asker's appointments, and then sent, which shapes them for the app. Changes
 * that name an attendee's record go through placeOf, which finds the appointment from that record.
 * The first slot of an appointment is the programmed one, and list, calendar and replies all rely
 * on that order.
 */
import { profileOf } from '../../tools/accounts.ts';
import { absolute } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  type BodyRule,
  created,
  Denial,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  token,
  tokenAnywhere,
} from '../../tools/table.ts';
import { sentChat } from '../chats/model.ts';
import { newChat } from '../chats/seed.ts';

import {
  type Appointment,
  type Attendee,
  CANCELLED,
  CONFIRMED,
  PENDING,
  PROPOSED,
  type Slot,
} from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/appointments/';

/**
 * Keyed by the numbers in the seed's constants; a status without an entry here gets an undefined
 * get_status_display.
 */
const statusNames: Record<number, string> = {
  [PROPOSED]: 'Propuso horario',
  [PENDING]: 'Pendiente',
  [CONFIRMED]: 'Confirmado',
  [CANCELLED]: 'Cancelado',
};

/**
 * Used both inside each sent attendee and as the whole reply to an answer, so the two keep the
 * same shape.
 */
const statusOf = ({ status }: Attendee) => ({ status, get_status_display: statusNames[status] });

/**
 * Turns the single part into three flags, of which exactly one is true. The name and avatar are
 * looked up at each call rather than stored with the attendee, and a user without a profile goes
 * out with undefined names instead of failing.
 */
function sentAttendee(ask: Ask, attendee: Attendee) {
  const { id, user, part } = attendee;
  const person = profileOf(ask.school, user);
  return {
    id,
    user,
    host: part === 'host',
    invited: part === 'invited',
    other: part === 'other',
    last_status: statusOf(attendee),
    user_object: {
      first_name: person?.first_name,
      last_name: person?.last_name,
      username: person?.username,
      profile: { avatar: absolute(ask, person?.profile.avatar ?? ''), bio: person?.profile.bio },
    },
  };
}

/**
 * The slots, attendees and chat are taken out of the record first, so the spread carries just the
 * plain fields and the chat id stays behind. The first slot is then sent twice: flattened into
 * date, init_time and end_time, and again in appointment_dates with programed set to true.
 */
function sent(ask: Ask, { slots, attendees, chat, ...appointment }: Appointment) {
  const [programmed] = slots;
  return {
    ...appointment,
    date: programmed?.date,
    init_time: programmed?.init_time,
    end_time: programmed?.end_time,
    host: attendees.find(({ part }) => part === 'host')?.user,
    attendees: attendees.map((attendee) => sentAttendee(ask, attendee)),
    appointment_dates: slots.map((slot, place) => ({ ...slot, programed: place === 0 })),
  };
}

/**
 * The status tested is the asker's own. Somebody who has cancelled no longer sees the appointment,
 * while the other attendees still do.
 */
const own = ({ school, user }: Ask) =>
  school.appointments.filter(({ attendees }) =>
    attendees.some(({ user: id, status }) => id === user.profile.id && status !== CANCELLED),
  );

/** The appointment to which a participant's record belongs, with that record. */
function placeOf({ school }: Ask, attendeeId: string) {
  // The form gives the id as text and the records hold numbers, hence the String. The search runs
  // over the appointments of the whole school, which is why attendee ids must not repeat from one
  // appointment to another.
  const appointment = school.appointments.find(({ attendees }) =>
    attendees.some(({ id }) => String(id) === attendeeId),
  );
  // Without this, the next line would read attendees of undefined.
  if (!appointment) throw new Denial(404, 'No hay tal participante.');
  return { appointment, attendee: found(appointment.attendees, attendeeId) };
}

/**
 * Reads one slot from form fields whose names may be wrapped. With no prefix the field is "date";
 * with "other_dates[0][" and "]" it is "other_dates[0][date]". The id is reckoned over the slots
 * of all appointments, so each new slot must be in its list before the next one is made.
 */
const newSlot = (ask: Ask, prefix = '', suffix = ''): Slot => {
  const text = (name: string) => ask.form.text(prefix + name + suffix);
  return {
    id: nextId(ask.school.appointments.flatMap(({ slots }) => slots)),
    date: text('date'),
    init_time: text('init_time'),
    end_time: text('end_time'),
  };
};

/**
 * The new id is reckoned from the attendees already in school.appointments, so the appointment has
 * to be in that list before anybody is added to it. A host starts as PROPOSED, everybody else as
 * PENDING.
 */
const addAttendee = (
  { school }: Ask,
  { attendees }: Appointment,
  part: Attendee['part'],
  user: string,
) =>
  attendees.push({
    id: nextId(school.appointments.flatMap((appointment) => appointment.attendees)),
    user: Number(user),
    part,
    status: part === 'host' ? PROPOSED : PENDING,
  });

/**
 * Puts a new appointment in the school with one slot, its host and its invited person.
 * Alternatives come afterwards, through propose with is_create.
 */
function create(ask: Ask) {
  const { form: given, school, user } = ask;
  // The host named in the form must be whoever asks; the form gives text, so the profile id is
  // compared as text.
  if (given.text('host') !== String(user.profile.id)) throw new Denial(403, 'No es tu cita.');
  const appointment: Appointment = {
    id: nextId(school.appointments),
    subject: given.text('subject'),
    place: given.text('place'),
    place_detail: given.text('place_detail'),
    latitude: given.text('latitude'),
    longitude: given.text('longitude'),
    slots: [newSlot(ask)],
    attendees: [],
  };
  // This comes before the attendees on purpose. addAttendee looks for used ids in
  // school.appointments, so if the appointment were not there yet, the host would go unseen and
  // the invited person would get the same id.
  school.appointments.push(appointment);
  addAttendee(ask, appointment, 'host', given.text('host'));
  addAttendee(ask, appointment, 'invited', given.text('invited'));
  return created(sent(ask, appointment));
}

/**
 * This field is repeated in the form, once for each slot offered.
 */
const INDEX = 'other_dates_index[]';

/** Each slot brings its number and three parts that carry it. */
const proposal: BodyRule = {
  kind: 'form',
  // The list of expected names grows with the form. Two values of the index field give
  // other_dates[0] and other_dates[1], each with date, init_time and end_time, and the index field
  // itself is listed twice. Names are built from positions, while propose reads by the values
  // sent, so the values must count up from 0.
  check(body) {
    const slots = body.form.all(INDEX).flatMap((_, index) => {
      const slot = `other_dates[${index}]`;
      return [INDEX, `${slot}[date]`, `${slot}[init_time]`, `${slot}[end_time]`];
    });
    form('attendee', ...slots, 'is_create?').check(body);
  },
};

/**
 * Replaces the alternatives of an appointment and keeps its programmed slot. Earlier alternatives
 * are dropped, not added to.
 */
function propose(ask: Ask) {
  const { form: given } = ask;
  const { appointment, attendee } = placeOf(ask, given.text('attendee'));
  const [programmed] = appointment.slots;
  appointment.slots = programmed ? [programmed] : [];
  // Slots are pushed one by one, so that newSlot sees the previous one when it works out the next
  // id.
  for (const index of given.all(INDEX))
    appointment.slots.push(newSlot(ask, `other_dates[${index}][`, ']'));
  // With is_create the alternatives belong to an appointment just made, and the statuses set by
  // addAttendee stand. Otherwise a new offer reopens the matter: host and invited go back to
  // PENDING and those added later keep their answer.
  if (!given.text('is_create')) {
    for (const other of appointment.attendees) if (other.part !== 'other') other.status = PENDING;
    // Must follow the loop, which would otherwise set a proposing host or invited person back to
    // PENDING.
    attendee.status = PROPOSED;
  }
  return created({ status: 'success' });
}

/**
 * Records one person's answer and, if they picked a time, makes it the programmed one. The
 * appointment is found from the attendee and then checked against the id in the path.
 */
function answerFor(ask: Ask) {
  const { form: given, params } = ask;
  const { appointment, attendee } = placeOf(ask, given.text('attendee'));
  if (String(appointment.id) !== params.id) throw new Denial(400, 'No es esa cita.');
  attendee.status = Number(given.text('status'));
  const chosen = given.text('selected_date_id');
  // Choosing moves a slot to the front and keeps the rest as alternatives in their order. With
  // slots 8101, 8102 and 8103, choosing 8103 gives 8103, 8101, 8102. Without a choice the order
  // stays.
  if (chosen) {
    const slot = found(appointment.slots, chosen);
    appointment.slots = [slot, ...appointment.slots.filter((other) => other !== slot)];
  }
  return statusOf(attendee);
}

/**
 * Gives the appointment's chat, making it at the first request. The id kept on the appointment
 * leads later requests, from whichever attendee, to that same chat.
 */
function openChat(ask: Ask) {
  const { school, user } = ask;
  const appointment = found(own(ask), ask.json.appointment_id);
  let chat = school.chats.find(({ id }) => id === appointment.chat);
  // The people are those who attend at this moment; addAttendee does not touch the chat.
  if (!chat) {
    const people = appointment.attendees.map(({ user: id }) => id);
    chat = newChat(nextId(school.chats), user.profile.id, people, {
      name: appointment.subject,
      single: false,
    });
    school.chats.push(chat);
    appointment.chat = chat.id;
  }
  return sentChat(ask, chat);
}

export const answers: Answers = {
  [`GET ${base}list/?page&date`]: headquarter((ask) => {
    // An appointment is listed on the day of its first slot; the dates of its alternatives do not
    // count.
    const { query } = ask;
    const { results, ...rest } = page(
      own(ask).filter(({ slots }) => slots[0]?.date === query.date),
      query,
      5,
    );
    return { data: { ...rest, results: results.map((one) => sent(ask, one)) } };
  }),
  [`GET ${base}detail/:id/`]: headquarter((ask) => sent(ask, found(own(ask), ask.params.id))),
  [`GET ${base}get_dates_month/?month&year`]: token((ask) => {
    // Pads the month so that it fits the start of a stored date: year 2025 and month 3 give
    // "2025-03". An appointment without slots adds no date, and the Set leaves one entry for a day
    // with several appointments.
    const month = `${ask.query.year}-${ask.query.month?.padStart(2, '0')}`;
    const dates = own(ask).flatMap(({ slots }) => slots[0]?.date ?? []);
    return { dates: [...new Set(dates)].filter((date) => date.startsWith(month)) };
  }),
  [`POST ${base}create/`]: headquarter(
    form(
      'host',
      'invited',
      'subject',
      'date',
      'init_time',
      'end_time',
      'place',
      'place_detail',
      'latitude',
      'longitude',
      'url_meet',
      'url_zoom',
      'create_zoom',
      'create_meet',
    ),
    create,
  ),
  [`POST ${base}new_proposal/`]: headquarter(proposal, propose),
  // Those who were added later confirm without the headquarter.
  [`POST ${base}status_assistance/:id/`]: tokenAnywhere(
    form('attendee', 'appointment', 'status', 'selected_date_id?'),
    answerFor,
  ),
  [`POST ${base}notify_assistance/`]: headquarter(form('appointment', 'message'), () => ({
    status: 'success',
  })),
  [`POST ${base}add_attendees/`]: headquarter(form('appointment', 'users'), (ask) => {
    // Looked up within own, so the asker must attend and not have cancelled. The whole text of
    // users is then taken as a single user id.
    const appointment = found(own(ask), ask.form.text('appointment'));
    addAttendee(ask, appointment, 'other', ask.form.text('users'));
    return { data: appointment.attendees.map((attendee) => sentAttendee(ask, attendee)) };
  }),
  [`POST ${base}get_chat/`]: headquarter(json('appointment_id'), openChat),
};
