import { fullName } from '@/core/person';

import type { ProfileStatus } from './requests';

/** What the server keeps for a status that has only a picture. */
export const NO_TEXT = 'null';

export const shownText = (state: string) => (state === NO_TEXT ? '' : state);

const NAMED = 3;

/** Who likes a status, as one sentence; `hasMore` tells that some are only counted. */
export function likesLine({ count_likes = 0, likes = [] }: ProfileStatus) {
  const hasMore = count_likes > NAMED;
  const names = likes.map(({ user_like }) => `${fullName(user_like)}, `).join('');
  const others = hasMore ? `y ${count_likes - NAMED} personas más.` : '';
  return { text: count_likes > 0 ? `Le gusto a ${names}${others}` : '', hasMore };
}
