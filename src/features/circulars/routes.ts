import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.MAILSHOTS_DETAIL]: {
      id: Id;
      /** What the header says; the module's name by default. */
      name?: string;
    };
    /** The same screen among the favorites. */
    [R.FAVORITES_MAILSHOTS_DETAIL]: { id: Id };
    [R.MAILSHOTS_ZOOM_DETAIL]: { body: string; name: string };
    /** Who has opened a circular, or has confirmed that he has read it. */
    [R.MAILSHOTS_OTHERS]: { mailshot: Id; type: 'viewed' | 'read'; title: string };
    /** With the id of a folder the new circular lies in it. */
    [R.MAILSHOTS_CREATE]: { id?: Id };
    /** With the id of a folder the new one lies in it. */
    [R.MAILSHOTS_CREATE_FOLDER]: { pk?: Id };
    [R.MAILSHOTS_FOLDER_DETAIL]: { id: Id };
    /** The circular that is to be filed. */
    [R.MAILSHOTS_ADD_TO_FOLDER]: { id: Id };
  }
}

export const mailshotsRoutes: RouteTable = {
  [R.MAILSHOTS]: () =>
    import('./screens/MailshotsListScreen').then((file) => file.MailshotsListScreen),
  [R.MAILSHOTS_CREATE]: namedBy(['id'], () =>
    import('./screens/MailshotCreateScreen').then((file) => file.MailshotCreateScreen),
  ),
  [R.MAILSHOTS_CREATE_SELECT]: () =>
    import('./screens/MailshotCreateSelectScreen').then((file) => file.MailshotCreateSelectScreen),
  [R.MAILSHOTS_CREATE_FOLDER]: namedBy(['pk'], () =>
    import('./screens/MailshotFolderCreateScreen').then((file) => file.MailshotFolderCreateScreen),
  ),
  [R.MAILSHOTS_FOLDER_DETAIL]: () =>
    import('./screens/MailshotFolderDetailScreen').then((file) => file.MailshotFolderDetailScreen),
  [R.MAILSHOTS_ADD_TO_FOLDER]: namedBy(['id'], () =>
    import('./screens/MailshotAddToFolderScreen').then((file) => file.MailshotAddToFolderScreen),
  ),
  [R.MAILSHOTS_DETAIL]: namedBy(['id'], () =>
    import('./screens/MailshotDetailScreen').then((file) => file.MailshotDetailScreen),
  ),
  [R.MAILSHOTS_ZOOM_DETAIL]: () =>
    import('./screens/MailshotZoomDetailScreen').then((file) => file.MailshotZoomDetailScreen),
  [R.MAILSHOTS_OTHERS]: () =>
    import('./screens/MailshotSeenByScreen').then((file) => file.MailshotSeenByScreen),
};

/** Home and favorites show single circulars too; what opens over one must lead back to it. */
export const mailshotDetailRoutes = someOf(
  mailshotsRoutes,
  R.MAILSHOTS_DETAIL,
  R.MAILSHOTS_ZOOM_DETAIL,
  R.MAILSHOTS_OTHERS,
);
