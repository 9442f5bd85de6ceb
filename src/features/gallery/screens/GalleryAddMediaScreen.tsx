/*
 * Gathers photos and videos for one album and sends them. The route's params name the album; its
 * files are read from the gallery slice, and adding, describing and removing go back to the store
 * as actions, so the component keeps no list of its own. Both ways out, the back button and the
 * end of the upload, announce that the gallery board has changed.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import { waitingFor } from '@/core/media/waiting';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { AddMediaTile } from '@/ui/media/NewMediaTile';
import { AddMediaPage } from '@/ui/publishing/AddMediaPage';

import * as GalleryActions from '../requests';
import type { StateWithGallery } from '../slice';
import * as UploadActions from '../upload';

/** Adds photos and videos to an album. */
export function GalleryAddMediaScreen() {
  // Params that name another album give AddMedia another key, so it mounts afresh.
  const params = useParams(RouteNames.GALLERY_CREATE_ALBUM_MEDIA);
  return <AddMedia key={params.album_id} {...params} />;
}

function AddMedia({
  album_id,
  navigate_init,
}: ParamsOf<typeof RouteNames.GALLERY_CREATE_ALBUM_MEDIA>) {
  const { name_singular } = useMenuNames(RouteNames.GALLERY);
  const waiting = useSelector(({ gallery }: StateWithGallery) => gallery.album_media_new);
  const { albumMediaOpen, albumMediaAdd, albumMediaUpdate, albumMediaRemove } =
    useActions(GalleryActions);
  const { postGalleryAlbumAddMediaExecute } = useActions(UploadActions);
  const backToBoard = useBackToBoard();
  const backToAlbum = useWayBack();

  const { getState } = useNavigation();
  useEffect(() => {
    // A page that lies below can have photos for the same album.
    const pages = getState()?.routes.filter(
      ({ name, params }) =>
        name === RouteNames.GALLERY_CREATE_ALBUM_MEDIA &&
        sameId((params as { album_id?: Id }).album_id, album_id),
    );
    // This page counts itself: a single match means that no other page for the album lies in the
    // stack, and the album is opened. With two pages for album 7 the count is 2 and nothing is
    // called, so the files of the lower page are left alone. Without a navigation state nothing is
    // opened either.
    if (pages?.length === 1) albumMediaOpen(album_id);
  }, [album_id, albumMediaOpen, getState]);

  const leave = (goBack: () => void) => {
    goBack();
    emit('boardChanged', RouteNames.GALLERY);
  };

  // Going back leads to the board in either case. After sending, navigate_init decides: true, as
  // the publishing step passes it, leads to the board, and false, as the album's own menu passes
  // it, leads back to the album.
  return (
    <AddMediaPage
      title={name_singular}
      files={waitingFor(waiting, album_id)}
      send={(...sent) => postGalleryAlbumAddMediaExecute(album_id, ...sent)}
      onBack={() => leave(backToBoard)}
      onDone={() => leave(navigate_init ? backToBoard : backToAlbum)}
      onDescribe={({ key }, description) => albumMediaUpdate(key, { description })}
      onRemove={({ key }) => albumMediaRemove(key)}
      onTag={(media) => navigateTo(RouteNames.GALLERY_CREATE_MEDIA_TAG, { media })}
    >
      {(disabled) => (
        <AddMediaTile
          label="Agregar fotos / videos"
          title={name_singular}
          opensAtOnce
          disabled={disabled}
          onAdd={(added) => added.forEach((media) => albumMediaAdd(media, album_id))}
        />
      )}
    </AddMediaPage>
  );
}
