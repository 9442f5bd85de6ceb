/*
 * Draws the buttons for one photo or video and ties each to its request, screen or download.
 * Saving, tagging and sharing depend on the user's rights, commenting on a prop, while bookmark
 * and like are shown to everyone. The answers to like and bookmark go through `succeeded`; the new
 * state reaches the buttons through the `media` prop, as nothing is kept here.
 */
import { succeeded } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import type { MediaItem } from '@/core/media/types';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import { download_document } from '@/core/server/download';
import { isVideo } from '@/core/server/files';
import { useActions } from '@/core/store/actions';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction, MediaButton } from '@/ui/media/MediaFrame';
import { ShareAction } from '@/ui/windows/ShareAction';

import * as GalleryActions from '../requests';

interface Props {
  media: MediaItem;
  /**
   * True hides only the comment button; the other actions stay.
   */
  withoutComments?: boolean;
}

/**
 * Sends no wanted value, only the kind of mark and that it concerns a media item, since an album
 * can have the same id.
 */
export function MediaBookmark({ media: { id, highlighted = false } }: Props) {
  const { postInteractionSocialGallery } = useActions(GalleryActions);
  return (
    <MediaButton
      label="Destacar"
      icon={highlighted ? 'bookmark' : 'bookmark-o'}
      checked={highlighted}
      onPress={async () =>
        succeeded(await postInteractionSocialGallery(id, 'HIGHLIGHTED', 'media'), 'Media')
      }
    />
  );
}

/**
 * Defined outside `MediaActions` so that it stays the same component from render to render; one
 * created inside would be mounted anew each time.
 */
const ShareButton = (press: { onPress: () => void }) => (
  <MediaButton {...press} label="Compartir" icon="share" />
);

/** All that a user can do with a photo or video of an album. */
export function MediaActions({ media, withoutComments = false }: Props) {
  // The fallbacks cover an item without these fields: a missing `liked` counts as false, so the
  // first press asks for `true`.
  const { id, file = '', url, liked = false } = media;
  const { likeMedia } = useActions(GalleryActions);
  // The rights are read here, ahead of the conditions in the markup, because hooks must run in the
  // same order on every render.
  const maySave = useMay(GalleryPermissions.CAN_DOWNLOAD_IMAGE_GALLERY);
  const mayTag = useMay(GalleryPermissions.you_can_tag_media);
  const mayShare = useMay(GalleryPermissions.SHARE_MEDIA);
  // Counts only together with `mayShare`; without that right there is no share button at all.
  const external_share = useMay(GalleryPermissions.can_share_outside_gallery);
  const save = () => download_document({ uri: cdn(file) }, null, '', 'El archivo fue descargado');
  return (
    <>
      {maySave && !isVideo(file) && <MediaAction label="Guardar" onPress={save} />}
      {mayTag && (
        <MediaButton
          label="Etiquetar personas"
          glyph="user-tag"
          onPress={() => navigateTo(RouteNames.GALLERY_CREATE_MEDIA_TAG, { media, edit: true })}
        />
      )}
      <MediaBookmark media={media} />
      {mayShare && (
        <ShareAction
          Button={ShareButton}
          url={url}
          share_url={`${APIRoutes.GALLERY_MEDIA}${id}/share/`}
          module_name="Archivo"
          message_share="El archivo fue compartido"
          external_share={external_share}
        />
      )}
      <MediaButton
        label="Me gusta"
        icon={liked ? 'heart' : 'heart-o'}
        checked={liked}
        onPress={async () => succeeded(await likeMedia(id, !liked), 'Media')}
      />
      {!withoutComments && (
        <MediaButton
          label="Comentar"
          glyph="comment-alt"
          onPress={() => navigateTo(RouteNames.GALLERY_COMMENTS_MEDIA, { id })}
        />
      )}
    </>
  );
}
