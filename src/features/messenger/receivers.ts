import { usernameOf } from '@/core/person';
import type { AudienceChoice } from '@/ui/audience/useAudience';

/** The receivers in one line; groups and the like are only named when nobody else is. */
export function summaryOf({ users, groups, roles, routes, freeGroups }: AudienceChoice['chosen']) {
  const people = users.map(usernameOf);
  const named = [...people, ...(groups.length > 0 ? ['GRUPO'] : [])];
  const others = [...roles, ...[...routes, ...freeGroups].map(({ item }) => item)];
  return (named.length > 0 ? named : others.map(({ name }) => name)).join(', ');
}
