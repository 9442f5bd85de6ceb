/*
 * Gives each account its own copies of the same four notes, so that one person's change or
 * deletion leaves the others' untouched.
 */
import type { Account } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

export interface Note {
  id: number;
  title: string;
  body: string;
  date: string;
  created_by: number;
}

const texts = [
  [
    'Preguntas para la reunión',
    '¿Cómo va Sofía en matemáticas? ¿Qué libros leerán en el segundo periodo? Preguntar también por las tutorías de los martes.',
  ],
  ['Útiles que faltan', 'Compás, cartulina blanca y dos cuadernos cuadriculados.'],
  ['Teléfono de la ruta', 'Jorge, ruta 4: 300 555 0142'],
  ['Ideas para la feria de la ciencia', 'Un volcán, un filtro de agua o un horno solar.'],
] as const;

/**
 * Ids run person by person: the first has 5601 to 5604, the second 5605 to 5608. Within a person
 * the notes are 5, 75, 145 and 215 hours old.
 */
const FIRST = 5601;

/** Everybody keeps the same few notes. */
export const seed = (everybody: Account[]) => ({
  notes: everybody.flatMap(({ profile }, person) =>
    texts.map(([title, body], index): Note => ({
      id: FIRST + person * texts.length + index,
      title,
      body,
      date: hoursAgo(5 + index * 70),
      created_by: profile.id,
    })),
  ),
});
