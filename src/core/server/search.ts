import type { UserProfile } from '../session/types';

import { APIRoutes } from './config';
import type { Id, PageEnvelope } from './http';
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

type Found<Item> = { data: PageEnvelope<Item> };

export const postUserSearch = (json: UserSearch, page: number, signal?: AbortSignal) =>
  lookUp<Found<FoundUser>>(`${APIRoutes.USERS}?page=${page}`, { json, signal });

export interface ChatSearch {
  search: string;
  type: 'chat_group' | 'chat_message' | 'chat_group_individual';
}

export const getChatSearch = ({ search, type }: ChatSearch, page: number, signal?: AbortSignal) =>
  lookUp<Found<unknown>>(
    `${APIRoutes.CHATS}search/?search=${encodeURIComponent(search)}&type=${type}&page=${page}`,
    { signal },
  );

export const postAlbumSearch = (
  json: { search: string; filter_accept_messages?: boolean },
  page: number,
  signal?: AbortSignal,
) => lookUp<Found<unknown>>(`${APIRoutes.ALBUM_SEARCH}?page=${page}`, { json, signal });
