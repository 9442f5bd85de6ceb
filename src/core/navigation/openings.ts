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

/** How a module that exists several times is made ready for one of its instances. */
const instanceModules: Record<string, (instance: ModuleInstance) => StoreAction[]> = {
  News: (instance) => [setNewsInstance(instance)],
  Coffeeshops: (instance) => [
    { type: ActionTypes.COFFEESHOPS_REQUEST_SUCCESS, data: success(emptyPage) },
    clearCoffeeshops(),
    setCoffeeshopInstance(instance),
  ],
  Reservations: (instance) => [
    { type: ActionTypes.RESERVATIONS_CLEAR },
    setReservationsInstance(instance),
  ],
  WorkOffers: (instance) => [
    { type: ActionTypes.WORKOFFERS_CLEAR },
    setWorkOffersInstance(instance),
  ],
  Mailshots: (instance) => [{ type: ActionTypes.MAILSHOTS_CLEAR }, setMailshotsInstance(instance)],
};

/** Chooses the instance of a module; false when the module has none to choose. */
export const selectInstance =
  (route: string, instance: ModuleInstance | undefined): Step<boolean> =>
  (dispatch, getState) => {
    const chosen = () => String(storedInstance(getState().user, route));
    const before = chosen();
    const actions = instanceModules[route]?.(instance ?? null);
    actions?.forEach((action) => dispatch(action));
    // Another instance begins anew by itself.
    if (chosen() === before) emit('moduleOpened', route);
    return Boolean(actions);
  };

const HOP = 100;

interface Opening {
  route: string;
  instance?: ModuleInstance;
  /** Opens the module's first screen, wherever the user left it. */
  fresh?: boolean;
}

/**
 * Opens the module of a menu item. One with instances is left for a blank screen first, so that it
 * comes up anew with the chosen instance.
 */
export const openModule =
  ({ route, instance, fresh }: Opening): Step<void> =>
  (dispatch) => {
    if (dispatch(selectInstance(route, instance))) {
      navigateTo(RouteNames.WHITE_SCREEN);
      // What was opened in another instance must not lie over the list of this one.
      const startsAnew =
        fresh || route === RouteNames.MAILSHOTS || route === RouteNames.RESERVATIONS;
      setTimeout(() => (startsAnew ? navigateToFirst(route) : navigateTo(route)), HOP);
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
