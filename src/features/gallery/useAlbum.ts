/*
 * Loads an album with its media for a detail screen and opens the viewer on one of them. The album
 * is asked for first; once it has come and the screen is still mounted, the first media follow. A
 * photo that was wanted from the start is opened after its page has arrived. The held media live
 * in the store, and the viewer reads a list of its own there, which is handed over anew whenever
 * it is opened or made longer.
 */
import { useCallback, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import type { MediaItem } from '@/core/media/types';
import { navigateTo, type ParamsOf } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { useMounted } from '@/ui/hooks/useMounted';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as GalleryActions from './requests';
import { inAlbum, type StateWithGallery } from './slice';

export interface OpenedAlbum extends ParamsOf<typeof RouteNames.GALLERY_ALBUM_INTERNAL> {
  id: Id;
}

/** An album's photos and videos, and the viewer for them. */
function useAlbumMedia({ id, media_id, comment_media }: OpenedAlbum, name_plural: string) {
  const { getGalleryAlbumDetailMedia, albumMediaSelected, previewAddItems, ...actions } =
    useActions(GalleryActions);
  const { getState } = useStore<StateWithGallery>();
  const held = useSelector(({ gallery }: StateWithGallery) => inAlbum(gallery, id));
  // Reads the store at the moment of the call. `held` belongs to the last render and would be too
  // old right after an awaited request.
  const heldNow = () => inAlbum(getState().gallery, id);
  const can_comment = useSelector(({ user }: CoreState) => user.member?.headquarters?.gallery);
  const isStillHere = useStillHere();
  const mounted = useMounted();

  // With page 2 held this asks for page 3, or for page 2 once more when `again` is set. Without a
  // further page it asks for nothing. The longer list must be handed over again, as the viewer
  // does not read the album's media.
  const loadMore = useStable(async (again = false) => {
    const { page, has_next_page } = heldNow().pagination;
    if (!has_next_page) return;
    const { status } = await getGalleryAlbumDetailMedia(id, again ? page : page + 1);
    if (status === 'success') previewAddItems(id, heldNow().data);
  });
  // A photo outside the held pages opens nothing. The list is handed over before the navigation,
  // because the viewer leaves as soon as it finds its list empty.
  const open = useStable((media: Id, comment?: OpenedAlbum['comment_media']) => {
    const { data } = heldNow();
    const item_key = data.findIndex((item) => sameId(item.id, media));
    if (item_key < 0) return;
    previewAddItems(id, data);
    void actions.postInteractionSocialGallery(id, 'VIEWED');
    navigateTo(RouteNames.GALLERY_PREVIEW, {
      id,
      item_key,
      loadMore,
      can_comment,
      ...(comment && { media_id: media, comment_media: comment }),
    });
  });

  const wasOpened = useRef(false);
  useOpenedAgain(() => {
    wasOpened.current = false;
  });
  // The mark is set before the check whether the user is still here, so a photo that came too late
  // does not pop up at a later load. Sorting has to precede `open`, which takes the photo's place
  // from the order of the list.
  const openWanted = () => {
    if (media_id === undefined || wasOpened.current) return;
    wasOpened.current = true;
    albumMediaSelected();
    if (isStillHere()) open(media_id, comment_media);
  };
  const ask: AskPage<MediaItem> = async (_, page) => {
    const answer = await getGalleryAlbumDetailMedia(id, page, media_id);
    // Once the screen is gone there is neither a message nor a viewer to show.
    if (!mounted.current) return undefined;
    if (!succeeded(answer, name_plural, 'No se ha podido cargar el contenido')) return undefined;
    openWanted();
    return answer.data;
  };
  return { ...usePages(ask, { held }), open };
}

/** The album of a detail, and what the user does with it. */
export function useAlbum(opened: OpenedAlbum, name_plural: string, leave: () => void) {
  const { getGalleryAlbumDetail, likeAlbum, postInteractionSocialGallery } =
    useActions(GalleryActions);
  const mounted = useMounted();
  const media = useAlbumMedia(opened, name_plural);
  const loadMedia = useStable(media.loadFirst);
  const load = useCallback(
    async (id: Id) => {
      const answer = await getGalleryAlbumDetail(id);
      // The media are not awaited, so the album's answer is passed on without them.
      if (answer.status === 'success' && mounted.current) void loadMedia();
      return answer;
    },
    [getGalleryAlbumDetail, loadMedia, mounted],
  );

  const { item, loading, reload, mark } = useOpenItem({
    id: opened.id,
    held: useSelector(({ gallery }: StateWithGallery) => gallery.album),
    load,
    receiver: 'album',
    // Whoever opens an album from a list has told the server so.
    counts: false,
    name_plural,
    onMarked: opened.reload_index,
    onMissing: () => {
      showAlert(name_plural);
      leave();
    },
  });
  // A notification can tell of a photo of the album that is open already.
  useOpenedAgain(async () => {
    // The message comes only if a certain photo was wanted; otherwise a reload without a result
    // adds none here.
    if (!(await reload()) && opened.media_id !== undefined) showAlert(name_plural);
  });
  return {
    album: item,
    media,
    loading,
    reload,
    like: () => mark(likeAlbum),
    highlight: () => mark((marked) => postInteractionSocialGallery(marked, 'HIGHLIGHTED')),
  };
}
