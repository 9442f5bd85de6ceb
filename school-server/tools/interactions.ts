import type { BadgeCounter } from '../people/people.ts';

import type { Ask } from './table.ts';

export const keyOf = (
  user: Ask['user'],
  interaction: string,
  receiver: string,
  id: number | string,
) => [user.profile.id, interaction, receiver, id].join(' ');

/** Whether the user has liked, highlighted or seen an item through a social interaction. */
export const interacted = (
  { school, user }: Pick<Ask, 'school' | 'user'>,
  interaction: string,
  receiver: string,
  id: number | string,
) => school.interactions.has(keyOf(user, interaction, receiver, id));

/** Raises or lowers one badge counter. */
export function count(
  counters: BadgeCounter[],
  model: string,
  change: number,
  instance: number | null = null,
) {
  const counter = counters.find((one) => one.model === model && one.instance === instance);
  if (counter) counter.dcount = Math.max(0, counter.dcount + change);
}
