/*
 * Holds the shapes and status numbers of appointments and builds the ones a school starts with.
 * Each row of plans becomes one Appointment: seed numbers it, turns its hours into slots and its
 * people into attendees. Order carries meaning throughout, since the first hours are the
 * programmed slot and the first two people are host and invited. Dates are reckoned from the day
 * on which seed runs.
 */
import { type Account, idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/** How somebody stands to an appointment, by the numbers that the app knows. */
export const PROPOSED = 1;
export const PENDING = 2;
export const CONFIRMED = 3;
/**
 * Whoever has this status no longer gets the appointment in their list, calendar or details.
 */
export const CANCELLED = 6;

/**
 * The date is compared as text with the day asked for, and by its first seven characters with a
 * month, so it has to stay in the form "YYYY-MM-DD".
 */
export interface Slot {
  id: number;
  date: string;
  init_time: string;
  end_time: string;
}

export interface Attendee {
  id: number;
  user: number;
  /**
   * A new proposal sets host and invited back to PENDING and leaves "other" alone.
   */
  part: 'host' | 'invited' | 'other';
  status: number;
}

export interface Appointment {
  id: number;
  subject: string;
  place: string;
  place_detail: string;
  latitude: string;
  longitude: string;
  /** The programmed one first, then the alternatives. */
  slots: Slot[];
  attendees: Attendee[];
  /** Their own conversation, once somebody has opened it. */
  chat?: number;
}

/**
 * Usernames with their status. The order of the keys decides who is host and who is invited.
 */
type People = Record<string, number>;

/** Subject, days from today, hours, and everybody with their status: host, invited and others. */
const plans: [string, number, string, People, string[]?][] = [
  [
    'Avance en matemáticas',
    0,
    '22:00 23:58',
    { profesor: PROPOSED, mama: PENDING },
    ['07:00 07:30', '16:00 16:30'],
  ],
  ['Entrega de informes', 0, '21:30 23:59', { rectora: CONFIRMED, mama: CONFIRMED }],
  ['Saludo de la mañana', 0, '00:00 00:01', { mama: CONFIRMED, profesor: CONFIRMED }],
  [
    'Comité de la feria de la ciencia',
    0,
    '21:00 23:59',
    { profesor: PROPOSED, 'carolina.ibarra': CONFIRMED, mama: PENDING },
  ],
  ['Ruta del bus', 0, '20:00 23:59', { mama: PENDING, 'julian.mora': PROPOSED }, ['06:00 06:20']],
  ['Permiso para el torneo', 0, '19:00 23:59', { mama: PROPOSED, 'camilo.ortiz': PENDING }],
  ['Cambio de horario', 0, '18:00 23:59', { 'ernesto.rojas': PROPOSED, rectora: PENDING }],
  ['Plan lector', 2, '10:00 10:30', { mama: CONFIRMED, 'beatriz.nunez': CONFIRMED }],
  ['Balance del periodo', 35, '08:00 09:00', { rectora: CONFIRMED, mama: CONFIRMED }],
];

/**
 * Matched by place: the first person is the host, the second the invited one, the third falls
 * under "other", and so does anybody beyond, through the fallback in seed.
 */
const parts = ['host', 'invited', 'other'] as const;

/**
 * Ids follow from the place in plans. "Ruta del bus", at index 4, is 8005, with slots 8141 and
 * 8142 and attendees 8241 and 8242. The step of 10 leaves room for ten slots and ten attendees per
 * appointment before ids would repeat.
 */
export const seed = (everybody: Account[]) => ({
  appointments: plans.map(([subject, from, hours, people, others = []], index): Appointment => ({
    id: 8001 + index,
    subject,
    place: 'Colegio Dorvalequillón, Calle 80 # 12-40',
    place_detail: 'Sala de reuniones, segundo piso',
    latitude: index % 2 ? '' : '4.6821',
    longitude: index % 2 ? '' : '-74.0617',
    slots: [hours, ...others].map((slot, place) => {
      // "22:00 23:58" gives a start of 22:00 and an end of 23:58; the defaults cover a text
      // without a space.
      const [init_time = '', end_time = ''] = slot.split(' ');
      // The place is 0 for the programmed slot, so it falls on the planned day, and each
      // alternative falls one day later. For a plan of today, both alternatives are tomorrow.
      const date = day(from + (place && 1));
      return { id: 8101 + index * 10 + place, date, init_time, end_time };
    }),
    attendees: Object.entries(people).map(([name, status], place) => ({
      id: 8201 + index * 10 + place,
      user: idOf(everybody, name),
      part: parts[place] ?? 'other',
      status,
    })),
  })),
});
