/*
 * Declares the pages for events with invitations: the list, the scanner and the attendance, each
 * loaded on demand.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Adds to the shared params, so that opening the scanner or the attendance without an `event_id`
 * fails to compile. The list takes none.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.EVENTS_INVITATION_DETAIL]: { event_id: Id };
    [R.EVENTS_INVITATION_ASSISTANCE_LIST]: { event_id: Id };
  }
}

export const eventInvitationsRoutes: RouteTable = {
  [R.EVENTS_INVITATION]: () =>
    import('./screens/EventsInvitationListScreen').then((file) => file.EventsInvitationListScreen),
  [R.EVENTS_INVITATION_DETAIL]: () =>
    import('./screens/EventsInvitationScanScreen').then((file) => file.EventsInvitationScanScreen),
  [R.EVENTS_INVITATION_ASSISTANCE_LIST]: () =>
    import('./screens/EventsInvitationAssistanceScreen').then(
      (file) => file.EventsInvitationAssistanceScreen,
    ),
};
