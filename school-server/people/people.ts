/*
 * Makes the people of the sample school and the accounts they sign in with. `accounts` goes
 * through the rows of `people`, has `newAccount` build a profile with memberships, roles and
 * counters from the shared `Ground`, and then fills in the personal details. Only when everybody
 * exists does it tie parents to children, since `families` refers to them by username. Other seeds
 * find a person with `idOf`, so the usernames here are keys that must not change on their own.
 */
import { role, type RoleName } from './permissions.ts';

/** Who can sign in, to try the app with. */
export const sampleUsers = [
  { username: 'rectora', password: 'rectora123', who: 'Rectora, todas las sedes' },
  { username: 'profesor', password: 'profesor123', who: 'Profesor de la Sede Norte' },
  { username: 'mama', password: 'mama123', who: 'Mamá de dos estudiantes, Sede Norte y Sede Sur' },
  { username: 'estudiante', password: 'estudiante123', who: 'Estudiante de la Sede Norte' },
  { username: 'nueva', password: 'nueva123', who: 'Cuenta sin sede' },
  { username: 'retirado', password: 'retirado123', who: 'Cuenta deshabilitada: no puede entrar' },
];

export interface Banner {
  screen: string;
  /**
   * Left out by the banners that aren't tied to one instance.
   */
  instance?: number;
  image: string;
}

export const headquarters = (banners: Banner[]) => [
  headquarter(1, 'Sede Norte', 'norte', '#ED6E3A', '#23527C', banners),
  headquarter(2, 'Sede Sur', 'sur', '#1F7A8C', '#C8553D', banners),
  headquarter(3, 'Sede Campestre', 'campestre', '#4A7C2C', '#7A4B94', banners),
];

/**
 * The headquarters differ in name, pictures and colours but belong to one school, so the school's
 * id and settings are repeated in each. The home banner comes first, followed by those passed in.
 */
