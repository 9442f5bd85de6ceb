import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';

import type { PendingEvent } from './eventForm';
import type { EventItem } from './requests';
import type { OpenEvent } from './slice';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.EVENTS_DETAIL]: Pick<ThreadParams, 'comment'> & {
      /** Without it the event that was open last is shown. */
      event_id?: Id;
      /** Begins with a new comment. */
      go_to_comment?: boolean;
      reload_index?: () => void;
    };
    [R.EVENTS_ZOOM_DETAIL]: {
      title: ModuleDisplayName;
      /** The event of the detail below; the store can hold another one by now. */
      event: OpenEvent;
    };
    /** Without an event a new one is written. */
    [R.EVENTS_CREATE]: { event?: EventItem };
    [R.EVENTS_CREATE_PUBLISH]: { form: PendingEvent; update: boolean };
    [R.EVENTS_GUEST]: { event_id: Id };
    [R.EVENTS_SCAN_GUEST]: { event: Pick<EventItem, 'id' | 'title'> };
  }
}

export const eventsRoutes: RouteTable = {
  [R.EVENTS]: () => import('./screens/EventsListScreen').then((file) => file.EventsListScreen),
  [R.EVENTS_CREATE]: namedBy(['event'], () =>
    import('./screens/EventCreateScreen').then((file) => file.EventCreateScreen),
  ),
  [R.EVENTS_CREATE_PUBLISH]: () =>
    import('./screens/EventPublishScreen').then((file) => file.EventPublishScreen),
  [R.EVENTS_LOGIN_TEAMS]: () =>
    import('./screens/TeamsLoginScreen').then((file) => file.TeamsLoginScreen),
  [R.EVENTS_SETTINGS]: () =>
    import('./screens/EventSettingsScreen').then((file) => file.EventSettingsScreen),
  [R.EVENTS_LOCATION]: () =>
    import('./screens/EventLocationScreen').then((file) => file.EventLocationScreen),
  [R.EVENTS_DETAIL]: namedBy(['event_id'], () =>
    import('./screens/EventDetailScreen').then((file) => file.EventDetailScreen),
  ),
  [R.EVENTS_ZOOM_DETAIL]: () =>
    import('./screens/EventZoomDetailScreen').then((file) => file.EventZoomDetailScreen),
  [R.EVENTS_GUEST]: () =>
    import('./screens/EventGuestsScreen').then((file) => file.EventGuestsScreen),
  [R.EVENTS_SCAN_GUEST]: () =>
    import('./screens/EventScanGuestScreen').then((file) => file.EventScanGuestScreen),
};

/** Among the favorites an event has a detail of its own. */
export const favoriteEventRoutes: RouteTable = {
  [R.FAVORITES_EVENTS_DETAIL]: () =>
    import('./screens/FavoriteEventDetailScreen').then((file) => file.FavoriteEventDetailScreen),
};

/** Home and favorites show single events too; what opens over one must lead back to it. */
export const eventDetailRoutes = someOf(
  eventsRoutes,
  R.EVENTS_DETAIL,
  R.EVENTS_ZOOM_DETAIL,
  R.EVENTS_CREATE,
  R.EVENTS_CREATE_PUBLISH,
  R.EVENTS_GUEST,
  R.EVENTS_SCAN_GUEST,
);
