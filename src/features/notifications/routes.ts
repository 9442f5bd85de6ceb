/*
 * Ties the notification routes to their screens and states which parameters two of them take. The
 * screens read these parameters with useParams, and the create step fills in those of the publish
 * step.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { NotificationDraft } from './notificationForm';

/**
 * Merges into the interface of the navigation module, so the types known there include these
 * routes.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.NOTIFICATIONS_DETAIL]: {
      /**
       * May be missing; the detail screen then goes back.
       */
      notification_id?: Id;
      /** Whoever opened it has marked it as seen. */
      social?: boolean;
      /** Opens the attachment by itself. */
      pdf?: boolean;
    };
    [R.NOTIFICATIONS_CREATE_PUBLISH]: { form: NotificationDraft };
  }
}

/**
 * Each entry is a function, so a screen's module is imported only when its entry is called.
 */
export const notificationsRoutes: RouteTable = {
  [R.NOTIFICATIONS]: () =>
    import('./screens/NotificationsScreen').then((file) => file.NotificationsScreen),
  [R.NOTIFICATIONS_CREATE]: () =>
    import('./screens/NotificationCreateScreen').then((file) => file.NotificationCreateScreen),
  [R.NOTIFICATIONS_DETAIL]: () =>
    import('./screens/NotificationDetailScreen').then((file) => file.NotificationDetailScreen),
  [R.NOTIFICATIONS_CREATE_PUBLISH]: () =>
    import('./screens/NotificationPublishScreen').then((file) => file.NotificationPublishScreen),
};
