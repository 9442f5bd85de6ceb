/*
 * Serves exit permissions to two sides that share the list school.exitPermissions. Parents list,
 * create and change their own through ownOf; a rector searches those of the headquarter through
 * hereOf and marks them as received. Records hold plain ids and a state number, and sent turns
 * them into the shape of the answers just before they leave.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { profileOf } from '../../tools/accounts.ts';
import { allGroups, belongsTo } from '../../tools/audience.ts';
import { insist, isRector } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  type BodyRule,
  checkNames,
  found,
  headquarter,
  json,
  nextId,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import { type ExitPermission, states } from './seed.ts';

export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'permissions', instance: null, dcount: 2 }];

const base = '/es/api/v1/studentspermission/';

const success = (data: unknown = {}) => ({ status: 'success', data });

/**
 * An id without a profile still gives a complete object, with empty names and no avatar. The group
 * is found by looking for the id among the students of each group, so somebody who is in none gets
 * an empty group name.
 */
function person({ school }: Ask, id: number) {
  const { first_name = '', last_name = '', profile } = profileOf(school, id) ?? {};
  const group = allGroups(school).find(({ students }) => students.includes(id));
  return {
    id,
    first_name,
    last_name,
    profile: { avatar: profile?.avatar },
    group: { name: group?.name ?? '' },
  };
}

/**
 * Takes the raw ids and the state number out of the record and puts objects in their place: state
 * 3 leaves as permission_status { id: 3, name: 'Pendiente' }.
 */
const sent = (ask: Ask, { state, student, parent, ...permission }: ExitPermission) => ({
  ...permission,
  student: person(ask, student),
  parent: person(ask, parent),
  permission_status: { id: state, name: states[state] },
});

/**
 * The parent routes look ids up in this list, so a permission of another parent counts as not
 * found.
 */
const ownOf = ({ school, user }: Ask) =>
  school.exitPermissions.filter(({ parent }) => parent === user.profile.id);

/** The whole headquarter's, for those who receive them. */
function hereOf(ask: Ask) {
  // The role is checked here, so the two routes that read permissions through this function need
  // no check of their own.
  insist(isRector(ask));
  return ask.school.exitPermissions.filter(({ student }) => {
    // A permission whose student has no profile cannot be placed in a headquarter and is left out.
    const profile = profileOf(ask.school, student);
    return profile && belongsTo(ask.headquarter)(profile);
  });
}

/** A new permission, or the id of one whose e-mail is to be sent again. */
const requestForm: BodyRule = {
  ...json(),
  // The mere presence of permission_id decides which names are checked, and the handler makes the
  // same distinction.
  check: ({ json: body }) => {
    const names = ['student_id', 'special_permission_date', 'comments'];
    checkNames('member', 'permission_id' in body ? ['permission_id'] : names, body);
  },
};

export const answers: Answers = {
  [`GET ${base}parent/`]: headquarter((ask) => success(ownOf(ask).map((one) => sent(ask, one)))),
  [`POST ${base}parent/`]: headquarter(requestForm, (ask) => {
    const { permission_id, student_id, special_permission_date, comments } = ask.json;
    // Sending again changes nothing in the list; the id is just confirmed as one of the user's
    // own.
    if (permission_id !== undefined) return success({ id: found(ownOf(ask), permission_id).id });
    const { exitPermissions } = ask.school;
    // A new permission starts as pending and not received. The student has to be among the user's
    // children, and the parent comes from the session, not from the body.
    const permission: ExitPermission = {
      id: nextId(exitPermissions),
      student: found(ask.user.profile.childrens, student_id).id,
      parent: ask.user.profile.id,
      special_permission_date: String(special_permission_date),
      created_date: new Date().toISOString(),
      comments: String(comments),
      state: 3,
      received: false,
    };
    exitPermissions.push(permission);
    return success(sent(ask, permission));
  }),
  [`PUT ${base}parent/`]: headquarter(json('permission_id', 'permission_status'), (ask) => {
    // This changes the state alone; received keeps its value.
    const permission = found(ownOf(ask), ask.json.permission_id);
    permission.state = Number(ask.json.permission_status);
    return success(sent(ask, permission));
  }),
  [`GET ${base}admin/groups/`]: headquarter((ask) =>
    success(
      allGroups(ask.school)
        .filter((group) => group.headquarter === ask.headquarter?.id)
        .map(({ id, name }) => ({ id, name, grade: { color: '#23527C' } })),
    ),
  ),
  [`GET ${base}admin/groups/permissions/?search&state`]: headquarter((ask) => {
    const { search, state } = ask.query;
    // The text 'null' stands for no filter by state. Otherwise the number is compared as text, so
    // 3 matches '3'.
    const wanted = hereOf(ask).filter((one) => {
      const { first_name, last_name } = person(ask, one.student);
      return (
        matches(`${first_name} ${last_name}`, search) &&
        (state === 'null' || String(one.state) === state)
      );
    });
    return success(wanted.map((one) => sent(ask, one)));
  }),
  [`POST ${base}admin/groups/permissions/`]: headquarter(json('permission_id'), (ask) => {
    // Both members change together, which keeps the rule of the seed that state 5 goes with
    // received.
    const permission = found(hereOf(ask), ask.json.permission_id);
    Object.assign(permission, { state: 5, received: true });
    return success(sent(ask, permission));
  }),
};
