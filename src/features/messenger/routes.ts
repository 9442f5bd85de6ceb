/*
 * Ties the messenger's route names to their screens and declares the parameters that two of them
 * take. The screens are behind dynamic imports, so the code of one is loaded when its function is
 * called, not when the table is read.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

import type { OpenThread } from './types';

/**
 * Merged into the interface of the navigation module, so that the parameters are typed for whoever
 * navigates to these routes.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.MESSAGES_CHAT]: { message: OpenThread };
    [R.IMAGE_VIEWR]: {
      document: { uri: string };
      /** Whoever may download the pictures of reports can do so. */
      is_from_daily_reports?: boolean;
    };
  }
}

export const messengerRoutes: RouteTable = {
  [R.MESSAGES]: () =>
    import('./screens/MessagesListScreen').then((file) => file.MessagesListScreen),
  [R.MESSAGES_CREATE]: () =>
    import('./screens/MessageCreateScreen').then((file) => file.MessageCreateScreen),
  [R.MESSAGES_CHAT]: () =>
    import('./screens/MessageChatScreen').then((file) => file.MessageChatScreen),
  [R.IMAGE_VIEWR]: () =>
    import('./screens/ImageViewerScreen').then((file) => file.ImageViewerScreen),
};
