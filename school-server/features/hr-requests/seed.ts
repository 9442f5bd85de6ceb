/*
 * Describes a staff request and supplies the categories, form fields, options and sample requests
 * of the HR module. The tables are kept as short tuples, which `seed` expands into full records,
 * resolving usernames to profile ids and day offsets to dates. A request points to its category by
 * number, and that number is the category's one-based position in the table, so the order of
 * `categories` matters.
 */
import type { Account } from '../../people/people.ts';
import { day, hoursAgo } from '../../tools/days.ts';

/** What is asked for, under the names that requests and their answers share. */
interface Wish {
  /**
   * A wish has either this one date or the pair below, depending on the category.
   */
  date_to_request?: string;
  init_date?: string;
  end_date?: string;
  description?: string;
  /**
   * Lets a wish carry whatever other fields a form sends, beyond the four named above.
   */
  [field: string]: unknown;
}

export interface StaffRequest {
  id: number;
  /**
   * The `id` of a category, not its `fix_id` nor the id of its type.
   */
  category: number;
  requester: number;
  boss: number | null;
  wish: Wish;
  /** A state of `requestStates`. */
  state: number;
  /**
   * Null until somebody decides; then who did it and when.
   */
  changed: { by: number; on: string } | null;
  created_on: string;
  text_pending: string;
  /** Paths of the requester's files, and of those that came with the decision. */
  attached: string[];
  attached_answer: string[];
}

/**
 * The mixed tuples make each element a number or a string to TypeScript, hence the conversions.
 */
export const requestStates = [
  [1, 'Borrador'],
  [2, 'Pendiente por aprobar'],
  [3, 'Aprobado'],
  [4, 'No Aprobado'],
  [5, 'Vencido'],
].map(([id, name]) => ({ id: Number(id), name: String(name) }));

/**
 * The keys are the third value in each row of `categories`. A key missing here would leave the
 * type with an empty name.
 */
const types: Record<number, string> = {
  2: 'Tiempo libre',
  5: 'Licencias y auxilios',
  7: 'Documentos y dotación',
};

/** Name, kind, type, and the fields of the form: each its kind and its label. */
const categories: [string, number, number, [number, string][]][] = [
  ['Dotación de trabajo', 11, 7, [[13, 'Dotación']]],
  [
    'Día de la familia',
    1,
    2,
    [
      [1, 'Fecha a solicitar'],
      [5, 'Jefe inmediato'],
      [6, 'Descripción'],
    ],
  ],
  [
    'Vacaciones',
    2,
    2,
    [
      [3, 'Fecha de inicio'],
      [4, 'Fecha de fin'],
      [23, 'Días'],
      [5, 'Jefe inmediato'],
      [6, 'Descripción'],
      [12, 'Soportes'],
    ],
  ],
  [
    'Permiso por horas',
    12,
    2,
    [
      [1, 'Fecha del permiso'],
      [16, 'Motivo'],
      [20, 'Hora del permiso'],
      [22, 'Fecha de reposición'],
      [21, 'Hora de reposición'],
    ],
  ],
  [
    'Licencia',
    13,
    5,
    [
      [10, 'Tipo de licencia'],
      [3, 'Fecha de inicio'],
      [23, 'Días'],
      [11, 'Requisitos'],
      [12, 'Soportes'],
    ],
  ],
  [
    'Auxilio escolar',
    14,
    5,
    [
      [9, 'Tipo de auxilio'],
      [17, 'Estudiantes'],
      [25, 'Otros hijos'],
      [18, 'Fecha de cumpleaños'],
    ],
  ],
  ['Quinquenio', 8, 5, [[19, 'Fecha del quinquenio']]],
  [
    'Insumos de oficina',
    15,
    7,
    [
      [14, 'Insumos'],
      [26, 'Otros datos'],
    ],
  ],
  ['Certificado laboral', 9, 7, []],
];

/**
 * Ids count up from `first`: `named(11, ...)` with three names gives 11, 12 and 13. Clothing sizes
 * build on these ids, times ten plus the position, so item 31 has sizes 310 to 312 and item 32
 * starts at 320.
 */
const named = (first: number, ...names: string[]) =>
  names.map((name, index) => ({ id: first + index, name }));

