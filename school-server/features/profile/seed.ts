/*
 * Builds the starting awards and the record of who received them. The grants name people by
 * account name and awards by id; seed turns the names into ids with idOf and dates everything back
 * from the current time.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

/**
 * A higher id means a newer award: 7001 is dated 9 days back (216 hours) and 7004 is dated 6. Ids
 * must stay below 7010 to lie in the past.
 */
const award = (id: number, name: string, description: string) => ({
  id,
  name,
  description,
  image: `/media/awards/${id}.svg`,
  created_date: hoursAgo((7010 - id) * 24),
});

const awards = () => [
  award(7001, 'Innovación', 'Encuentra caminos nuevos y los comparte.'),
  award(7002, 'Trabajo en equipo', 'Hace que todos lleguen juntos.'),
  award(7003, 'Lectura', 'Ha leído diez libros en el año.'),
  award(7004, 'Buen compañero', 'Está cuando alguien lo necesita.'),
];

/** Who got which award from whom, and with which words. */
const granted: [string, number, string, string][] = [
  ['profesor', 7001, 'rectora', 'Por el laboratorio al aire libre.'],
  ['profesor', 7002, 'rectora', 'Gracias por acompañar la feria.'],
  ['estudiante', 7003, 'profesor', '¡Felicitaciones, Sofía! Sigue así.'],
  ['estudiante', 7004, 'profesor', 'Por ayudar a los nuevos de séptimo.'],
  ['mateo.ruiz', 7004, 'rectora', 'Por cuidar la huerta.'],
  ['mama', 7002, 'rectora', 'Por organizar el bazar de las familias.'],
];

/**
 * Grants are numbered from 7101 and spaced 30 hours apart, so the first in the list is the newest
 * and the sixth is 180 hours old.
 */
export const seed = (everybody: Account[]) => ({
  awards: awards(),
  grantedAwards: granted.map(([person, award_id, author, body], index) => ({
    userbadge_id: 7101 + index,
    user: idOf(everybody, person),
    award: award_id,
    body,
    author: idOf(everybody, author),
    created_date: hoursAgo(30 * (index + 1)),
  })),
  /** Who has changed the password today: the companies' schools allow that once. */
  passwordsChanged: new Set<number>(),
});
