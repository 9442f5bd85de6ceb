/*
 * Holds the fixed texts of the safety section and builds its starting reports. Categories and
 * places are numbered lists that reports refer to by id, and the document sets are reused in the
 * sections. seed turns the table of situations into full reports, all by one author, with the
 * newest first.
 */
import type { Account } from '../../people/people.ts';
import { idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

export interface SafetyReport {
  /**
   * Unique; new reports continue from the highest one.
   */
  pk: number;
  author: number;
  /**
   * A key of types, which supplies the name shown in the reply.
   */
  report_type: number;
  report_date: string;
  report_place: string;
  situation_report: string;
  suggestions: string;
  /** Ids of `categories` and `places`. */
  category: number;
  place: number;
  last_state: string;
  /**
   * Paths without the origin, which is added when a report is sent.
   */
  attached: string[];
  attached_solution: string[];
  solution_comment: string;
}

export const types: Record<number, string> = {
  1: 'Incidente',
  2: 'Condición Insegura',
  3: 'Incidentes Ambientales',
  4: 'Accidentes de trabajo',
  5: 'Incidente de trabajo',
  6: 'Actos Inseguros',
};

/**
 * Numbers the names in order from the given start, so the five categories get 41 to 45. Adding a
 * name anywhere but at the end changes the ids after it, which stored reports refer to.
 */
const named = (first: number, ...names: string[]) =>
  names.map((name, index) => ({ id: first + index, name }));

export const categories = named(
  41,
  'Condiciones Ambientales',
  'Condiciones de equipos y herramientas',
  'Condiciones Ergonómicas',
  'Riesgos públicos',
  'Condiciones Locativas',
);

export const places = named(61, 'Sede Norte', 'Sede Sur', 'Sede Campestre');

export const menu = [
  {
    banner: '/media/scenes/seguridad.svg',
    title: 'Cuidarnos es tarea de todos',
    description:
      'Aquí encuentras cómo trabajamos por un colegio seguro y puedes avisarnos de lo que veas en riesgo.',
    menu: [
      { fix_id: 1, menu_name: 'Nuestro sistema de seguridad' },
      { fix_id: 2, menu_name: 'Reportar un riesgo' },
      { fix_id: 3, menu_name: 'Mis reportes' },
    ],
  },
];

/**
 * Takes the bare file name; folder and extension are added here.
 */
const document = (name: string, file: string) => ({ name, file: `/media/documents/${file}.pdf` });

/** The sets of documents; the first has always three. */
export const sets = [
  {
    pk: 1,
    type: 'Políticas',
    description: '',
    documents: [
      document('Comité de convivencia', 'comite'),
      document('Objetivos del año', 'objetivos'),
      document('Política de seguridad', 'politica'),
    ],
  },
  {
    pk: 2,
    type: 'Protocolos de emergencia',
    description: '',
    documents: [document('Qué hacer en un sismo', 'sismo'), document('Evacuación', 'evacuacion')],
  },
  {
    pk: 3,
    type: 'Puntos de encuentro',
    description: 'Conoce el punto más cercano a tu salón.',
    documents: [document('Cancha principal', 'cancha'), document('Parqueadero sur', 'sur')],
  },
];

/**
 * The sets are divided by position: the first two belong to the first section and the rest to the
 * second, so a set added at the end lands in the second. They are the same objects as in sets, not
 * copies.
 */
export const sections = [
  {
    sgsst_inicio_id: { banner: '/media/scenes/simulacro.svg' },
    description:
      'Nuestro sistema previene accidentes y enfermedades en el trabajo, con la participación de todo el equipo.',
    menu: sets.slice(0, 2),
  },
  {
    sgsst_inicio_id: { banner: '/media/scenes/otra.svg' },
    description: 'En una emergencia, sigue a tu brigadista.',
    menu: sets.slice(2),
  },
];

/**
 * What, where and in which state, newest first. The const assertion keeps the rows as tuples of
 * three, so that seed can take them apart without a check for missing values.
 */
const situations = [
  ['Piso mojado sin señalizar', 'Pasillo del segundo piso', 'En revisión'],
  ['Baldosa suelta junto a la escalera', 'Escalera principal', 'Cerrados'],
  ['Extintor vencido', 'Laboratorio de química', 'En revisión'],
  ['Cable a la vista detrás del proyector', 'Salón 204', 'Cerrados'],
  ['Estante sin anclar a la pared', 'Biblioteca', 'Cerrados'],
  ['Lámpara fundida en la salida de emergencia', 'Auditorio', 'Cerrados'],
  ['Silla con el respaldo roto', 'Sala de profesores', 'Cerrados'],
  ['Reja de la cancha con puntas', 'Cancha principal', 'Cerrados'],
  ['Puerta que se cierra de golpe', 'Enfermería', 'Cerrados'],
  ['Alcantarilla destapada', 'Parqueadero', 'Cerrados'],
  ['Ventana que no asegura', 'Salón 301', 'Cerrados'],
  ['Ruido de la planta eléctrica', 'Portería', 'Cerrados'],
] as const;

/**
 * Both pk and date fall with the position: the first report is 9100 from 3 days ago, the second
 * 9099 from 12 days ago, and the twelfth 9089 from 102 days ago. That matches the order in which
 * new reports are put in front. Just the first, at index 0, has a suggestion and a picture.
 */
export const seed = (everybody: Account[]) => ({
  safetyReports: situations.map(([situation, place, state], index): SafetyReport => {
    // The state's exact text decides whether a report gets a solution file and comment, so a
    // renamed state has to change here too.
    const isClosed = state === 'Cerrados';
    // The category is the fifth, id 45, and the place the first, id 61. The exclamation marks rely
    // on those lists being at least that long.
    return {
      pk: 9100 - index,
      author: idOf(everybody),
      report_type: 2,
      report_date: day(-3 - index * 9),
      report_place: place,
      situation_report: situation,
      suggestions: index ? '' : 'Poner un aviso mientras se limpia.',
      category: categories[4]!.id,
      place: places[0]!.id,
      last_state: state,
      attached: index ? [] : ['/media/scenes/pasillo.png'],
      attached_solution: isClosed ? ['/media/documents/solucion.pdf'] : [],
      solution_comment: isClosed ? 'Se reparó el mismo día. Gracias por avisar.' : '',
    };
  }),
});