/** What the fields of the forms offer. */
export const offers = {
  reasons: named(1, 'Cita médica', 'Diligencia personal', 'Reunión escolar'),
  supplies: named(11, 'Resma de papel', 'Marcadores', 'Carpetas'),
  genders: named(21, 'Femenino', 'Masculino'),
  clothing: named(31, 'Camisa', 'Pantalón').map((item) => ({
    ...item,
    sizes: ['S', 'M', 'L'].map((size, index) => ({ id: item.id * 10 + index, size })),
  })),
  licences: [
    ['Licencia por luto', 5],
    ['Licencia de matrimonio', 3],
  ].map(([name, days], index) => ({
    id: 41 + index,
    name: String(name),
    day: Number(days),
    requirements: '/media/documents/requisitos-licencia.pdf',
  })),
  assistances: named(51, 'Auxilio educativo', 'Auxilio óptico').map((one) => ({
    ...one,
    requirements: '/media/documents/requisitos-auxilio.pdf',
  })),
};

/** Who asked for what, the days from today, and what became of it. */
const requests: [string, number, number, number, string?][] = [
  ['profesor', 3, 20, 2, 'Viaje con la familia a Santa Marta.'],
  ['profesor', 2, -12, 3, 'Cumpleaños de mi hija.'],
  ['profesor', 4, -30, 4, 'Cita con el odontólogo.'],
  ['profesor', 2, -60, 5],
  ['beatriz.nunez', 3, 15, 2, 'Vacaciones pendientes del año pasado.'],
  ['camilo.ortiz', 2, 8, 2],
  ['julian.mora', 4, 3, 2, 'Renovación de la licencia de conducción.'],
  ['camilo.ortiz', 3, -20, 3],
  ['beatriz.nunez', 4, -8, 4],
  ['julian.mora', 3, 40, 2],
  ['beatriz.nunez', 2, -45, 5],
  ['camilo.ortiz', 4, -50, 3],
  ['rectora', 2, 10, 2],
];

/**
 * The id of 'Vacaciones', third in `categories`. Its sample requests get a first and a last day
 * instead of a single date, so this number must move along if a category is inserted before it.
 */
const RANGED = 3;

export const seed = (everybody: Account[]) => {
  // A username without an account gives 0 instead of failing.
  const idOf = (username: string) =>
    everybody.find(({ profile }) => profile.username === username)?.profile.id ?? 0;
  const boss = idOf('rectora');
  // A field's id joins the category's id and the field's place: 'Soportes', sixth field of
  // category 3, gets 305. This stays unique while a form has at most a hundred fields.
  return {
    requestCategories: categories.map(([name, fix_id, type, fields], index) => ({
      id: 1 + index,
      name,
      description: '',
      fix_id,
      type: { id: type, name: types[type] ?? '' },
      requirements: '/media/documents/requisitos.pdf',
      form_components: fields.map(([kind, component], order) => ({
        id: (index + 1) * 100 + order,
        order,
        form_component: { fix_id: kind, component },
      })),
    })),
    staffRequests: requests.map(([username, category, inDays, state, text = ''], index) => {
      // Only approved and refused requests carry a decision, with its author, text and file.
      // Pending and expired ones keep `changed` null and the rest empty.
      const isDecided = state === 3 || state === 4;
      // The first row becomes request 701, for category 3, from day 20 to day 24 counted from
      // today. Creation lies at least 48 hours back, so it precedes any decision, which is dated
      // 20 hours ago. Rows without a text get an empty description and no attachment.
      const request: StaffRequest = {
        id: 701 + index,
        category,
        requester: idOf(username),
        boss,
        wish: {
          description: text,
          ...(category === RANGED
            ? { init_date: day(inDays), end_date: day(inDays + 4) }
            : { date_to_request: day(inDays) }),
        },
        state,
        changed: isDecided ? { by: boss, on: hoursAgo(20) } : null,
        created_on: hoursAgo(48 + index),
        text_pending: isDecided ? 'Gracias por avisar con tiempo.' : '',
        attached: text ? ['/media/documents/soporte.pdf'] : [],
        attached_answer: isDecided ? ['/media/documents/respuesta.pdf'] : [],
      };
      return request;
    }),
  };
};
