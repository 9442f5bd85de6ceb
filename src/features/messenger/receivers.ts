import type { Audience } from '@/core/audience';
import type { FoundUser } from '@/core/server/search';

/** The receivers in one line; groups and the like are only named when nobody else is. */
export function summaryOf({ users, groups, roles, routes, freeGroups }: Audience) {
  const people = (users as FoundUser[]).map(({ username }) => username);
  const named = [...people, ...(groups.length > 0 ? ['GRUPO'] : [])];
  const others = [...roles, ...[...routes, ...freeGroups].map(({ item }) => item)];
  return (named.length > 0 ? named : others.map(({ name }) => name)).join(', ');
}
