/*
 * Makes the people of the school from fixed tables, with new objects at each call, so that changes
 * to one result do not reach the next. `accounts` turns the rows of `people` into accounts and
 * then, in a second pass, links parents and children by the usernames in `families`. `groups`
 * needs those finished accounts, because it finds the students of a group by the last words of
 * their bio. The place of a row decides the person's id, so the order of the table matters as much
 * as its contents.
 */
import { role, type RoleName } from './permissions.ts';

/**
 * A function and not a constant, so that two accounts do not share one headquarter object. The ids
 * 1 and 2 are the ones that the rows of `people` and the levels in `groups` refer to.
 */
export const headquarters = () => [
  headquarter(1, 'Sede Norte', 'norte', '#ED6E3A', '#23527C'),
  headquarter(2, 'Sede Sur', 'sur', '#1F7A8C', '#C8553D'),
];

/**
 * `key` picks the picture files. Both headquarters carry the same school id and name; within
 * `school` they differ in their colours alone, and `header_color` follows the primary one.
 */
const headquarter = (
  id: number,
  name: string,
  key: string,
  primary_color: string,
  secondary_color: string,
) => ({
  id,
  name,
  avatar: `/media/headquarters/${key}.svg`,
  banners: [
    { screen: 'home', image: `/media/scenes/${key}.svg` },
    { screen: 'news', instance: 1, image: '/media/banners/news.svg' },
    { screen: 'workoffers', instance: 1, image: '/media/banners/store.svg' },
    { screen: 'coffeeshot', instance: 1, image: '/media/banners/coffee-shop.svg' },
  ],
  // Each hides the comments of a board.
  notice: false,
  workoffers: false,
  coffeeshops: false,
  school: {
    id: 129,
    name: 'Colegio Dorvalequillón',
    avatar: '/media/school/logo.svg',
    primary_color,
    secondary_color,
    header_color: primary_color,
    terms_conditions: false,
    policy_conditions: false,
    edit_password_with_first_login: false,
    popups: true,
    reset_password: true,
    update_app: true,
  },
});

/**
 * Derived from the factory, so a field added there is part of the type at once.
 */
export type Headquarter = ReturnType<typeof headquarter>;

/** What the profile endpoint answers and takes. */
const profile = (id: number, username: string, first_name: string, last_name: string) => ({
  id,
  username,
  first_name,
  last_name,
  email: `${username}@colegio.example`,
  identification_id: String(1_020_300_000 + id * 37),
  bio: '',
  user_bio: '',
  last_login: '2025-01-20T07:45:00-05:00' as string | null,
  accept_messages: true,
  is_user_zunda: false,
  username_zunda: '',
  password_user_zunda: '',
  member: [] as { headquarters: Headquarter; roles: ReturnType<typeof role>[] }[],
  user_permissions: [] as { codename: string }[],
  childrens: [] as Child[],
  parents: [] as Relative[],
  profile: {
    avatar: `/media/people/${username}.svg`,
    cover_image: '/media/scenes/patio.svg',
    bio: '',
    birth_date: '',
    location: '',
    extension: '',
    phone: '',
    twitter: '',
    facebook: '',
    pinterest: '',
    instagram: '',
    linkedin: '',
    alternation_poll_covid: '',
    scheduleAttention: [] as unknown[],
  },
});

export type Profile = ReturnType<typeof profile>;

/**
 * The few plain fields by which a child's profile names a parent. They are copied when the
 * accounts are built, so a later change to the parent's name does not show here.
 */
interface Relative {
  id: number;
  first_name: string;
  last_name: string;
  email: string;
}

/**
 * Names less than is there at run time: `accounts` copies the child's whole profile into the
 * parent's list and cuts down the inner `profile` alone.
 */
interface Child extends Relative {
  username: string;
  identification_id: string;
  profile: { avatar: string };
}

/**
 * `model` alone does not identify a counter: `coffeeshops` occurs twice, for instances 1 and 2.
 * Look one up by both fields.
 */
export interface BadgeCounter {
  model: string;
  instance: number | null;
  dcount: number;
}

export interface Account {
  password: string;
  active: boolean;
  profile: Profile;
  counters: BadgeCounter[];
  /** How often this user has seen each pop-up, by its id. */
  popupViews: Record<number, number>;
  /** What the user still has to do, each asked for by a check of the app. */
  due: { terms: boolean; policy: boolean; password: boolean; signInAgain: boolean };
  /** The public groups that the user has chosen. */
  interests: number[];
}

