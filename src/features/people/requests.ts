/*
 * Describes the server requests for people, their awards and the likes on them, each with the way
 * its answer is to be read. Components run these through `useActions`; nothing is kept here
 * between calls. `likersPath` differs in that it only builds an address, which the list of likers
 * then hands to `getLikers` page by page.
 */
import type { Award, UserBadge } from '@/core/awards';
import type { DirectoryPerson } from '@/core/person';
import { idOf, itemOf, listOf, pageOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

const {
  AWARDS,
  DIRECTORY,
  OTHERS_LIKES,
  SOCIAL_INTERACTION,
  STATE,
  USER_BADGES,
  USER_BADGES_INTERACTION,
} = APIRoutes;

/** What somebody liked: a publication of a type, a granted award, or what a flag names. */
export interface Liked {
  id?: Id;
  type?: 'news' | 'coffeshops' | 'album' | 'media';
  userbadge_id?: Id;
  state?: boolean;
  anniversary?: boolean;
  birthday?: boolean;
}

const LIKERS = {
  state: 'perfil_state',
  anniversary: 'aniversary',
  birthday: 'birth_date',
} as const;

/** Where the server lists those who like something; nothing for what it does not know. */
export function likersPath({ id, type, userbadge_id, ...flags }: Liked, page = 1) {
  // The order of these tests decides when several fields are set: `type` wins over `userbadge_id`,
  // and that over the flags.
  if (type) return `${OTHERS_LIKES}?page=${page}&type=${type}&id=${id}`;
  // Compared with undefined rather than tested for truth, so an id of 0 still counts.
  if (userbadge_id !== undefined) return `${DIRECTORY}?page=${page}&userbadge_id=${userbadge_id}`;
  // Takes the first flag that is true, in this order; a flag set to false is passed over.
  const kind = (['state', 'anniversary', 'birthday'] as const).find((flag) => flags[flag]);
  if (!kind) return undefined;
  // The first page carries no query. With id 7 and `birthday`, page 1 ends in
  // `7/birth_date_like_detail/` and page 2 adds `?page=2`.
  return `${STATE}${id}/${LIKERS[kind]}_like_detail/${page > 1 ? `?page=${page}` : ''}`;
}

export const getLikers = (path: string, signal: AbortSignal) =>
  lookUp(path, { take: pageOf<DirectoryPerson>, as: 'user', signal });

/** An award as somebody got it; its name, description and picture stand in the record itself. */
export type GrantedAward = Award & Partial<UserBadge>;

const grantedAward = (answer: unknown) => {
  const award = itemOf<GrantedAward & { error?: unknown }>(answer);
  // A record with a truthy `error` is treated as no award, so callers need not look for that
  // field.
  return award?.error ? undefined : award;
};

/**
 * `grant_to` is sent only when given: id 4 with 9 ends in `4/?grant_to=9`, without it in `4/`.
 */
export const getGrantedAward = (id: Id, grant_to?: Id) =>
  lookUp(`${AWARDS}${id}/${grant_to === undefined ? '' : `?grant_to=${grant_to}`}`, {
    take: grantedAward,
    as: 'user',
  });

export const getAwardLikes = (userbadge_id: Id) =>
  lookUp(`${USER_BADGES_INTERACTION}?userbadge_id=${userbadge_id}&interaction=LIKE`, {
    take: listOf<{ interactor?: { first_name?: string; last_name?: string } | null }>,
    as: 'user',
  });

/**
 * `value` is the state wanted, not a toggle: to take a like back, the caller passes false.
 */
export const likeAward = (userbadge_id: Id, value: boolean) =>
  lookUp(SOCIAL_INTERACTION, {
    form: [
      ['receiver', 'userbadges'],
      ['receiver_id', userbadge_id],
      ['interaction', 'LIKE'],
      ['value', value],
    ],
  });

/** What somebody has been awarded. */
export const getUserBadges = (user_id: Id) =>
  lookUp(`${USER_BADGES}?user_id=${user_id}`, { take: listOf<UserBadge>, as: 'user' });

export const getPerson = (user_id: Id) =>
  lookUp(`${DIRECTORY}?user_id=${user_id}`, {
    take: recordWith<DirectoryPerson>({ user_id: idOf }),
    as: 'user',
  });
