/*
 * Keeps the loaded notifications together with the ticked ids, the state of the search and the
 * result of opening one. The screens' actions change the ticks and the search, while successful
 * requests add a page through `withPage` or take a deleted notification out. Each handler returns
 * a new state object, and the list and the ticks have to stay in step.
 */
import type { NotificationRecord } from '@/core/notifications/requests';
import { changeListed, seen } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, sameId, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';
import { toggled } from '@/core/store/selector';

interface NotificationsState extends PagedList<NotificationRecord> {
  /**
   * Ids alone, so that the records live only in `data`.
   */
  selected: Id[];
  selecting: boolean;
  search: { enabled: boolean; query: string };
  /** What an opened notification has led to. */
  notification_open: { is_execute: boolean; data: unknown };
}

export interface StateWithNotifications {
  notifications: NotificationsState;
}

export const notifications = buildReducer<NotificationsState>(
  {
    ...emptyList,
    selected: [],
    selecting: false,
    search: { enabled: false, query: '' },
    notification_open: { is_execute: false, data: {} },
  },
  {
    // The ticks are emptied on the way in as well as on the way out, so whoever begins with a
    // first tick has to switch first and tick afterwards.
    [ActionTypes.NOTIFICATIONS_SELECTING]: (state, { selecting }: { selecting: boolean }) => ({
      ...state,
      selecting,
      selected: [],
    }),
    [ActionTypes.NOTIFICATIONS_SELECTED]: (
      state,
      { notification_id }: { notification_id: Id },
    ) => ({ ...state, selected: toggled(state.selected, notification_id) }),
    [ActionTypes.NOTIFICATIONS_ENABLED_SEARCH]: (state, { enabled }: { enabled: boolean }) => ({
      ...state,
      search: { ...state.search, enabled },
    }),
    [ActionTypes.NOTIFICATIONS_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<PageEnvelope<NotificationRecord>>,
    ) => withPage(state, data.data),
    [ActionTypes.NOTIFICATIONS_DELETE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<{ notification_id: Id }>,
    ) => {
      // One test serves both lists: an id left among the ticks would be sent for deletion again.
      const remains = (id: Id) => !sameId(id, data.data.notification_id);
      return {
        ...state,
        data: state.data.filter(({ id }) => remains(id)),
        selected: state.selected.filter(remains),
      };
    },
    // A newly saved result counts as not yet executed; executing it drops the data, so that it is
    // not there a second time.
    [ActionTypes.NOTIFICATIONS_OPEN_RESULT_SAVE]: (state, { data }: { data: unknown }) => ({
      ...state,
      notification_open: { is_execute: false, data },
    }),
    [ActionTypes.NOTIFICATIONS_OPEN_RESULT_EXECUTED]: (state) => ({
      ...state,
      notification_open: { is_execute: true, data: {} },
    }),
    [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('notification', changeListed),
  },
);
