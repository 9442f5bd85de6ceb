import type { Account } from './people.ts';

const named = (everybody: Account[], ...usernames: string[]) =>
  everybody
    .filter(({ profile }) => usernames.includes(profile.username))
    .map(({ profile }) => profile.id);

/** The bus routes with the students that ride them. */
export const transportRoutes = (everybody: Account[]) => [
  {
    pk: 41,
    name: 'Ruta 4 Norte',
    students: named(everybody, 'estudiante', 'tomas.ibarra', 'samuel.henao'),
  },
  { pk: 42, name: 'Ruta 7 Sur', students: named(everybody, 'mateo.ruiz', 'isabella.molina') },
];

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
export const freeGroups = (everybody: Account[]) =>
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
export const roleGroups = () => [
  { id: 61, name: 'Directivos', role: 'rector' },
  { id: 62, name: 'Profesores', role: 'teacher' },
  { id: 63, name: 'Padres', role: 'parent' },
  { id: 64, name: 'Estudiantes', role: 'student' },
  { id: 65, name: 'Transporte', role: 'transport' },
];
