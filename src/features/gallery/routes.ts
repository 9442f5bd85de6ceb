import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

interface OldPreviewParams {
  /** One picture or video, which is shown alone. */
  document?: { uri: string };
  show_delete?: boolean;
  /** The video of a daily report, which some users may save. */
  is_from_daily_reports?: boolean;
}

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.GALLERY_OLD_PREVIEW]: OldPreviewParams;
    [R.GALLERY_OLD_PREVIEW_DAILY_REPORTS]: OldPreviewParams;
  }
}

const oldPreview = () =>
  import('./screens/GalleryOldPreviewScreen').then((file) => file.GalleryOldPreviewScreen);

export const galleryRoutes: RouteTable = {
  [R.GALLERY_OLD_PREVIEW]: oldPreview,
};

/** The daily reports show their videos in their own stack. */
export const reportVideoRoutes: RouteTable = {
  [R.GALLERY_OLD_PREVIEW_DAILY_REPORTS]: oldPreview,
};
