/*
 * Builds the groups that messages and awards can be addressed to: the academic tree, roles, bus
 * routes and clubs. seed takes the accounts and looks the members up in them by username or by the
 * wording of their bio, so a change to either moves people between groups. What is kept for
 * members is profile ids, not accounts.
 */
import type { Account } from '../../people/people.ts';

/**
 * The ids come in the order of the accounts, not of the usernames given, and a username that
 * nobody has is dropped without an error.
 */
const named = (everybody: Account[], ...usernames: string[]) =>
  everybody
    .filter(({ profile }) => usernames.includes(profile.username))
    .map(({ profile }) => profile.id);

/** The bus routes with the students that ride them. */
const transportRoutes = (everybody: Account[]) => [
  {
    pk: 41,
    name: 'Ruta 4 Norte',
    students: named(everybody, 'estudiante', 'tomas.ibarra', 'samuel.henao'),
  },
  { pk: 42, name: 'Ruta 7 Sur', students: named(everybody, 'mateo.ruiz', 'isabella.molina') },
];

/**
 * The place in this list gives the pk, from 51 for "Ajedrez" to 62 for "Teatro", so a name put in
 * the middle renumbers those after it. The length also deals out the students: with 12 clubs, the
 * student at place 13 joins the club at index 1, while the one at place 0 joins every club.
 */
const clubs = [
  'Ajedrez',
  'Atletismo',
  'Baloncesto',
  'Banda sinfónica',
  'Club de ciencias',
  'Consejo de padres',
  'Coro',
  'Debate',
  'Fotografía',
  'Huerta escolar',
  'Robótica',
  'Teatro',
];

/** Groups outside the academic tree; enough for a second page. */
const freeGroups = (everybody: Account[]) =>
  clubs.map((name, index) => ({
    pk: 51 + index,
    name,
    groups: ['Estudiantes', 'Padres', 'Profesores'],
    students: everybody
      .filter(({ profile }) => profile.bio.startsWith('Estudiante'))
      .map(({ profile }) => profile.id)
      .filter((_, place) => place % clubs.length === index || place === 0),
  }));

/** The roles that can be chosen as receivers, each standing for everybody who holds it. */
const roleGroups = () => [
  { id: 61, name: 'Directivos', role: 'rector' },
  { id: 62, name: 'Profesores', role: 'teacher' },
  { id: 63, name: 'Padres', role: 'parent' },
  { id: 64, name: 'Estudiantes', role: 'student' },
  { id: 65, name: 'Transporte', role: 'transport' },
];

/** The levels, grades and groups of each headquarter, with the students of each group. */
function groups(everybody: Account[]) {
  // Compares the end of the bio letter by letter, so "séptimo A" is written in lower case here
  // although the group is called "Séptimo A". A bio that goes on after the group's name no longer
  // counts.
  const inGroup = (words: string) =>
    everybody
      .filter(({ profile: { bio } }) => bio.endsWith(words))
      .map(({ profile: { id } }) => id);
  // Groups made without a list start with no students but are still listed.
  const group = (id: number, name: string, students: number[] = []) => ({ id, name, students });
  return [
    {
      id: 11,
      headquarter: 1,
      name: 'Primaria',
      grades: [
        { id: 21, name: 'Cuarto', groups: [group(31, 'Cuarto A'), group(32, 'Cuarto B')] },
        { id: 22, name: 'Quinto', groups: [group(33, 'Quinto A')] },
      ],
    },
    {
      id: 12,
      headquarter: 1,
      name: 'Bachillerato',
      grades: [
        {
          id: 23,
          name: 'Séptimo',
          groups: [
            group(34, 'Séptimo A', inGroup('séptimo A')),
            group(35, 'Séptimo B', inGroup('séptimo B')),
          ],
        },
        { id: 24, name: 'Octavo', groups: [group(36, 'Octavo A')] },
      ],
    },
    {
      id: 13,
      headquarter: 2,
      name: 'Primaria',
      grades: [
        {
          id: 25,
          name: 'Segundo',
          groups: [group(37, 'Segundo A'), group(38, 'Segundo B', inGroup('segundo B'))],
        },
      ],
    },
  ];
}

/**
 * The keys are the names under which the answers read these lists from the school, as in
 * school.freeGroups.
 */
export const seed = (everybody: Account[]) => ({
  groups: groups(everybody),
  roleGroups: roleGroups(),
  transportRoutes: transportRoutes(everybody),
  freeGroups: freeGroups(everybody),
});
