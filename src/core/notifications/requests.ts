import type { LocalFile } from '@/platform/upload';

import { nextTurn } from '../nextTurn';
import { dataOf, flagOf, listOf, pageOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id } from '../server/http';
import { failure, type FailureEnvelope, hasLeft, lookUp, request, when } from '../server/request';
import { sessionOf } from '../session/slice';
import type { ModuleInstance } from '../session/types';
import { ActionTypes } from '../store/actionTypes';
import type { Step } from '../store/store';
import { serializeToGetParams } from '../text';

import type { BadgeCounter, CountAnswer } from './slice';

const { NOTIFICATIONS } = APIRoutes;

const countAnswer = recordWith<CountAnswer>({ data: listOf<BadgeCounter> });

const PATIENCE = 10_000;

/**
 * Asks for the badge counters: of one module, or all. While an earlier count, less than ten seconds
 * old, has brought no answer, nothing is asked.
 */
export const getNotificationsCount =
  (module?: string, instance?: ModuleInstance): Step<Promise<CountAnswer | FailureEnvelope>> =>
  async (dispatch, getState) => {
    const refuse = (error: unknown) => {
      const status = failure(error);
      dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST_FAILURE, status });
      return status;
    };
    dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST });

    const { last_notification_count: last } = getState().notifications_count;
    if (last && Date.now() < Date.parse(last) + PATIENCE) {
      const refused = refuse('didi');
      await nextTurn();
      return refused;
    }
    dispatch({
      type: ActionTypes.NOTIFICATIONS_SET_LAST_NOTIOFICATION_COUNT,
      data: new Date().toISOString(),
    });

    const path =
      `${NOTIFICATIONS}count/` +
      (module ? `?module=${module}` : '') +
      (instance != null ? `&instance=${instance}` : '');
    const session = sessionOf(getState());
    const answer = await dispatch(lookUp(path, { take: countAnswer }));
    if (!answer.data || hasLeft(session, sessionOf(getState()))) return refuse(answer);
    dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST_SUCCESS, data: answer.data });
    return answer.data;
  };

export type Interaction = 'VIEWED' | 'VIEWED_MENU' | 'RECEIVED' | 'READ';

export interface InteractionParams {
  interaction: Interaction;
  receiver: string;
  receiver_id: Id;
}

const interactionAnswer = (answer: unknown) => {
  const data = recordWith<{ value: boolean }>({ value: flagOf })(answer);
  return data && { data };
};

/** Tells the server what the user did with an item; only "VIEWED" marks the item as seen. */
export const postInteractionSocial = request(
  'SOCIAL_INTERACTION',
  (receiver_id: Id, value: boolean, interaction: Interaction = 'VIEWED', receiver: string) => ({
    post: APIRoutes.SOCIAL_INTERACTION,
    form: [
      ['interaction', interaction],
      ['receiver', receiver],
      ['receiver_id', receiver_id],
      ['value', value],
      ...when(receiver !== 'event', ['update_notification', true]),
    ],
    timed: true,
    take: interactionAnswer,
    context: { params: { interaction, receiver, receiver_id } satisfies InteractionParams },
  }),
);

export interface NotificationRecord {
  id: Id;
  title?: string;
  body?: string;
  viewed?: boolean;
}

export const getNotifications = request('NOTIFICATIONS', (page = 1) => ({
  get: `${NOTIFICATIONS}?page=${page}`,
  take: pageOf<NotificationRecord>,
  latest: true,
}));

export const deleteNotification = request('NOTIFICATIONS_DELETE', (notification_id: Id) => ({
  delete: `${NOTIFICATIONS}${notification_id}/`,
  as: 'user',
  take: (response) => (response === 204 ? { response, notification_id } : undefined),
}));

export interface NotificationForm {
  globals: string;
  receivers: Id[];
  publication_date: string;
  publication_dates: string[];
  title: string;
  body: string;
  sound: string;
  groups: string;
  routes_transport: string;
  groups_free_asociation: string;
  extra_parameters: string;
  extra_parameters_json: string;
  all_destiners: boolean;
  send_message_check: boolean;
  file?: LocalFile;
}

export const postNotificationsCreate = request(
  'NOTIFICATIONS_CREATE',
  (form: NotificationForm) => ({
    post: NOTIFICATIONS,
    form: [
      ['globals', form.globals],
      ...form.receivers.map((user) => ['receivers', user] as const),
      ['publication_date', form.publication_date],
      ...form.publication_dates.map((date) => ['publication_dates', date] as const),
      ['title', form.title],
      ['body', form.body],
      ['sound', form.sound],
      ['groups', form.groups],
      ['routes', form.routes_transport],
      ['groups_free_asociation', form.groups_free_asociation],
      ['extra_parameters', form.extra_parameters],
      ['extra_parameters_json', form.extra_parameters_json],
      ['all_destiners', form.all_destiners],
      ['validate_send_message', form.send_message_check],
      ...when(form.file, ['file', form.file]),
    ],
    timed: true,
  }),
);

export const getNotificationRoutes = (signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes/`, { take: dataOf(listOf<object>), signal });

export const getNotificationRoutesSearch = (query: Record<string, unknown>, signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes/search/?${serializeToGetParams(query)}`, {
    take: dataOf(listOf<object>),
    signal,
  });

/** A role whose holders can receive something together. */
export interface RoleGroup {
  id?: Id;
  pk?: Id;
  name: string;
}

export interface TransportRoute {
  pk: Id;
  name: string;
}

/** A group outside the academic tree, with the kinds of members that it has. */
export interface FreeGroup {
  pk: Id;
  name: string;
  groups: string[];
}

export const getRoles = (activeRolesOnly = false, signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}roles/?${activeRolesOnly ? 'exclude_not_rol_active=true' : ''}`, {
    take: dataOf(listOf<RoleGroup>),
    signal,
  });

export const getRoutesTransport = (signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes_transport/`, { take: dataOf(listOf<TransportRoute>), signal });

export const getGroupsFreeAsociation = (search = '', page = 1, signal?: AbortSignal) =>
  lookUp(
    `${NOTIFICATIONS}routes_groups_free_asociation/?page=${page}&search=${encodeURIComponent(search)}`,
    { take: dataOf(listOf<FreeGroup>), signal },
  );

/** As `getGroupsFreeAsociation`, and tells whether the server has more. */
export const getGroupsFreeAsociationPaginated = (
  search: string,
  page: number,
  activeRolesOnly = false,
  signal?: AbortSignal,
) =>
  lookUp(
    `${NOTIFICATIONS}get_notification_groups_free_asociation_paginated/?page=${page}` +
      (activeRolesOnly ? '&exclude_not_rol_active=true' : '') +
      `&search=${encodeURIComponent(search)}`,
    { take: recordWith<{ data: FreeGroup[]; has_next: boolean }>({ data: listOf }), signal },
  );

export const toggleNotificationSelecting = (selecting: boolean) => ({
  type: ActionTypes.NOTIFICATIONS_SELECTING,
  selecting,
});

export const toggleNotificationSelected = (notification_id: Id) => ({
  type: ActionTypes.NOTIFICATIONS_SELECTED,
  notification_id,
});

export const enabledSearchNotification = (enabled: boolean) => ({
  type: ActionTypes.NOTIFICATIONS_ENABLED_SEARCH,
  enabled,
});

export const saveNotificationOpenResult = (data: unknown) => ({
  type: ActionTypes.NOTIFICATIONS_OPEN_RESULT_SAVE,
  data,
});
