import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ThreadParams } from '@/core/publications/types';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';

import type { EventItem, EventRecord } from './requests';
import type { OpenEvent } from './slice';

/** A finished event; the publish step adds when it appears. */
export interface PendingEvent extends Omit<
  EventRecord,
  'published' | 'post_on_facebook' | 'post_on_twitter'
> {
  /** The event that is edited. */
  id: Id | null;
}

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.EVENTS_DETAIL]: Pick<ThreadParams, 'comment'> & {
      event_id: Id;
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
};
