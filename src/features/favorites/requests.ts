/*
 * Describes saved items as a union told apart by model, and asks the server for them page by page.
 * A switch on model narrows an item to its own fields, which the card and the opening step rely
 * on.
 */
import type { MediaItem } from '@/core/media/types';
import type { PublicationItem } from '@/core/publications/types';
import { pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { request } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';

/** Something that the user has saved in another module; its id is its own only there. */
export type Favorite =
  | ({ model: 'album'; name?: string; cover_image?: string | null } & PublicationItem)
  | ({ model: 'media' } & MediaItem)
  | ({ model: 'news'; thumbnail?: string | null } & PublicationItem)
  | ({ model: 'mailshot' | 'note' } & PublicationItem)
  | ({ model: 'coffeeshop'; image?: string | null; instance?: ModuleInstance } & PublicationItem);

/**
 * Without an argument it asks for page 1. The slice handles the success under the same FAVORITES
 * name.
 */
export const getFavorites = request('FAVORITES', (page = 1) => ({
  get: `${APIRoutes.SOCIAL_INTERACTION}favorites/?page=${page}`,
  timed: true,
  take: pageOf<Favorite>,
  latest: true,
}));
