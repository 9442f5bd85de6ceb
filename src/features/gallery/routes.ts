import type { MediaItem, NewMedia } from '@/core/media/types';
import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import type { AlbumForm } from './requests';
import type { PreviewParams } from './usePreview';

interface OldPreviewParams extends PreviewParams {
  /** One picture or video, which is shown alone. */
  document?: { uri: string };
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
    /** In yearbooks and favorites the older viewer, which needs no more than the list. */
    [R.GALLERY_PREVIEW]: PreviewParams & {
      /** The headquarter hides the comments of albums: true takes the button away. */
      can_comment?: boolean;
      /** Opens the comments of this photo or video over the viewer, to answer this one. */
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
  [R.GALLERY_PREVIEW]: namedBy(['id'], () =>
    import('./screens/MediaPreviewPager').then((file) => file.MediaPreviewPager),
  ),
  [R.GALLERY_ALBUM_INTERNAL]: namedBy(['id'], () =>
    import('./screens/GalleryAlbumInternalScreen').then((file) => file.GalleryAlbumInternalScreen),
  ),
  [R.GALLERY_COMMENTS_MEDIA]: () =>
    import('./screens/GalleryMediaCommentsScreen').then((file) => file.GalleryMediaCommentsScreen),
  [R.GALLERY_CREATE_MENU]: () =>
    import('./screens/GalleryCreateMenuScreen').then((file) => file.GalleryCreateMenuScreen),
  [R.GALLERY_CREATE_ALBUM]: () =>
    import('./screens/GalleryCreateAlbumScreen').then((file) => file.GalleryCreateAlbumScreen),
  [R.GALLERY_CREATE_ALBUM_PUBLISH]: () =>
    import('./screens/GalleryAlbumPublishScreen').then((file) => file.GalleryAlbumPublishScreen),
  [R.GALLERY_CREATE_ALBUM_MEDIA]: namedBy(['album_id'], () =>
    import('./screens/GalleryAddMediaScreen').then((file) => file.GalleryAddMediaScreen),
  ),
  [R.GALLERY_CREATE_MEDIA_TAG]: namedBy(['media'], () =>
    import('./screens/GalleryMediaTagScreen').then((file) => file.GalleryMediaTagScreen),
  ),
  [R.GALLERY_OLD_PREVIEW]: oldPreview,
};

/** Home and favorites show single albums too; what opens over one must lead back to it. */
export const albumRoutes = someOf(
  galleryRoutes,
  R.GALLERY_ALBUM_INTERNAL,
  R.GALLERY_PREVIEW,
  R.GALLERY_COMMENTS_MEDIA,
);

/** Yearbooks and favorites show their photos and videos in their own stacks. */
export const mediaListRoutes: RouteTable = {
  [R.GALLERY_PREVIEW]: namedBy(['id'], oldPreview),
};

/** The daily reports show their videos in their own stack. */
export const reportVideoRoutes: RouteTable = {
  [R.GALLERY_OLD_PREVIEW_DAILY_REPORTS]: oldPreview,
};