const counters = (): BadgeCounter[] => [
  { model: 'news', instance: 1, dcount: 3 },
  { model: 'event', instance: null, dcount: 2 },
  { model: 'chats_messages', instance: null, dcount: 4 },
  { model: 'message', instance: null, dcount: 1 },
  { model: 'notification', instance: null, dcount: 0 },
  { model: 'mailshots', instance: 1, dcount: 1 },
  { model: 'albums', instance: null, dcount: 1 },
  { model: 'polls', instance: null, dcount: 1 },
  { model: 'coffeeshops', instance: 1, dcount: 1 },
  { model: 'coffeeshops', instance: 2, dcount: 0 },
  { model: 'workoffers', instance: 1, dcount: 2 },
  { model: 'accounts', instance: null, dcount: 0 },
  { model: 'daily_reports', instance: null, dcount: 0 },
  { model: 'permissions', instance: null, dcount: 0 },
  { model: 'payments', instance: null, dcount: 0 },
  { model: 'work_environment', instance: null, dcount: 0 },
  { model: 'complaints_status', instance: null, dcount: 0 },
  { model: 'pollsforms', instance: null, dcount: 0 },
  { model: 'Votes', instance: null, dcount: 0 },
];

/** Username, first name, last name, role, headquarters and what the person does. */
type Person = [string, string, string, RoleName | null, number[], string];

/**
 * New people belong at the end. The id is 101 plus the place in this list, so a row put in between
 * would shift the ids, phone numbers and birth dates of those after it. The wording of the last
 * column counts too: `groups` compares its ending.
 */
const people: Person[] = [
  ['rectora', 'Mariana', 'Restrepo Ángel', 'rector', [1, 2], 'Rectora'],
  ['profesor', 'Andrés', 'Cárdenas Mejía', 'teacher', [1], 'Profesor de ciencias'],
  ['mama', 'Laura', 'Gómez Duque', 'parent', [1, 2], 'Mamá de Sofía y Mateo'],
  ['estudiante', 'Sofía', 'Ruiz Gómez', 'student', [1], 'Estudiante de séptimo A'],
  ['nueva', 'Paula', 'Quintero Salas', null, [], ''],
  ['retirado', 'Óscar', 'Peña Lozano', 'teacher', [1], 'Profesor de música'],
  ['mateo.ruiz', 'Mateo', 'Ruiz Gómez', 'student', [2], 'Estudiante de segundo B'],
  ['beatriz.nunez', 'Beatriz', 'Núñez Toro', 'teacher', [1], 'Profesora de matemáticas'],
  ['camilo.ortiz', 'Camilo', 'Ortiz Vélez', 'teacher', [1, 2], 'Profesor de educación física'],
  ['diana.salazar', 'Diana', 'Salazar Pinto', 'teacher', [2], 'Profesora de lenguaje'],
  ['ernesto.rojas', 'Ernesto', 'Rojas Bernal', 'teacher', [2], 'Coordinador de convivencia'],
  ['julian.mora', 'Julián', 'Mora Castaño', 'transport', [1, 2], 'Conductor de la ruta 4'],
  ['carolina.ibarra', 'Carolina', 'Ibarra León', 'parent', [1], 'Mamá de Tomás'],
  ['felipe.arango', 'Felipe', 'Arango Ríos', 'parent', [1], 'Papá de Valeria'],
  ['gloria.henao', 'Gloria', 'Henao Cruz', 'parent', [1], 'Abuela de Samuel'],
  ['ivan.molina', 'Iván', 'Molina Soto', 'parent', [2], 'Papá de Isabella'],
  ['tomas.ibarra', 'Tomás', 'Ibarra León', 'student', [1], 'Estudiante de séptimo A'],
  ['valeria.arango', 'Valeria', 'Arango Díaz', 'student', [1], 'Estudiante de séptimo A'],
  ['samuel.henao', 'Samuel', 'Henao Gil', 'student', [1], 'Estudiante de séptimo A'],
  ['luciana.parra', 'Luciana', 'Parra Ossa', 'student', [1], 'Estudiante de séptimo A'],
  ['emilio.zapata', 'Emilio', 'Zapata Roa', 'student', [1], 'Estudiante de séptimo A'],
  ['antonia.velez', 'Antonia', 'Vélez Marín', 'student', [1], 'Estudiante de séptimo A'],
  ['martin.cano', 'Martín', 'Cano Suárez', 'student', [1], 'Estudiante de séptimo A'],
  ['salome.rios', 'Salomé', 'Ríos Uribe', 'student', [1], 'Estudiante de séptimo A'],
  ['nicolas.pardo', 'Nicolás', 'Pardo Lara', 'student', [1], 'Estudiante de séptimo A'],
  ['gabriela.luna', 'Gabriela', 'Luna Acosta', 'student', [1], 'Estudiante de séptimo A'],
  ['simon.vargas', 'Simón', 'Vargas Prieto', 'student', [1], 'Estudiante de séptimo B'],
  ['mariajose.diaz', 'María José', 'Díaz Roldán', 'student', [1], 'Estudiante de séptimo B'],
  ['isabella.molina', 'Isabella', 'Molina Rey', 'student', [2], 'Estudiante de segundo B'],
  ['joaquin.leal', 'Joaquín', 'Leal Osorio', 'student', [2], 'Estudiante de segundo B'],
];

