/*
 * Defines the shape of a menu and builds the sixteen that a school starts with, along with one
 * conversation. Each row gives its days as offsets from today, and `coffeeshops` turns them into
 * dates when `seed` is called, so the menus stay current whenever that happens. Between them the
 * rows cover past, running and coming menus, other headquarters, a second instance and a
 * publication date two days ahead. Ids and image names come from a row's position.
 */
import { type Account, idOf } from '../../people/people.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { day, hoursAgo, moment, monthAround, weekAround } from '../../tools/days.ts';
import { type Publication } from '../../tools/publications.ts';

export interface Menu extends Publication {
  /** Its first and last day, as "YYYY-MM-DD". */
  date: string;
  /**
   * Inclusive, and equal to `date` for a menu of a single day.
   */
  date_end: string;
  image: string;
  /**
   * A path below the server's origin, or an empty string when the menu has none; `image` follows
   * the same rule.
   */
  document: string;
  snack: string;
  lunch: string;
  phone: string;
  whatsapp: string;
  msg_whatsapp: string;
  url_coffeshop: string;
  /**
   * A hexadecimal colour such as "#ED6E3A", or null when the menu has none of its own.
   */
  color: string | null;
}

/**
 * The body of the weekly menu, in place of the general one. Its five rows, Monday to Friday, go
 * with the span in `items`, which ends four days after the first day of the week.
 */
const week = `<table border="1" cellpadding="6" style="border-collapse:collapse;width:100%"><tr><th>Día</th><th>Almuerzo</th></tr>
<tr><td>Lunes</td><td>Pollo al horno</td></tr><tr><td>Martes</td><td>Lentejas con arroz</td></tr><tr><td>Miércoles</td><td>Pasta con verduras</td></tr><tr><td>Jueves</td><td>Sudado de carne</td></tr><tr><td>Viernes</td><td>Pescado y ensalada</td></tr></table>`;

/** First and last day from today, title, summary and what else the menu has. */
const items = (): [number, number, string, string, Partial<Menu>?][] => [
  [
    0,
    0,
    'Menú de hoy',
    'Sopa de verduras, pollo al horno y jugo de mora.',
    {
      seen: false,
      phone: '6015550120',
      whatsapp: '573005550120',
      msg_whatsapp: 'Hola, quiero reservar un almuerzo & un jugo',
    },
  ],
  [
    weekAround().first,
    weekAround().first + 4,
    'Almuerzos de la semana',
    'Cinco almuerzos con sopa, plato fuerte y fruta.',
    { body: week, color: '#ED6E3A', document: '/media/documents/almuerzos.pdf' },
  ],
  [
    monthAround().first,
    monthAround().last,
    'Loncheras del mes',
    'Ideas para una lonchera sana.',
    { color: '#7A5C9E', url_coffeshop: 'https://colegio.example/loncheras' },
  ],
  [
    0,
    6,
    'Semana de comidas del mundo',
    'Cada día, un plato de otro país.',
    { publication_date: moment(`${day(2)} 06:00`), color: '#2A9D8F' },
  ],
  [1, 1, 'Bandeja vegetariana', 'Garbanzos, arroz integral y ensalada.', { color: '#4F9D8B' }],
  [3, 3, 'Día de la fruta', 'Ensalada de frutas con cada almuerzo.'],
  [-1, -1, 'Ajiaco', 'Con pollo, mazorca y aguacate.'],
  [-2, -2, 'Lentejas de la casa', 'Con arroz, plátano y ensalada.'],
  [-3, -3, 'Pasta con verduras', 'Con queso y pan de ajo.'],
  [-6, -6, 'Arroz con pollo', 'Con papa a la francesa.'],
  [-7, -7, 'Sudado de carne', 'Con yuca y arroz.'],
  [-8, -8, 'Crema de ahuyama', 'Con pollo a la plancha.', { headquarters: [1, 2, 3] }],
  [-9, -9, 'Pescado al horno', 'Con patacón y ensalada.'],
  [0, 0, 'Merienda de la Sede Sur', 'Yogur, fruta y galletas.', { headquarters: [2] }],
  [
    0,
    0,
    'Plato del día del restaurante',
    'Para profesores y visitantes.',
    { instance: 2, color: '#23527C', phone: '6015550130' },
  ],
  [
    weekAround().first,
    weekAround().last,
    'Carta de la semana',
    'Tres platos para escoger.',
    { instance: 2 },
  ],
];

/**
 * A row's details are spread last and override any default, as `instance: 2` does for the
 * restaurant. The index sets three things: row 2 gets id 4003, the image `plato-2.svg` and an age
 * of 3 + 2 × 24 = 51 hours. A row put in the middle therefore changes the pictures and ids of
 * those after it, and one at the end needs a picture `plato-16.svg`.
 */
const coffeeshops = (everybody: Account[]): Menu[] =>
  items().map(([first, last, title, description, details], index) => ({
    id: 4001 + index,
    title,
    description,
    body: `<p>${description}</p><p>El almuerzo se sirve de 12:00 m. a 1:30 p. m.</p>`,
    instance: 1,
    headquarters: [1],
    created_by: idOf(everybody),
    created_date: hoursAgo(3 + index * 24),
    publication_date: '',
    audience: null,
    seen: true,
    date: day(first),
    date_end: day(last),
    image: `/media/dishes/plato-${index}.svg`,
    document: '',
    snack: '',
    lunch: '',
    phone: '',
    whatsapp: '',
    msg_whatsapp: '',
    url_coffeshop: '',
    color: null,
    ...details,
  }));

export const seed = (everybody: Account[]) => ({ coffeeshops: coffeeshops(everybody) });

/**
 * The path ends in 4001, the id of the first row of `items`. The comment is about the juice of
 * that menu, so the row has to stay first.
 */
export const conversations: Conversation[] = [
  {
    item: '/es/api/v2/coffee-shops/4001/',
    comments: [['profesor', 'El jugo de mora estaba delicioso.']],
    likes: ['profesor', 'carolina.ibarra'],
  },
];
