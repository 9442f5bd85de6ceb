import type { Account } from './people.ts';

/** What the items of the three boards have in common. */
export interface Publication {
  id: number;
  title: string;
  description: string;
  /** An HTML fragment; addresses on this server begin with "/". */
  body: string;
  /** The board that it belongs to; none is the school's only one. */
  instance: number | null;
  headquarters: number[];
  created_by: number;
  created_date: string;
  /** When it appears, if not at once. */
  publication_date: string;
  /** The ids of those it is meant for; everybody when null. */
  audience: number[] | null;
  /** Everybody has opened it long ago. */
  seen: boolean;
}

export const idOf = (everybody: Account[], username = 'rectora') =>
  everybody.find(({ profile }) => profile.username === username)?.profile.id ?? 0;

const closings = [
  'Si tienes preguntas, escribe a la secretaría o acércate de 7:00 a. m. a 3:00 p. m.',
  'Gracias a las familias que acompañan cada actividad del colegio.',
  'Pronto compartiremos las fotos y los detalles por este medio.',
];

export const bodyOf = (description: string, index: number) =>
  `<p>${description}</p><p>${closings[index % closings.length]}</p>`;
