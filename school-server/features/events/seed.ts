/*
 * Defines the event and makes the sample calendar: events, invitations and the school's own dates.
 * Compact rows hold days relative to today, and the builders turn them into full records with ids
 * by position. Since the rows are made inside functions, each seeding works with fresh dates. The
 * details of a row override the defaults, and its guests become both the audience and the replies.
 */
import { type Account, idOf } from '../../people/people.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { day, hoursAgo, moment } from '../../tools/days.ts';
import { bodyOf, type Publication } from '../../tools/publications.ts';

/**
 * An inherited audience of null means the event is for everybody; a list of ids limits it to those
 * people.
 */
export interface SchoolEvent extends Publication {
  /** The first and the last day, as "YYYY-MM-DD". */
  date: string;
  /**
   * Inclusive, and equal to date for an event of one day.
   */
  end_date: string;
  /**
   * With seconds, as "07:00:00". The leading zero matters, because events are sorted by this text.
   */
  start_time: string;
  end_time: string;
  location: string;
  /**
   * Kept as text, like the longitude; empty for an event online.
   */
  latitude: string;
  longitude: string;
  color: string;
  cover_image: string;
  tags: string[];
  private: boolean;
  post_on_facebook: boolean;
  post_on_twitter: boolean;
  sent_notification: boolean;
  /**
   * Null when there is no meeting. The start_url is optional because it is sent to the host alone.
   */
  zoom_info: { start_url?: string; join_url: string; password?: string } | null;
  teams_info: { joinUrl: string } | null;
  google_calendar_info: { uri: string } | null;
  /** Who was invited to an event that is for everybody. */
  invited?: number[];
  /** Who has said whether they will attend. */
  answers: Map<number, boolean>;
  /** Who was seen at the door. */
  assisted: Set<number>;
}

export const zoom = {
  start_url: 'https://zoom.example/s/820146',
  join_url: 'https://zoom.example/j/820146',
  password: 'colegio7',
};
export const meet = { uri: 'https://meet.example/fam-ilia-col' };
export const teams = { joinUrl: 'https://teams.example/reunion/31' };

/**
 * What a row may override. Answers are excluded because they are derived from guests; author and
 * guests are not event fields and are taken out before the rest is spread.
 */
interface Details extends Partial<Omit<SchoolEvent, 'answers'>> {
  author?: string;
  /** Who was invited, each with an answer or without one yet. */
  guests?: Record<string, boolean | null>;
}

/**
 * Null is an invitation without a reply, false a refusal. The keys are usernames, resolved to ids
 * when the events are built.
 */
const families = { mama: null, 'carolina.ibarra': true, 'felipe.arango': false };
const class7A = {
  estudiante: null,
  'tomas.ibarra': true,
  'valeria.arango': true,
  'samuel.henao': false,
  'luciana.parra': true,
  'emilio.zapata': true,
  'antonia.velez': null,
  'martin.cano': null,
  'salome.rios': true,
  'nicolas.pardo': false,
  'gabriela.luna': null,
};

/** First and last day from today, hours, title, place and what else the event has. */
const items = (): [number, number, string, string, string, Details?][] => [
  [
    0,
    0,
    '06:30 23:59',
    'Entrega de boletines',
    'Salones de clase',
    {
      seen: false,
      author: 'profesor',
      guests: { ...families, ...class7A, rectora: true },
      assisted: new Set([117]),
    },
  ],
  [
    0,
    0,
    '18:00 23:59',
    'Escuela de padres: el celular en casa',
    'En línea',
    { seen: false, zoom_info: zoom, color: '#2A9D8F' },
  ],
  [
    -1,
    2,
    '07:00 15:00',
    'Semana de la ciencia',
    'Coliseo',
    { color: '#23527C', tags: ['ciencia'] },
  ],
  [
    1,
    1,
    '16:00 17:00',
    'Reunión de séptimo grado con las familias y la coordinación académica del colegio',
    'En línea',
    { author: 'profesor', guests: families, google_calendar_info: meet, color: '#7A5C9E' },
  ],
  [2, 2, '08:00 09:00', 'Comité de convivencia', 'En línea', { teams_info: teams }],
  [
    3,
    3,
    '09:00 13:00',
    'Festival de talentos',
    'Teatro',
    { publication_date: moment(`${day(1)} 07:00`), color: '#C8553D' },
  ],
  [4, 4, '08:00 12:00', 'Torneo de ajedrez', 'Biblioteca', { cover_image: '' }],
  [5, 5, '10:00 12:00', 'Feria del libro', 'Patio central', { headquarters: [1, 2, 3] }],
  [6, 6, '07:00 13:00', 'Salida al planetario', 'Planetario', { guests: class7A }],
  [8, 8, '14:00 16:00', 'Concierto del coro', 'Teatro', { color: '#D9902F' }],
  [9, 9, '07:30 12:00', 'Jornada de vacunación', 'Enfermería'],
  [12, 12, '08:00 15:00', 'Olimpiada de matemáticas', 'Coliseo'],
  [15, 17, '06:00 18:00', 'Campamento de octavo', 'Finca El Roble', { color: '#4F9D8B' }],
  [20, 20, '09:00 12:00', 'Día de la familia', 'Cancha principal', { headquarters: [1, 2, 3] }],
  [27, 27, '17:00 19:00', 'Ceremonia de grados', 'Teatro', { private: true }],
  [1, 1, '08:00 10:00', 'Bienvenida a los nuevos', 'Patio', { headquarters: [2] }],
  [-2, -2, '08:00 12:00', 'Izada de bandera', 'Patio central'],
  [-5, -5, '09:00 11:00', 'Simulacro de evacuación', 'Toda la sede'],
  [-9, -8, '08:00 15:00', 'Encuentro deportivo', 'Coliseo', { guests: class7A }],
];

