import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.MAILSHOTS_DETAIL]: {
      id: Id;
      /** What the header says; the module's name by default. */
      name?: string;
    };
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

export const mailshotsRoutes: RouteTable = {};
