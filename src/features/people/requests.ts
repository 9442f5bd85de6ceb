import type { DirectoryPerson } from '@/core/person';
import { pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

const { DIRECTORY, OTHERS_LIKES, STATE } = APIRoutes;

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
  if (type) return `${OTHERS_LIKES}?page=${page}&type=${type}&id=${id}`;
  if (userbadge_id !== undefined) return `${DIRECTORY}?page=${page}&userbadge_id=${userbadge_id}`;
  const kind = (['state', 'anniversary', 'birthday'] as const).find((flag) => flags[flag]);
  if (!kind) return undefined;
  return `${STATE}${id}/${LIKERS[kind]}_like_detail/${page > 1 ? `?page=${page}` : ''}`;
}

export const getLikers = (path: string, signal: AbortSignal) =>
  lookUp(path, { take: pageOf<DirectoryPerson>, as: 'user', signal });