const headquarter = (
  id: number,
  name: string,
  key: string,
  primary_color: string,
  secondary_color: string,
  banners: Banner[],
) => ({
  id,
  name,
  avatar: `/media/headquarters/${key}.svg`,
  banners: [{ screen: 'home', image: `/media/scenes/${key}.svg` }, ...banners],
  // Each hides the comments of a board.
  notice: false,
  workoffers: false,
  coffeeshops: false,
  events: false,
  gallery: false,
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
 * Derived from what `headquarter` returns, so a field added there is part of the type at once.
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
  type_document: { initial: 'CC' },
  bio: '',
  user_bio: '',
  /** The day on which the person joined the school. */
  date_admission: '',
  last_login: '2025-01-20T07:45:00-05:00' as string | null,
  accept_messages: true,
  is_user_zunda: false,
  /** Meetings that the school pays for. */
  can_zoom: false,
  can_meet: false,
  username_zunda: '',
  password_user_zunda: '',
  member: [] as { headquarters: Headquarter; roles: ReturnType<typeof role>[] }[],
  user_permissions: [] as { codename: string }[],
  childrens: [] as Child[],
  parents: [] as Relative[],
  /** The certificate that the user has uploaded. */
  vaccine_covid: null as { id: number; profile: number; photo: string } | null,
  profile: {
    id: 1000 + id,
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

/**
 * Also derived from its function. The casts in there, such as `[] as Child[]`, give the empty
 * lists and nulls their type; without them nothing could be added later.
 */
export type Profile = ReturnType<typeof profile>;

/**
 * The short form of a person, used for a child's parents. It has no `childrens`, which keeps
 * parent and child from containing each other: such a circle could not be written as JSON.
 */
interface Relative {
  id: number;
  first_name: string;
  last_name: string;
  email: string;
  profile: { avatar: string };
}

interface Child extends Relative {
  username: string;
  identification_id: string;
}

export interface BadgeCounter {
  model: string;
  instance: number | null;
  dcount: number;
  /** When the user last saw the module. */
  seen?: string;
}

/**
 * A person as the server keeps them. `password` and `active` stand beside the profile and not in
 * it, so sending the profile doesn't send them.
 */
export interface Account {
  password: string;
  active: boolean;
  profile: Profile;
  counters: BadgeCounter[];
  /** What the user still has to do, each asked for by a check of the app. */
  due: { terms: boolean; policy: boolean; password: boolean; signInAgain: boolean };
}

/** Username, first name, last name, role, headquarters and what the person does. */
type Person = [string, string, string, RoleName | null, number[], string];

/**
 * The position of a row gives the person's id, counted from 101: 'rectora' is 101, 'estudiante'
 * 104, 'mateo.ruiz' 107. Add new people at the end, as a row in between shifts the ids, birth
 * dates and phone numbers of those after it.
 */
const people: Person[] = [
  ['rectora', 'Mariana', 'Restrepo Ángel', 'rector', [1, 2, 3], 'Rectora'],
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

/** What everybody at the school starts with. */
export interface Ground {
  /**
   * Shared by everybody; `newAccount` copies the headquarters and the counters before an account
   * gets them.
   */
  headquarters: Headquarter[];
  /** What the features let each role do. */
  grants: [codename: string, roles: readonly RoleName[]][];
  counters: BadgeCounter[];
}

/**
 * Builds an account that is active, has nothing left to do and has an empty password, which the
 * caller may fill in. Without a role the memberships have no roles, and an empty `where` gives no
 * membership, as for 'nueva'.
 */
export function newAccount(
  { headquarters: places, grants, counters }: Ground,
  id: number,
  username: string,
  firstName: string,
  lastName: string,
  roleName: RoleName | null,
  where: number[],
): Account {
  const person = profile(id, username, firstName, lastName);
  // A copy for each account, so that a change to one person's headquarters doesn't show up for
  // everybody else.
  person.member = structuredClone(places)
    .filter((place) => where.includes(place.id))
    .map((place) => ({
      headquarters: place,
      roles: roleName ? [role(roleName, grants)] : [],
    }));
  return {
    password: '',
    active: true,
    profile: person,
    counters: structuredClone(counters),
    due: { terms: false, policy: false, password: false, signInAgain: false },
  };
}

/** Everybody of the school; only the sample users have a password. */
export function accounts(ground: Ground): Account[] {
  const everybody = people.map(([username, firstName, lastName, roleName, where, bio], index) => {
    const account = newAccount(ground, 101 + index, username, firstName, lastName, roleName, where);
    // Found by username among the sample users; for anybody else it stays empty.
    account.password = sampleUsers.find((user) => user.username === username)?.password ?? '';
    account.active = username !== 'retirado';
    account.profile.bio = bio;
    account.profile.can_zoom = roleName === 'rector';
    account.profile.can_meet = roleName === 'rector' || roleName === 'teacher';
    // Months run from 01 to 12 and start over, with a leading zero to keep the date valid.
    const month = String(1 + (index % 12)).padStart(2, '0');
    // Merged into the inner profile, so the avatar, the cover and the inner id stay. The figures
    // follow from the position: 'estudiante', at index 3, is born on 2012-04-14 (2009 + 3, month 1
    // + 3) and has the phone number 300 555 0103.
    Object.assign(account.profile.profile, {
      bio,
      birth_date: `${(roleName === 'student' ? 2009 : 1975) + (index % 9)}-${month}-14`,
      extension: roleName === 'teacher' ? String(200 + index) : '',
      twitter: roleName === 'teacher' ? `https://twitter.example/${username}` : '',
      phone: `300 555 01${String(index).padStart(2, '0')}`,
      location: `30055501${String(index).padStart(2, '0')}`,
    });
    return account;
  });
  // Gives the profile itself and not a copy, so the additions below reach the account.
  const named = (username: string) =>
    everybody.find(({ profile: person }) => person.username === username)?.profile;
  // A second pass, because children can stand after their parents in `people` and would not be
  // found during the first.
  for (const [parentName, childNames] of Object.entries(families)) {
    const parent = named(parentName);
    for (const child of childNames.map(named)) {
      // A username in `families` that matches nobody is passed over.
      if (!parent || !child) continue;
      // The parent holds the child's own profile, so later changes to it are seen from both sides.
      // The child gets only the short form of the parent, to avoid a circle.
      parent.childrens.push(child);
      child.parents.push(relative(parent));
    }
  }
  return everybody;
}

const relative = ({ id, first_name, last_name, email, profile }: Profile): Relative => ({
  id,
  first_name,
  last_name,
  email,
  profile: { avatar: profile.avatar },
});

/**
 * Finds 'rectora' when no username is given. An unknown username gives 0, which no account from
 * `accounts` has, as their ids start at 101.
 */
export const idOf = (everybody: Account[], username = 'rectora') =>
  everybody.find(({ profile }) => profile.username === username)?.profile.id ?? 0;
