import { openLink } from '../alerts';
import { emit } from '../announcements';
import type { MediaItem } from '../media/types';
import type { MenuItem } from '../school/types';
import { itemOf, listOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id, PageEnvelope } from '../server/http';
import { lookUp, request, success } from '../server/request';
import { storedInstance } from '../session/instances';
import {
  setCoffeeshopInstance,
  setMailshotsInstance,
  setNewsInstance,
  setReservationsInstance,
  setWorkOffersInstance,
} from '../session/requests';
import type { ModuleInstance } from '../session/types';
import { ActionTypes } from '../store/actionTypes';
import type { StoreAction } from '../store/reducer';
import type { Step } from '../store/store';

import { personalLink } from './personalLink';
import { RouteNames } from './routeNames';

import { navigateTo, navigateToFirst } from '.';

/*
 * What the menus, notifications and pop-ups do to a feature before they open its screens. The
 * features' slices act on it; none of their code has to be loaded for it.
 */

export const pollsSelected = (poll_id: Id) => ({ type: ActionTypes.POLLS_SELECTED, poll_id });

export const yearbookSelected = (yearbook: Id) => ({
  type: ActionTypes.YEARBOOK_SELECTED,
  yearbook,
});

/** Hands the viewer a list, under the id with which it is opened. */
export const previewAddItems = (id: Id, items: MediaItem[]) => ({
  type: ActionTypes.PREVIEW_ADD_ITEMS,
  id,
  items,
});

export const awardsOpenSelected = (award_id?: Id) => ({ type: ActionTypes.AWARDS_OPEN, award_id });

export const complaintsSelected = (complaint_id?: Id) => ({
  type: ActionTypes.COMPLAINTS_SELECTED,
  complaint_id,
});

export const getMessagesResponse = request('MESSAGES_RESPONSE', (thread: Id, since?: string) => ({
  get: `${APIRoutes.MESSAGES}${thread}/${since ? `?since=${encodeURIComponent(since)}` : ''}`,
  take: listOf,
  context: { message_id: thread, exist_since: Boolean(since) },
}));

/** The conversation of the user with another one; the server starts it when there is none. */
export const getChat = (user: Id) =>
  lookUp(`${APIRoutes.CHATS}getChat/`, {
    take: itemOf<{ id: Id }>,
    json: { user },
    repeatable: true,
  });

const emptyPage: PageEnvelope<never> = {
  links: { next: null, previous: null },
  count: 0,
  results: [],
  pageCurrent: 1,
  hasNextPage: false,
};

export const clearCoffeeshops = () => ({ type: ActionTypes.COFFEESHOPS_CLEAR });

/** The modules that exist several times, and how one of their instances is chosen. */
const setters: Record<string, typeof setNewsInstance> = {
  [RouteNames.NEWS]: setNewsInstance,
  [RouteNames.COFFEESHOPS]: setCoffeeshopInstance,
  [RouteNames.RESERVATIONS]: setReservationsInstance,
  [RouteNames.WORKOFFERS]: setWorkOffersInstance,
  [RouteNames.MAILSHOTS]: setMailshotsInstance,
};

export const hasInstances = (route: string) => Object.hasOwn(setters, route);

/** Chooses an instance of a module, whose pages stay as they are. */
export const chooseInstance = (route: string, instance: ModuleInstance) =>
  setters[route]!(instance);

/** What a menu empties before it opens one of them. */
const clearings: Record<string, StoreAction[]> = {
  [RouteNames.COFFEESHOPS]: [
    { type: ActionTypes.COFFEESHOPS_REQUEST_SUCCESS, data: success(emptyPage) },
    clearCoffeeshops(),
  ],
  [RouteNames.RESERVATIONS]: [{ type: ActionTypes.RESERVATIONS_CLEAR }],
  [RouteNames.WORKOFFERS]: [{ type: ActionTypes.WORKOFFERS_CLEAR }],
  [RouteNames.MAILSHOTS]: [{ type: ActionTypes.MAILSHOTS_CLEAR }],
};

/** Makes a module ready for one of its instances; false when it has none to choose. */
export const selectInstance =
  (route: string, instance: ModuleInstance | undefined): Step<boolean> =>
  (dispatch, getState) => {
    const chosen = () => String(storedInstance(getState().user, route));
    const before = chosen();
    clearings[route]?.forEach((action) => dispatch(action));
    if (hasInstances(route)) dispatch(chooseInstance(route, instance ?? null));
    // Another instance begins anew by itself.
    if (chosen() === before) emit('moduleOpened', { route });
    return hasInstances(route);
  };

const HOP = 100;

interface Opening {
  route: string;
  instance?: ModuleInstance;
}

/**
 * Opens the module of a menu item. One with instances is left for a blank screen first, and comes up
 * with the list of the chosen instance: what was opened in another one must not lie over it.
 */
export const openModule =
  ({ route, instance }: Opening): Step<void> =>
  (dispatch) => {
    if (dispatch(selectInstance(route, instance))) {
      navigateTo(RouteNames.WHITE_SCREEN);
      setTimeout(() => navigateToFirst(route), HOP);
    } else if (route === RouteNames.DIRECTORY) {
      navigateToFirst(route);
    } else {
      navigateTo(route);
    }
  };

/** Opens the page that a menu item links to: outside the app, or in its own web view. */
export const openMenuLink =
  ({ url_link = '', open_link_app, instance, title }: MenuItem): Step<void> =>
  (_, getState) => {
    if (open_link_app) void openLink(personalLink(url_link, getState().user.profile));
    else navigateTo(RouteNames.EXTERNAL_LINK, { url_link, instance, title });
  };
