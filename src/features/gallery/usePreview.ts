import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import type { MediaItem } from '@/core/media/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBusy } from '@/ui/hooks/useBusy';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as GalleryActions from './requests';
import type { StateWithGallery } from './slice';

export interface PreviewParams {
  /** The list that was handed over with `previewAddItems` under this id. */
  id?: Id;
  /** The place in the list where the viewer begins. */
  item_key?: number;
  /**
   * Makes the list longer, when the user has come to its end and the server has more. After a
   * deletion the last page is asked for again: what follows has moved up into it.
   */
  loadMore?: (again?: boolean) => Promise<unknown>;
}

const nothing: MediaItem[] = [];

/** The photos and videos that another screen handed over, and the one that the user sees. */
export function usePreview({ id, item_key = 0, loadMore }: PreviewParams) {
  const items = useSelector(
    ({ preview }: StateWithGallery) =>
      preview.pages.find((page) => sameId(page.id, id))?.items ?? nothing,
  );
  const [turned, turn] = useState(item_key);
  // Meanwhile another viewer of the same album can have handed over fewer of them.
  const index = Math.min(turned, Math.max(items.length - 1, 0));
  const [loading, load] = useBusy(async () => loadMore?.());

  const close = useWayBack();
  const leave = useEffectEvent(close);
  const isEmpty = items.length === 0;
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);

  const { deleteMedia } = useActions(GalleryActions);
  const [deleting, remove] = useBusy(async (media: Id) => {
    if (!succeeded(await deleteMedia(media), 'Media')) return;
    close();
    await loadMore?.(true);
  });

  const isLast = index === items.length - 1;
  const loadNext = useEffectEvent(async () => {
    if (!deleting) await load();
  });
  useEffect(() => {
    if (isLast) void loadNext();
  }, [isLast]);

  return {
    items,
    index,
    /** Missing for a moment, when the only one was deleted. */
    item: items[index],
    turn,
    loading,
    /** The photo or video stays in view until the server has answered. */
    deleting,
    remove,
  };
}
