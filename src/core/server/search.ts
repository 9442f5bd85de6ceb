/*
 * Posts searches for users and albums a page at a time through `lookUp`, so the store hears
 * nothing of the results and the caller keeps them. Both are marked repeatable, so one that gets
 * no answer is not reported as something that may have been saved.
 */
import type { UserProfile } from '../session/types';

import { pageOf } from './answers';
import { APIRoutes } from './config';
import type { Id } from './http';
import { lookUp } from './request';

export interface UserSearch {
  search: string;
  filter_accept_messages?: boolean;
  exclude_me: true;
  fromMessages?: boolean;
  fromChat?: boolean;
  fromChatExclude?: boolean;
}

export type FoundUser = UserProfile & { id: Id; parents?: FoundUser[] };

export const postUserSearch = (json: UserSearch, page: number, signal?: AbortSignal) =>
  lookUp(`${APIRoutes.USERS}?page=${page}`, {
    take: pageOf<FoundUser>,
    json,
    repeatable: true,
    signal,
  });

/** No screen calls it yet. */
export const postAlbumSearch = (
  json: { search: string; filter_accept_messages?: boolean },
  page: number,
  signal?: AbortSignal,
) =>
  lookUp(`${APIRoutes.ALBUM_SEARCH}?page=${page}`, {
    take: pageOf<object>,
    json,
    repeatable: true,
    signal,
  });
