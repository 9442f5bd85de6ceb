/*
 * Answers who can be written to: people, academic groups, roles, bus routes and free groups. The
 * handlers change nothing; they filter the school's lists, cut each record down to the fields the
 * app gets and, for the longer lists, pass them through page. Academic groups and people are
 * limited to the selected headquarter, whereas roles, routes and free groups are the same for the
 * whole school. The academic tree is walked from level to grade to group, one request per step.
 */
import type { Profile } from '../../people/people.ts';
import { allGroups, belongsTo } from '../../tools/audience.ts';
import { covidPollOf } from '../../tools/profiles.ts';
import { type Answers, type Ask, found, headquarter, json, page } from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

export { seed } from './seed.ts';

/**
 * The two attendance flags come from school.rolls, which the attendance answers fill. A group not
 * yet called has no entry there, so both flags are false. The students go out as a number, not as
 * a list.
 */
const academicGroups = ({ school, headquarter: place }: Ask) =>
  allGroups(school)
    .filter((group) => group.headquarter === place?.id)
    .map(({ id, name, grade, students }) => ({
      id,
      name,
      grade: { id: grade.id, name: grade.name, color: '#ED6E3A' },
      number_students: students.length,
      attendance_today: school.rolls.has(id),
      notification_absence_today: school.rolls.get(id)?.notified ?? false,
    }));

/** Everybody at the selected headquarter but whoever asks. */
const others = ({ school, user, headquarter: place }: Ask) =>
  school.accounts
    .filter((account) => account !== user && account.active)
    .map(({ profile }) => profile)
    .filter(belongsTo(place));

/**
 * Names the fields one by one, so that the rest of a Profile, such as bio or date_admission, does
 * not go out with it.
 */
const card = ({ id, username, first_name, last_name, email, profile, parents }: Profile) => ({
  id,
  username,
  first_name,
  last_name,
  email,
  profile,
  parents,
});

/**
 * Cuts the items to id and name before paging; levels and grades would otherwise bring along
 * everything nested in them.
 */
const listed = (items: { id: number; name: string }[], ask: Ask) => ({
  status: 'success',
  data: page(
    items.map(({ id, name }) => ({ id, name })),
    ask.query,
  ),
});

/**
 * Later steps look a level up in this list rather than in school.groups, so a level id of another
 * headquarter is not found. At headquarter 2 of the seed, level 13 is the one there is.
 */
const levels = ({ school, headquarter: place }: Ask) =>
  school.groups.filter((level) => level.headquarter === place?.id);

/**
 * The same three kinds for each academic group, whoever its members are.
 */
const memberKinds = ['Estudiantes', 'Padres', 'Profesores'];

/**
 * Query switches change the shape of some replies. With no_users the receivers come with an empty
 * user list, and with directory the roles are cut to pk and name instead of going out whole.
 */
export const answers: Answers = {
  'GET /es/api/v1/possible-receivers/?no_users?&paginated?': headquarter((ask) => ({
    groups: academicGroups(ask),
    users: ask.query.no_users ? [] : others(ask).map(card),
  })),
  'GET /es/api/v1/headquarters/:headquarter/groups/:group/student/?page': headquarter((ask) => {
    // The group is sought among all groups of the school, not just those of the headquarter.
    // People come in the order of the accounts, not in that of the group's list, and covid_poll is
    // added to each card after paging, so it is worked out for the people on the page alone.
    const { students } = found(allGroups(ask.school), ask.params.group);
    const people = ask.school.accounts.filter(({ profile }) => students.includes(profile.id));
    return {
      data: page(
        people.map(({ profile }) => ({
          ...card(profile),
          covid_poll: covidPollOf(ask.school, profile.id),
        })),
        ask.query,
      ),
    };
  }),
  'GET /es/api/v1/headquarters/studentlevel/?page_size&page': headquarter((ask) =>
    listed(levels(ask), ask),
  ),
  'GET /es/api/v1/headquarters/studentlevel/:level/grade/?page_size&page': headquarter((ask) =>
    listed(found(levels(ask), ask.params.level).grades, ask),
  ),
  'GET /es/api/v1/headquarters/studentlevel/:level/grade/:grade/groups/?page_size&page&exclude_not_rol_active?':
    headquarter((ask) => {
      // Each lookup searches within the result of the one before, so a grade that belongs to
      // another level is not found.
      const { grades } = found(levels(ask), ask.params.level);
      const groups = found(grades, ask.params.grade).groups.map(({ id, name }) => ({
        id,
        name,
        types_of_users: memberKinds,
      }));
      return { status: 'success', data: page(groups, ask.query) };
    }),
  'GET /es/api/v1/notifications/roles/?exclude_not_rol_active?&directory?': headquarter(
    ({ school: { roleGroups }, query }) => ({
      status: 'success',
      data: query.directory ? roleGroups.map(({ id: pk, name }) => ({ pk, name })) : roleGroups,
    }),
  ),
  'GET /es/api/v1/notifications/routes_transport/': headquarter(({ school }) => ({
    status: 'success',
    data: school.transportRoutes.map(({ pk, name }) => ({ pk, name })),
  })),
  'GET /es/api/v1/notifications/routes_groups_free_asociation/?page&search':
    headquarter(freeGroups),
  'GET /es/api/v1/notifications/get_notification_groups_free_asociation_paginated/?page&exclude_not_rol_active?&search':
    headquarter(freeGroups),
  'POST /es/api/v1/accounts/users/?page': headquarter(
    json(
      'search',
      'filter_accept_messages',
      'exclude_me',
      'fromMessages?',
      'fromChat?',
      'fromChatExclude?',
    ),
    (ask) => {
      // First name, last name and username are joined into one text, so a search can run over
      // first and last name together. Of the body, this handler reads search alone; others leaves
      // out whoever asks, whatever exclude_me says.
      const people = others(ask).filter(({ first_name, last_name, username }) =>
        matches(`${first_name} ${last_name} ${username}`, ask.json.search),
      );
      return { data: page(people.map(card), ask.query) };
    },
  ),
};

/**
 * Has to stay a function declaration: answers, further up, uses it while the module loads, and a
 * const down here would not be ready by then. The search runs before paging, so has_next speaks of
 * the matches and not of all groups. The students of each group are left out of the reply.
 */
function freeGroups({ school, query }: Ask) {
  const groups = school.freeGroups
    .filter(({ name }) => matches(name, query.search))
    .map(({ pk, name, groups: kinds }) => ({ pk, name, groups: kinds }));
  const { results, hasNextPage } = page(groups, query);
  return { status: 'success', data: results, has_next: hasNextPage };
}