/** Which parent has which children. */
const families: Record<string, string[]> = {
  mama: ['estudiante', 'mateo.ruiz'],
  'carolina.ibarra': ['tomas.ibarra'],
  'felipe.arango': ['valeria.arango'],
  'gloria.henao': ['samuel.henao'],
  'ivan.molina': ['isabella.molina'],
};

/**
 * Gives an account without bio or relatives, which `accounts` adds afterwards. An empty `where`
 * leaves `member` empty; a null role gives memberships with no roles. Ids in `where` that no
 * headquarter has are passed over silently.
 */
export function newAccount(
  id: number,
  username: string,
  firstName: string,
  lastName: string,
  roleName: RoleName | null,
  where: number[],
): Account {
  const person = profile(id, username, firstName, lastName);
  // The memberships come in the order of `headquarters()`, not in that of `where`.
  person.member = headquarters()
    .filter((place) => where.includes(place.id))
    .map((place) => ({ headquarters: place, roles: roleName ? [role(roleName)] : [] }));
  return {
    password: '',
    active: true,
    profile: person,
    counters: counters(),
    popupViews: {},
    due: { terms: false, policy: false, password: false, signInAgain: false },
    interests: [],
  };
}

/** Everybody of the school; only the sample users have a password. */
export function accounts(sampleUsers: { username: string; password: string }[]): Account[] {
  // The first row gets 101, so `mama`, the third, is 103.
  const everybody = people.map(([username, firstName, lastName, roleName, where, bio], index) => {
    const account = newAccount(101 + index, username, firstName, lastName, roleName, where);
    // The match is by exact username. A sample user who is missing from `people` gets no account,
    // and nothing reports it.
    account.password = sampleUsers.find((user) => user.username === username)?.password ?? '';
    account.active = username !== 'retirado';
    // The bio is kept twice: here, where `groups` reads it, and in the inner profile, which is
    // filled below. A change to one does not reach the other.
    account.profile.bio = bio;
    // Stays within 01 and 12 for any number of rows. For `carolina.ibarra`, at index 12, the month
    // is 1 + 0 and the year 1975 + 3, which gives 1978-01-14.
    const month = String(1 + (index % 12)).padStart(2, '0');
    // Overwrites the named fields in place and leaves the others, such as the avatar, as `profile`
    // set them. The teacher at index 1 gets extension 201 and a phone number ending in 0101.
    Object.assign(account.profile.profile, {
      bio,
      birth_date: `${1975 + (index % 9)}-${month}-14`,
      extension: roleName === 'teacher' ? String(200 + index) : '',
      phone: `300 555 01${String(index).padStart(2, '0')}`,
    });
    return account;
  });
  // Returns the live profile, not a copy, so that the pushes below land in the account itself.
  const named = (username: string) =>
    everybody.find(({ profile: person }) => person.username === username)?.profile;
  // Runs after the table is done, because a parent's row can stand before the child's, as `mama`
  // stands before `estudiante`.
  for (const [parentName, childNames] of Object.entries(families)) {
    const parent = named(parentName);
    for (const child of childNames.map(named)) {
      // A misspelt username in `families` ends up here: the link is missing, without an error.
      if (!parent || !child) continue;
      // The copy is shallow. Plain fields keep the values of this moment, so the bio must be set
      // by now, while lists such as `member` and `parents` are shared with the child's own
      // profile.
      parent.childrens.push({ ...child, profile: { avatar: child.profile.avatar } });
      // Pushing the whole parent here would close a circle from parent to child and back, and
      // `JSON.stringify` throws on such a circle.
      child.parents.push(relative(parent));
    }
  }
  return everybody;
}

const relative = ({ id, first_name, last_name, email }: Profile): Relative => ({
  id,
  first_name,
  last_name,
  email,
});

/** The levels, grades and groups of each headquarter, with the students of each group. */
export function groups(everybody: Account[]) {
  // Capitals and accents must match. "segundo B" finds the ids 107, 129 and 130, in the order of
  // the accounts. The role is not looked at, so a teacher whose bio ended in these words would be
  // counted as well.
  const inGroup = (words: string) =>
    everybody
      .filter(({ profile: { bio } }) => bio.endsWith(words))
      .map(({ profile: { id } }) => id);
  const group = (id: number, name: string, students: number[] = []) => ({ id, name, students });
  // Levels, grades and groups have separate id ranges, from 11, 21 and 31, so an id tells by
  // itself which of the three it belongs to.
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
