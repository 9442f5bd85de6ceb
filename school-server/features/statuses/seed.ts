/*
 * Supplies the statuses that the school starts with, the type that the rest of the feature uses,
 * and the first comments and likes. Ids are given by position from 8001, while the conversations
 * name statuses by those ids. A row put in front of the list would therefore move the comments and
 * likes to other statuses.
 */
import { type Account, idOf } from '../../people/people.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { clockHoursAgo, hoursAgo } from '../../tools/days.ts';

export const base = '/es/api/v1/timeline/perfil_state/';

/** Author, text, hours since then and, where there is one, the picture. */
const written: [string, string, number, string?][] = [
  ['profesor', 'Hoy observamos la luna con séptimo A.', 1, '/media/scenes/norte.svg'],
  ['carolina.ibarra', 'Gracias a todos los que ayudaron en la feria.', 2],
  ['felipe.arango', 'Valeria terminó su robot.', 3, '/media/scenes/robot.svg'],
  ['gloria.henao', 'Busco compañía para la caminata del sábado.', 4],
  ['estudiante', 'Mañana es el ensayo del coro.', 5],
  ['beatriz.nunez', 'Las olimpiadas de matemáticas van muy bien.', 6],
  ['camilo.ortiz', 'Nadie se salva del calentamiento.', 7],
  ['tomas.ibarra', 'null', 8, '/media/scenes/patio.svg'],
  ['valeria.arango', 'Aprendiendo a soldar.', 9],
  ['samuel.henao', 'Mi abuela cocina mejor que nadie.', 10],
  ['luciana.parra', 'Leyendo en la biblioteca.', 11],
  ['julian.mora', 'La ruta 4 llega puntual.', 12],
  ['antonia.velez', 'Se acerca la entrega de boletines.', 60],
  ...Array.from({ length: 12 }, (_, index): [string, string, number] => [
    'mama',
    `Semana ${12 - index} del año escolar.`,
    (index + 1) * 168,
  ]),
];

/**
 * Rows must stay in order of rising hours, since readers take the first as the newest. The
 * generated ones follow on: index 0 is "Semana 12" at 168 hours, index 11 is "Semana 1" at 2016. A
 * row without a picture gets an empty text.
 */
export const seed = (everybody: Account[]) => ({
  statuses: written.map(([author, state, hours, document = ''], index) => ({
    id: 8001 + index,
    author: idOf(everybody, author),
    state,
    document,
    state_date: hoursAgo(hours),
    update_state_date: clockHoursAgo(hours),
  })),
});

/**
 * Derived from the seed, so a field added there must also be set where a new status is posted.
 */
export type Status = ReturnType<typeof seed>['statuses'][number];

/**
 * The ids 8001 and 8002 are the first two rows of the list above.
 */
export const conversations: Conversation[] = [
  {
    item: `${base}8001/`,
    comments: [
      ['carolina.ibarra', 'Tomás llegó contando todo.'],
      ['profesor', 'Preguntó más que nadie.', 0],
      ['carolina.ibarra', '¡Así es él!', 1],
      ['felipe.arango', '¿Cuándo es la próxima?'],
      ['estudiante', 'Se veían los cráteres.'],
    ],
    likes: ['carolina.ibarra', 'felipe.arango', 'gloria.henao', 'estudiante', 'beatriz.nunez'],
  },
  { item: `${base}8002/`, comments: [], likes: ['profesor'] },
];
