/*
 * Answers searches in the school's directory: one person, the people who like an award, or the
 * members of a headquarter narrowed by name, area and role. Lists are cut to a page first and
 * turned into full entries afterwards. A second route searches the free groups, whose ids serve as
 * the area filter.
 */
import { belongsTo } from '../../tools/audience.ts';
import { directoryPerson } from '../../tools/directory.ts';
import { type Answers, type Ask, headquarter, page, tokenAnywhere } from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

/**
 * Drops empty pieces, which Number would turn into 0: "3,,5" gives [3, 5], and missing text gives
 * an empty list.
 */
const idsIn = (text = '') => text.split(',').filter(Boolean).map(Number);

/** The members of the selected headquarter, as the user has searched and narrowed them. */
function people(ask: Ask) {
  const { school, user, headquarter: place, query } = ask;
  const areas = idsIn(query.group_free_id);
  const roles = idsIn(query.roles_id);
  const inArea = school.freeGroups
    .filter(({ pk }) => areas.includes(pk))
    .flatMap(({ students }) => students);
  // Members carry roles by name, so the ids of the query are translated before comparing.
  const names = school.roleGroups.filter(({ id }) => roles.includes(id)).map(({ role }) => role);
  // The user is left out of the result. An empty choice of areas or roles means no filter, and the
  // test looks at the ids asked for: an area without students therefore gives nobody, not
  // everybody.
  const found = school.accounts
    .filter((account) => account !== user && account.active)
    .map(({ profile }) => profile)
    .filter(belongsTo(place))
    .filter(({ first_name, last_name }) => matches(`${first_name} ${last_name}`, query.name))
    .filter(({ id }) => areas.length === 0 || inArea.includes(id))
    .filter(
      ({ member }) =>
        roles.length === 0 ||
        member.some(({ roles: own }) => own.some(({ name }) => names.includes(name))),
    );
  const { results, ...rest } = page(found, query);
  return { data: { ...rest, results: results.map(({ id }) => directoryPerson(ask, id)) } };
}

/** Those who like an award that somebody got. */
function likers(ask: Ask, userbadge: string) {
  // Likes are stored under the path of the liked item, so the key must match that path exactly,
  // final slash included.
  const ids = ask.school.likes.get(`/es/api/v1/accounts/userbadges/${userbadge}/`) ?? [];
  const { results, ...rest } = page(ids, ask.query);
  return { data: { ...rest, results: results.map((id) => directoryPerson(ask, id)) } };
}

export const answers: Answers = {
  // One person is asked for without the headquarter.
  'GET /es/api/v1/directory/?page?&name?&group_free_id?&roles_id?&user_id?&userbadge_id?':
    tokenAnywhere((ask) => {
      const { user_id, userbadge_id } = ask.query;
      // Comes first, so user_id wins over userbadge_id and over the search filters. The person is
      // returned bare, while both lists are wrapped in data.
      if (user_id) return directoryPerson(ask, Number(user_id));
      return userbadge_id ? likers(ask, userbadge_id) : people(ask);
    }),
  'GET /es/api/v1/notifications/routes_groups_free_asociation/paginated/?page&directory&search':
    headquarter(({ school, query }) => {
      const areas = school.freeGroups
        .filter(({ name }) => matches(name, query.search))
        .map(({ pk: id, name }) => ({ id, name }));
      return { data: page(areas, query, 5) };
    }),
};
