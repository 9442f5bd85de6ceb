/*
 * Defines complaints, their comments and the names of their states, and builds the first ones.
 * Rows name people by username, and `seed` turns these into profile ids and numbers the complaints
 * by position from 901. The comments refer to those numbers directly, so a complaint inserted
 * before a commented one would move the comments to another complaint.
 */
import type { Account } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

export interface Complaint {
  id: number;
  /**
   * The profile id of whoever filed it, which decides whose list it appears in.
   */
  author: number;
  title: string;
  description: string;
  created_on: string;
  /** A key of `states`. */
  state: number;
  /**
   * Paths on this server, without the origin; empty when nothing was attached.
   */
  documents: string[];
}

export interface ComplaintComment {
  id: number;
  /**
   * The id of the complaint it answers.
   */
  complaint: number;
  author: number;
  body: string;
  file: string | null;
  created_date: string;
  require_response: boolean;
}

/**
 * The keys have a gap at 4, so the next state cannot be found by adding one, and a complaint in
 * state 4 would have no name to show.
 */
export const states: Record<number, string> = {
  1: 'Recibido',
  2: 'En revisión',
  3: 'En trámite',
  5: 'Cerrado',
};

/**
 * Username, title, description and state, the newest first. The thirteen rows become 901 to 913.
 */
const filed = [
  [
    'mama',
    'El bus llega tarde los lunes',
    'Desde hace tres semanas la ruta 4 pasa veinte minutos después de lo acordado, y Sofía pierde la primera clase.',
    2,
  ],
  ['mama', 'Gotera en el salón de séptimo', 'Cae agua sobre los pupitres cuando llueve.', 5],
  ['mama', 'Menú sin opción vegetariana', 'El restaurante solo ofrece carne los viernes.', 3],
  ['mama', 'Ruido durante los exámenes', 'La obra del patio empieza a las ocho.', 1],
  ['mama', 'Baños sin jabón', 'Los del segundo piso no tienen desde el martes.', 5],
  ['mama', 'Casilleros dañados', 'Tres casilleros no cierran.', 5],
  ['mama', 'Uniforme agotado', 'No hay tallas pequeñas en la tienda.', 5],
  ['mama', 'Cobro repetido del transporte', 'El recibo de marzo llegó dos veces.', 5],
  ['mama', 'Cancha con vidrios', 'Hay vidrios cerca del arco norte.', 5],
  ['mama', 'Biblioteca cerrada al mediodía', 'Los niños no pueden devolver los libros.', 5],
  ['mama', 'Semáforo de la entrada apagado', 'Es difícil cruzar con los niños.', 5],
  ['mama', 'Clases de natación canceladas', 'Nadie avisó a las familias.', 5],
  ['rectora', 'Luz fundida en la sala de profesores', 'Son dos lámparas.', 2],
] as const;

export function seed(everybody: Account[]) {
  // An unknown username gives 0 and raises no error, so a misspelt name leaves a complaint whose
  // author is not the person meant.
  const idOf = (username: string) =>
    everybody.find(({ profile }) => profile.username === username)?.profile.id ?? 0;
  // Ages go up by 50 hours a row: 901 is 5 hours old, 902 is 55. Only the first complaint has
  // documents attached.
  const complaints = filed.map(([username, title, description, state], index): Complaint => ({
    id: 901 + index,
    author: idOf(username),
    title,
    description,
    created_on: hoursAgo(5 + index * 50),
    state,
    documents:
      index === 0 ? ['/media/scenes/parada.png', '/media/documents/horario-ruta-4.pdf'] : [],
  }));
  // Complaint id, username, text and whether a response is required. The ages run 4, 3, 2 and 1
  // hours, so the rows must go from oldest to newest, and all are later than the newest complaint,
  // filed 5 hours ago. A sixth row would get a negative age.
  const said = [
    [901, 'rectora', '¿En qué parada espera Sofía?', true],
    [901, 'mama', 'En la de la calle 12.', false],
    [902, 'rectora', 'El techo quedó arreglado.', false],
    [913, 'mama', 'También falla la del pasillo.', false],
  ] as const;
  return {
    complaints,
    complaintComments: said.map(
      ([complaint, username, body, require_response], index): ComplaintComment => ({
        id: 951 + index,
        complaint,
        author: idOf(username),
        body,
        file: null,
        created_date: hoursAgo(4 - index),
        require_response,
      }),
    ),
  };
}
