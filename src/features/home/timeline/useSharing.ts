/*
 * Puts together what a share button needs for one item: its addresses, the names, the message and
 * whether it may leave the school. A table gives each kind its path, its two permissions and its
 * wording.
 */
import {
  CoffeeshopPermissions,
  EventPermissions,
  GalleryPermissions,
  NewsPermissions,
} from '@/core/constants';
import type { ModuleDisplayName } from '@/core/school/types';
import { APIRoutes } from '@/core/server/config';
import { textCapitalize } from '@/core/text';
import { useMay } from '@/ui/hooks/useMay';

import type { Model, TimelineItem } from './items';

interface Sharing {
  /**
   * Joined directly to the id: item 12 gives this path followed by `12/share/`.
   */
  path: string;
  mayShare: string;
  mayShareOutside: string;
  /**
   * A function, because the school's own names are known only when the hook runs.
   */
  message: (names: ModuleDisplayName) => string;
}

const { COFFEESHOPS, EVENTS, GALLERY, NEWS } = APIRoutes;

const sharing: Record<Model, Sharing> = {
  news: {
    path: NEWS,
    mayShare: NewsPermissions.share_new,
    mayShareOutside: NewsPermissions.can_share_outside_news,
    // Article and participle are fixed for each kind; "Noticia" gives "La Noticia fue compartida".
    message: ({ name_singular }) => `La ${name_singular} fue compartida`,
  },
  event: {
    path: EVENTS,
    mayShare: EventPermissions.SHARE_EVENT,
    mayShareOutside: EventPermissions.can_share_outside_event,
    message: ({ name_singular }) => `El ${name_singular} fue compartido`,
  },
  album: {
    path: GALLERY,
    mayShare: GalleryPermissions.SHARE_ALBUM,
    mayShareOutside: GalleryPermissions.can_share_outside_gallery,
    message: ({ name_singular }) => `La ${name_singular} fue compartida`,
  },
  coffeeshop: {
    path: COFFEESHOPS,
    mayShare: CoffeeshopPermissions.SHARE_COFFEESHOP,
    mayShareOutside: CoffeeshopPermissions.can_share_outside_coffeeshop,
    // The article comes from the school's names here, and may be absent.
    message: ({ complement_title = '', name_singular }) =>
      `${textCapitalize(complement_title)} ${name_singular} fue compartido`,
  },
};

/** How the user shares an item; false for whoever may not. */
export function useSharing({ id, model, url }: TimelineItem, names: ModuleDisplayName) {
  const { path, mayShare, mayShareOutside, message } = sharing[model];
  // Asked before the other permission is known, because a hook behind `&&` would not run on every
  // render.
  const external_share = useMay(mayShareOutside);
  return (
    useMay(mayShare) && {
      url,
      share_url: `${path}${id}/share/`,
      module_name: names.name_plural,
      message_share: message(names),
      external_share,
    }
  );
}
