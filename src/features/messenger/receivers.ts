import { fullName } from '@/core/person';
import type { FoundUser } from '@/core/server/search';
import type { AudienceChoice } from '@/ui/audience/useAudience';

export const usernameOf = (user: FoundUser) => user.username ?? fullName(user);

/** The receivers in one line; groups and the like are only named when nobody else is. */
export function summaryOf({ users, groups, roles, routes, freeGroups }: AudienceChoice['chosen']) {
  const people = users.map(usernameOf);
  const named = [...people, ...(groups.length > 0 ? ['GRUPO'] : [])];
  const others = [...roles, ...[...routes, ...freeGroups].map(({ item }) => item)];
  return (named.length > 0 ? named : others.map(({ name }) => name)).join(', ');
}
