/*
 * Sends the notification calls to the server and builds the actions for selecting and searching
 * notifications. The badge count is a step written by hand: it dispatches its own request, failure
 * and success actions, and holds itself back by the time kept in the `notifications_count` slice.
 * The other calls are described to `request` under an operation name, or to `lookUp`, whose result
 * the caller dispatches.
 */
import { nextTurn } from '../nextTurn';
import { dataOf, flagOf, listOf, listWith, pageOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id } from '../server/http';
import { failure, type FailureEnvelope, hasLeft, lookUp, request, when } from '../server/request';
import { sessionOf } from '../session/slice';
import type { ModuleInstance } from '../session/types';
import { ActionTypes } from '../store/actionTypes';
import type { Step } from '../store/store';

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
    // The slice keeps the held time on a failure, so the ten seconds run on after a failed count;
    // a success sets it to null.
    const refuse = (error: unknown) => {
      const status = failure(error);
      dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST_FAILURE, status });
      return status;
    };
    dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST });

    const { last_notification_count: last } = getState().notifications_count;
    // Sent at 10:00:00.000, a count still holds back one at 10:00:09.999, but not one at
    // 10:00:10.000.
    if (last && Date.now() < Date.parse(last) + PATIENCE) {
      const refused = refuse('didi');
      // The store has the failure at once; the caller gets it only a turn later, when work under
      // way has ended.
      await nextTurn();
      return refused;
    }
    // Set before the first `await`, so that of two calls in the same turn the second already finds
    // the time and is refused.
    dispatch({
      type: ActionTypes.NOTIFICATIONS_SET_LAST_NOTIOFICATION_COUNT,
      data: new Date().toISOString(),
    });

    // Pass an instance only with a module, which brings the `?`: 'news' and 3 give
    // `count/?module=news&instance=3`.
    const path =
      `${NOTIFICATIONS}count/` +
      (module ? `?module=${module}` : '') +
      (instance != null ? `&instance=${instance}` : '');
    // Taken before the wait: an answer that comes after the user has left this session is refused,
    // not merged into the counters of the next one.
    const session = sessionOf(getState());
    const answer = await dispatch(lookUp(path, { take: countAnswer }));
    if (!answer.data || hasLeft(session, sessionOf(getState()))) return refuse(answer);
    dispatch({ type: ActionTypes.NOTIFICATIONS_COUNT_REQUEST_SUCCESS, data: answer.data });
    return answer.data;
  };

type Interaction = 'VIEWED' | 'VIEWED_MENU' | 'RECEIVED' | 'READ';

/**
 * Travels with the success action, because the answer holds only a value: `seen` finds the item by
 * these.
 */
export interface InteractionParams {
  interaction: Interaction;
  receiver: string;
  receiver_id: Id;
}

/**
 * Wraps the record once more, `{ value: true }` becoming `{ data: { value: true } }`, since `seen`
 * reads `data.data.data.value`. A record that is not accepted stays without a wrapping.
 */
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
  publication_date?: string;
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
  // A 204 has no body, so the id is added here to tell which notification went; any other answer
  // gives undefined.
  take: (response) => (response === 204 ? { response, notification_id } : undefined),
}));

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

/**
 * A group that comes without `groups` gets an empty list, so readers can go through it unchecked.
 */
const freeGroups = listWith<FreeGroup>((group) => ({ ...group, groups: group.groups ?? [] }));

export const getRoles = (activeRolesOnly = false, signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}roles/?${activeRolesOnly ? 'exclude_not_rol_active=true' : ''}`, {
    take: dataOf(listOf<RoleGroup>),
    signal,
  });

export const getRoutesTransport = (signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes_transport/`, { take: dataOf(listOf<TransportRoute>), signal });

/**
 * The search is encoded so that typed signs cannot split the query: `a&b` is sent as `a%26b`.
 */
export const getGroupsFreeAsociation = (search = '', page = 1, signal?: AbortSignal) =>
  lookUp(
    `${NOTIFICATIONS}routes_groups_free_asociation/?page=${page}&search=${encodeURIComponent(search)}`,
    { take: dataOf(freeGroups), signal },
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
    { take: recordWith<{ data: FreeGroup[]; has_next: boolean }>({ data: freeGroups }), signal },
  );

export const toggleNotificationSelecting = (selecting: boolean) => ({
  type: ActionTypes.NOTIFICATIONS_SELECTING,
  selecting,
});

/**
 * Names the notification, but not whether it becomes selected; that is left to whoever handles the
 * action.
 */
export const toggleNotificationSelected = (notification_id: Id) => ({
  type: ActionTypes.NOTIFICATIONS_SELECTED,
  notification_id,
});

export const enabledSearchNotification = (enabled: boolean) => ({
  type: ActionTypes.NOTIFICATIONS_ENABLED_SEARCH,
  enabled,
});

/** No screen calls it yet. */
export const saveNotificationOpenResult = (data: unknown) => ({
  type: ActionTypes.NOTIFICATIONS_OPEN_RESULT_SAVE,
  data,
});
