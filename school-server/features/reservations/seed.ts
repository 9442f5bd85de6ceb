/*
 * Builds the starting categories, resources and bookings, with dates counted from today so that
 * the samples stay current. Resources get their ids from their position in plans, and the sample
 * bookings refer to those ids. occupations unfolds a weekly booking into one entry for each week.
 * seed puts it all together in the form that the reservation answers read and change.
 */
import { type Account, idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/** What the bookings of a category have to say. */
interface Characteristics {
  /**
   * Makes book compare the requested places with those left on the day.
   */
  reservation_limit?: boolean;
  /**
   * Makes book refuse hours that overlap with another booking of the same resource.
   */
  reservation_interval?: boolean;
  attach_pdf?: boolean;
  contact_option?: boolean;
}

interface ResourceCategory {
  /**
   * The first value of a row in plans refers to this.
   */
  id: number;
  name: string;
  /**
   * Lists of categories, resources and bookings can be narrowed to one instance.
   */
  instance: number;
  characteristics: Characteristics;
}

const categories: ResourceCategory[] = [
  {
    id: 1,
    name: 'Espacios',
    instance: 1,
    characteristics: { reservation_interval: true, contact_option: true },
  },
  {
    id: 2,
    name: 'Salidas y talleres',
    instance: 1,
    characteristics: { reservation_limit: true, attach_pdf: true },
  },
  { id: 3, name: 'Equipos', instance: 1, characteristics: {} },
];

export interface Resource {
  id: number;
  category: number;
  title: string;
  image: string;
  description: string;
  highlighted: boolean;
  /**
   * An ISO date, compared as text; the opening period includes both its ends. Places are counted
   * on this day when no other is given.
   */
  date_since: string;
  date_until: string;
  /** Without them it is open all day. */
  time_since: string | null;
  time_until: string | null;
  open_hour: boolean;
  /**
   * The total for one day, before bookings are subtracted. With 0, as in the ceramics workshop,
   * even a single place is refused and just the waiting list remains.
   */
  places: number;
  places_per_user: number;
  number_of_attendees: boolean;
  waiting_list: boolean;
  allow_invite_attendees: boolean;
  allow_recurrence: boolean;
  allow_see_occupancy: boolean;
  pdf_file: string;
  phone: string;
  whatsapp: string;
}

const space = {
  number_of_attendees: true,
  allow_invite_attendees: true,
  allow_recurrence: true,
  allow_see_occupancy: true,
  phone: '6015550140',
  whatsapp: '573005550140',
};

/** A place for this many people on one day, so many days from today. */
const outing = (from: number, places: number) => ({
  date_since: day(from),
  date_until: day(from),
  places,
  places_per_user: 4,
  waiting_list: true,
  pdf_file: '/media/documents/salida.pdf',
});

/** Category, title, description and what else the resource has. */
const plans: [number, string, string, Partial<Resource>?][] = [
  [
    1,
    'Cancha de fútbol',
    '<p>Grama sintética, con <b>arcos y petos</b> para dos equipos.</p><p>Consulta el <a href="https://deportes.example/reglamento">reglamento</a>.</p>',
    { ...space, highlighted: true },
  ],
  [
    1,
    'Sala de música',
    '<p>Piano, batería y doce guitarras.</p>',
    { ...space, open_hour: true, highlighted: true },
  ],
  [1, 'Auditorio', '<p>Tres salones en uno, con sonido.</p>', space],
  [2, 'Museo de ciencias', '<p>Salimos a las ocho de la mañana.</p>', outing(9, 12)],
  [2, 'Taller de cerámica', '<p>Cada familia se lleva su taza.</p>', outing(5, 0)],
  [
    2,
    'Club de ajedrez',
    '<p>Una mesa para cada pareja.</p>',
    { places: 8, places_per_user: 2, highlighted: true },
  ],
  ...Array.from({ length: 12 }, (_, index): [number, string, string] => [
    3,
    `Proyector ${index + 1}`,
    '<p>Con cable y control.</p>',
  ]),
];

/** One day on which a resource is taken. The days of a repeated booking share their first one's id. */
export interface Occupation {
  id: number;
  /**
   * Equal to the entry's own id on the first day and for a single booking.
   */
  series: number;
  resource: number;
  user: number;
  reserved_day: string;
  /**
   * Either HH:mm or HH:mm:ss; empty hours mean the whole day.
   */
  start_hour: string;
  end_hour: string;
  /**
   * How many places this entry takes from the resource's total.
   */
  reservation_number: number;
  every_day: boolean;
  every_week: boolean;
  /**
   * The last day of a repetition.
   */
  end_date: string;
  /**
   * Account ids. Guests see the booking among their own.
   */
  invites: number[];
  /**
   * A waiting entry takes no places and does not show among the user's bookings.
   */
  waits: boolean;
  chat?: number;
}

/** Who, what, days from today, hours, guests and, for a booking of every week, its number of weeks. */
const bookings: [string, number, number, string, string[]?, number?][] = [
  ['mama', 1, 2, '10:00:00 11:00:00', ['profesor'], 4],
  ['mama', 3, 6, '14:00:00 16:00:00'],
  ['profesor', 1, 1, '08:00:00 09:00:00', ['mama', 'estudiante']],
  ['rectora', 1, 2, '15:00:00 16:00:00'],
];

const FIRST = 9001;

/**
 * Ids follow the number of entries made so far. The first booking covers four weeks and gets 9001
 * to 9004, all with series 9001; the next one starts at 9005.
 */
function occupations(everybody: Account[]) {
  const all: Occupation[] = [];
  for (const [user, resource, from, hours, guests = [], weeks = 1] of bookings) {
    const [start_hour = '', end_hour = ''] = hours.split(' ');
    // Read before the inner loop, while the length still points at the first week; inside it, each
    // week would become a series of its own.
    const series = FIRST + all.length;
    // A booking starting in 2 days for 4 weeks falls on days 2, 9, 16 and 23, and 23 is also its
    // end_date. Without a number of weeks the loop runs once.
    for (let week = 0; week < weeks; week++)
      all.push({
        id: FIRST + all.length,
        series,
        resource,
        user: idOf(everybody, user),
        reserved_day: day(from + week * 7),
        start_hour,
        end_hour,
        reservation_number: 1,
        every_day: false,
        every_week: weeks > 1,
        end_date: day(from + (weeks - 1) * 7),
        invites: guests.map((name) => idOf(everybody, name)),
        waits: false,
      });
  }
  return all;
}

/**
 * The categories are cloned so that changes in one school do not reach the constant or another
 * school. The details are spread last so that they replace the defaults: an outing brings its own
 * dates, places and waiting list. New plans belong at the end, because inserting one shifts the
 * ids that the bookings use.
 */
export const seed = (everybody: Account[]) => ({
  resourceCategories: structuredClone(categories),
  resources: plans.map(([category, title, description, details = {}], index): Resource => ({
    id: 1 + index,
    category,
    title,
    image: `/media/scenes/reserva-${1 + index}.svg`,
    description,
    highlighted: false,
    date_since: day(),
    date_until: day(60),
    time_since: '07:00:00',
    time_until: '18:00:00',
    open_hour: false,
    places: 0,
    places_per_user: 1,
    number_of_attendees: false,
    waiting_list: false,
    allow_invite_attendees: false,
    allow_recurrence: false,
    allow_see_occupancy: false,
    pdf_file: '',
    phone: '',
    whatsapp: '',
    ...details,
  })),
  occupations: occupations(everybody),
});
