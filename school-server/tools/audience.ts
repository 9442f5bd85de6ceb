/*
 * Turns an audience, which the app sends as JSON texts, into user ids. receiversOf gathers people
 * in one Set, so somebody reached by several choices counts once; savedGroups reshapes the same
 * texts for later editing and resolves nobody. Both read them through listIn and take a flag as
 * chosen only when it is exactly true. absentOf starts from ids and answers with names.
 */
import type { Headquarter, Profile } from '../people/people.ts';
import type { School } from '../school.ts';

import { type Ask, found } from './table.ts';

/** What the app sends about the receivers; the texts hold JSON. */
interface Audience {
  all?: boolean;
  users?: unknown[];
  globals?: string;
  groups?: string;
  routes?: string;
  free?: string;
}

type Flags = Record<string, unknown>;

/**
 * An absent or empty text counts as an empty list, and so does an absent member: 'groups' read
 * from '[]' is undefined and becomes [].
 */
const listIn = (text: string | undefined, member?: string): Flags[] => {
  const value = JSON.parse(text || '[]');
  return (member ? value[member] : value) ?? [];
};

export const allGroups = ({ groups }: School) =>
  groups.flatMap((level) =>
    level.grades.flatMap((grade) =>
      grade.groups.map((group) => ({ ...group, grade, headquarter: level.headquarter })),
    ),
  );

export const belongsTo =
  (place: Headquarter | undefined) =>
  ({ member }: Profile) =>
    member.some(({ headquarters }) => headquarters.id === place?.id);

/**
 * For example, { selected: true, teachers: true, parents: false } gives [{ name: 'teachers' }],
 * and absent flags give an empty list.
 */
const kindsIn = (flags: unknown) =>
  Object.entries({ ...(flags as Flags) })
    .filter(([name, chosen]) => name !== 'selected' && chosen === true)
    .map(([name]) => ({ name }));

/** The groups of an audience as the app reads them later, to change them. */
export const savedGroups = ({ globals, groups, free }: Audience) => ({
  roles: listIn(globals).map(({ id }) => id),
  groups: listIn(groups, 'groups').map(({ id, selected_type_user }) => ({
    group: id,
    roles: kindsIn(selected_type_user),
  })),
  groups_free_asociation: listIn(free, 'groups_free_asociation').map(({ id, ...flags }) => ({
    group_free_asociation: id,
    selected_all: false,
    roles: kindsIn(flags),
  })),
});

/** The ids of the users that an audience stands for, without whoever asks. */
export function receiversOf({ school, user, headquarter: place }: Ask, audience: Audience) {
  // Roles and parents are looked up only among these people of the asker's headquarter; users
  // chosen by id and the students of a group are added without that test.
  const here = school.accounts.map(({ profile }) => profile).filter(belongsTo(place));
  const chosen = new Set((audience.users ?? []).map(Number));
  const add = (people: Profile[]) => people.forEach(({ id }) => chosen.add(id));
  const withRole = (role: unknown) =>
    here.filter(({ member }) =>
      member.some(({ roles }) => roles.some(({ name }) => name === role)),
    );
  /** The members of a group that the flags name, in Spanish or by their keys. */
  const addMembers = (students: number[], flags: Flags) => {
    const has = (...names: string[]) => names.some((name) => flags[name] === true);
    if (has('students', 'Estudiantes')) students.forEach((id) => chosen.add(id));
    if (has('parents', 'Padres')) {
      add(here.filter(({ childrens }) => childrens.some(({ id }) => students.includes(id))));
    }
    if (has('teachers', 'Profesores')) add(withRole('teacher'));
  };

  if (audience.all) add(here);
  listIn(audience.globals).forEach(({ role }) => add(withRole(role)));
  for (const { id, selected_type_user, ...flags } of listIn(audience.groups, 'groups')) {
    const { students } = found(allGroups(school), id);
    // Flags may stand beside the id or inside selected_type_user; where both name the same one,
    // the inner value wins.
    addMembers(students, { ...flags, ...(selected_type_user as Flags | undefined) });
  }
  for (const { id, ...flags } of listIn(audience.routes, 'routes')) {
    // An unknown route counts as one without students, so it brings in no students or parents,
    // though its teachers flag still adds the teachers.
    addMembers(school.transportRoutes.find(({ pk }) => pk === id)?.students ?? [], flags);
  }
  for (const { id, ...flags } of listIn(audience.free, 'groups_free_asociation')) {
    addMembers(school.freeGroups.find(({ pk }) => pk === id)?.students ?? [], flags);
  }
  // Comes last, because the asker may have been added through a role, a group or the chosen users.
  chosen.delete(user.profile.id);
  return [...chosen];
}

/** Whom the message reaches outside the hours in which they answer. */
export const absentOf = (school: School, people: number[]) => {
  const now = new Date().toTimeString().slice(0, 5);
  return people.flatMap((id) => {
    const profile = school.accounts.find(({ profile: one }) => one.id === id)?.profile;
    const hours = (profile?.profile.scheduleAttention ?? []) as {
      time_start: string;
      time_end: string;
    }[];
    // Times are compared as text, which needs two-digit hours: '09:30' sorts before '10:00', but
    // '9:30' would sort after it. Both ends count as inside.
    const isIn = hours.some(({ time_start, time_end }) => time_start <= now && now <= time_end);
    // Somebody without hours is never reported as absent, and an unknown id is left out.
    return profile && hours.length && !isIn ? [`${profile.first_name} ${profile.last_name}`] : [];
  });
};