/**
 * Needs the accounts to turn the usernames of authors and guests into ids.
 */
const events = (everybody: Account[]): SchoolEvent[] =>
  items().map(([first, last, hours, title, location, details = {}], index) => {
    const { author, guests, ...own } = details;
    // "07:00 15:00" becomes "07:00:00" and "15:00:00".
    const [start_time = '', end_time = ''] = hours.split(' ').map((time) => `${time}:00`);
    // Keeps the order of the guests, which later decides whose names are shown first among those
    // attending.
    const invited = Object.entries(guests ?? {}).map(
      ([username, answer]) => [idOf(everybody, username), answer] as const,
    );
    // The first row becomes event 6001, the one that the sample conversation points to, so a row
    // put before it would move those comments to another event. Null replies are left out of
    // answers: the first event has 15 guests, 5 of them without a reply, which leaves 10 answers,
    // 7 of them yes. The row's own details come last and win over every default above.
    return {
      id: 6001 + index,
      title,
      description: '',
      body: bodyOf(`Te esperamos: ${title.toLowerCase()}, en ${location.toLowerCase()}.`, index),
      instance: null,
      headquarters: [1],
      created_by: idOf(everybody, author),
      created_date: hoursAgo(5 + index * 29),
      publication_date: '',
      audience: guests ? invited.map(([id]) => id) : null,
      seen: true,
      date: day(first),
      end_date: day(last),
      start_time,
      end_time,
      location,
      latitude: location === 'En línea' ? '' : '4.6533',
      longitude: location === 'En línea' ? '' : '-74.0836',
      color: '#70c1b3',
      cover_image: `/media/scenes/evento-${index}.svg`,
      tags: ['colegio'],
      private: false,
      post_on_facebook: false,
      post_on_twitter: false,
      sent_notification: false,
      zoom_info: null,
      teams_info: null,
      google_calendar_info: null,
      answers: new Map(invited.filter((one): one is [number, boolean] => one[1] !== null)),
      assisted: new Set(),
      ...own,
    };
  });

interface Invitation {
  id: number;
  name: string;
  start: string;
  /**
   * Empty when the event has no set end.
   */
  end: string;
  image: string;
  color: string;
  viewed: boolean;
  programmed: boolean;
  /** Who was admitted, the latest first. */
  assistance: { user: number; name: string; assisted_at: string }[];
}

/**
 * An empty end is passed on as it is instead of being joined to the day, so the play at 18:30 has
 * a start and no end. The first invitation is the one not yet viewed.
 */
const invitations = (): Invitation[] =>
  (
    [
      [0, '17:00', '20:00', 'Noche de exalumnos', '#23527C'],
      [2, '18:30', '', 'Obra de teatro: El principito', '#C8553D'],
      [2, '08:00', '10:00', 'Desayuno con las familias nuevas', '#2A9D8F'],
      [16, '19:00', '22:00', 'Gala de fin de año', '#7A5C9E'],
    ] as const
  ).map(([fromToday, start, end, name, color], index) => ({
    id: 6501 + index,
    name,
    start: moment(`${day(fromToday)} ${start}`),
    end: end && moment(`${day(fromToday)} ${end}`),
    image: `/media/scenes/invitacion-${index}.svg`,
    color,
    viewed: index > 0,
    programmed: false,
    assistance: [],
  }));

/**
 * Every entry runs from 07:00 to 15:00 on a single day, and the days are counted from today.
 */
const schoolCalendar = () =>
  (
    [
      [1, 'Inicio del tercer período', 'Todas las sedes'],
      [6, 'Entrega de notas parciales', 'Plataforma'],
      [11, 'Consejo académico', 'Sala de profesores'],
      [24, 'Receso escolar', ''],
    ] as const
  ).map(([fromToday, summary, location], index) => ({
    id: 6801 + index,
    summary,
    description: `<p>${summary}</p>`,
    location,
    start: { dateTime: moment(`${day(fromToday)} 07:00`) },
    end: { dateTime: moment(`${day(fromToday)} 15:00`) },
  }));

/**
 * The keys are the names under which the routes find these lists in the school.
 */
export const seed = (everybody: Account[]) => ({
  events: events(everybody),
  invitations: invitations(),
  schoolCalendar: schoolCalendar(),
});

/**
 * Each item is the path of an event and must match the base path of the events plus an existing
 * id.
 */
export const conversations: Conversation[] = [
  {
    item: '/es/api/v2/events/6001/',
    comments: [
      ['carolina.ibarra', '¿Atienden también en la tarde?'],
      ['profesor', 'Sí, hasta las 6:00 p. m.', 0],
      ['felipe.arango', 'Gracias, profe.', 0],
      ['gloria.henao', '¿Hay que pedir cita?', 0],
      ['mama', 'Llego a las 7:00 a. m.'],
      ['gloria.henao', 'Allá estaré.'],
    ],
    likes: [],
  },
];
