/*
 * Lists and creates awards and grants them to people; the answers about awards already granted are
 * merged in from granted.ts. A grant request names its badges and, in one of three ways, its
 * receivers. grantForm checks the body by the way chosen, receiversOf turns it into people, and
 * grant writes one record per badge and person into school.grantedAwards, where the other answers
 * read them.
 */
import { type Permissions, staff } from '../../people/permissions.ts';
import { receiversOf } from '../../tools/audience.ts';
import {
  type Answers,
  type Ask,
  type BodyRule,
  checkNames,
  created,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
} from '../../tools/table.ts';

import { grantedAnswers } from './granted.ts';

export { conversations, liked } from './granted.ts';
export { seed } from './seed.ts';

export const permissions: Permissions = {
  add_badge: staff,
  grant_award_academics_groups: staff,
  grant_award_others_groups: ['rector'],
};

const base = '/es/api/v1/accounts/badges/';

function create({ school, form: sent }: Ask) {
  const picture = sent.file('image');
  // Without a picture the image is an empty text, so the field is there in each award.
  const award = {
    id: nextId(school.awards),
    name: sent.text('name'),
    description: sent.text('description'),
    image: picture ? keep(school, picture) : '',
    created_date: new Date().toISOString(),
  };
  school.awards.push(award);
  return created(award);
}

/** Students of a group, people with a message, or groups, roles and routes without one. */
const grantees = [
  ['users'],
  ['receivers', 'body'],
  ['globals', 'groups', 'routes_transport', 'groups_free_asociation'],
];

const grantForm: BodyRule = {
  ...json(),
  // Stands after the spread so that it replaces the check that json() brings. The first name of a
  // row decides: a body with "receivers" is checked for badges, receivers and body. If no first
  // name is present, the row of "users" applies.
  check: ({ json: sent }) => {
    const names = grantees.find(([first = '']) => first in sent) ?? ['users'];
    checkNames('member', ['badges', ...names], sent);
  },
};

/**
 * The receivers are worked out once and used for every badge, so 2 badges and 3 people make 6
 * grants. Nothing here skips a person who already has the award.
 */
function grant(ask: Ask) {
  const { school, user, json: sent } = ask;
  const text = (name: string) => sent[name] as string | undefined;
  // Users and receivers differ in the check but mean the same here, so either fills the one list
  // of people.
  const people = receiversOf(ask, {
    users: (sent.users ?? sent.receivers) as unknown[] | undefined,
    globals: text('globals'),
    groups: text('groups'),
    routes: text('routes_transport'),
    free: text('groups_free_asociation'),
  });
  for (const id of sent.badges as unknown[]) {
    const award = found(school.awards, id).id;
    for (const person of people) {
      // Grants are numbered by userbadge_id, one above the highest so far. It is worked out anew
      // for each record, as the push before has raised it: after 7105 come 7106 and 7107. This
      // needs at least one grant in the list.
      school.grantedAwards.push({
        userbadge_id: Math.max(...school.grantedAwards.map((one) => one.userbadge_id)) + 1,
        user: person,
        award,
        body: text('body') ?? '',
        author: user.profile.id,
        created_date: new Date().toISOString(),
      });
    }
  }
  return created({});
}

export const answers: Answers = {
  ...grantedAnswers,
  [`GET ${base}`]: headquarter(({ school }) => school.awards),
  [`POST ${base}`]: headquarter(form('name', 'description', 'image@?'), create),
  'POST /es/api/v1/add-badges/': headquarter(grantForm, grant),
};
