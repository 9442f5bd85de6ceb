import type { MediaItem, NewMedia } from '@/core/media/types';
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import type { AlbumForm } from './requests';

interface OldPreviewParams {
  /** One picture or video, which is shown alone. */
  document?: { uri: string };
  /** The list that was handed over with `previewAddItems` under this id. */
  id?: Id;
  /** The place in the list where the viewer begins. */
  item_key?: number;
  /** Makes the list longer, when the user has come to its end and the server has more. */
  loadMore?: () => Promise<unknown>;
  show_delete?: boolean;
  /** The video of a daily report, which some users may save. */
  is_from_daily_reports?: boolean;
}

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.GALLERY_ALBUM_INTERNAL]: Pick<ThreadParams, 'set_to_comments' | 'comment'> & {
      id?: Id;
      /** Opens this photo or video over the album, and a comment on it. */
      media_id?: Id;
      comment_media?: ThreadParams['comment'];
      reload_index?: () => void;
    };
    /** In the gallery the album's own viewer, elsewhere the older one. */
    [R.GALLERY_PREVIEW]: Pick<OldPreviewParams, 'id' | 'item_key' | 'loadMore'> & {
      /** Shows the photos with the user's children instead of an album's. */
      my_gallery?: boolean;
      /** Opens the comments of this photo or video over the viewer. */
      media_id?: Id;
      comment_media?: ThreadParams['comment'];
    };
    [R.GALLERY_COMMENTS_MEDIA]: Pick<ThreadParams, 'comment'> & { id: Id };
    [R.GALLERY_CREATE_ALBUM_PUBLISH]: { form: AlbumForm };
    [R.GALLERY_CREATE_ALBUM_MEDIA]: {
      album_id: Id;
      /** Leads back to the list of albums at the end; without it to the album. */
      navigate_init?: boolean;
    };
    /** A photo that waits for its upload, or one of an album. */
    [R.GALLERY_CREATE_MEDIA_TAG]:
      { media: NewMedia; edit?: false } | { media: MediaItem; edit: true };
    [R.GALLERY_OLD_PREVIEW]: OldPreviewParams;
    [R.GALLERY_OLD_PREVIEW_DAILY_REPORTS]: OldPreviewParams;
  }
}

const oldPreview = () =>
  import('./screens/GalleryOldPreviewScreen').then((file) => file.GalleryOldPreviewScreen);

export const galleryRoutes: RouteTable = {
  [R.GALLERY]: () =>
    import('./screens/GalleryAlbumsScreen').then((file) => file.GalleryAlbumsScreen),
  [R.GALLERY_PREVIEW]: oldPreview,
  [R.GALLERY_CREATE_MENU]: () =>
    import('./screens/GalleryCreateMenuScreen').then((file) => file.GalleryCreateMenuScreen),
  [R.GALLERY_CREATE_ALBUM]: () =>
    import('./screens/GalleryCreateAlbumScreen').then((file) => file.GalleryCreateAlbumScreen),
  [R.GALLERY_CREATE_ALBUM_PUBLISH]: () =>
    import('./screens/GalleryAlbumPublishScreen').then((file) => file.GalleryAlbumPublishScreen),
  [R.GALLERY_CREATE_ALBUM_MEDIA]: () =>
    import('./screens/GalleryAddMediaScreen').then((file) => file.GalleryAddMediaScreen),
  [R.GALLERY_CREATE_MEDIA_TAG]: () =>
    import('./screens/GalleryMediaTagScreen').then((file) => file.GalleryMediaTagScreen),
  [R.GALLERY_OLD_PREVIEW]: oldPreview,
};

/** Yearbooks and favorites show their photos and videos in their own stacks. */
export const mediaListRoutes: RouteTable = {
  [R.GALLERY_PREVIEW]: oldPreview,
};

/** The daily reports show their videos in their own stack. */
export const reportVideoRoutes: RouteTable = {
  [R.GALLERY_OLD_PREVIEW_DAILY_REPORTS]: oldPreview,
};
