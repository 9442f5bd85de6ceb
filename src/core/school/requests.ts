/*
 * Describes what the app asks the server about a school: settings, menus, module names and
 * pop-ups. What `request` builds is dispatched to the store under its operation's name; what
 * `lookUp` builds hands its answer straight to the caller. Where a `take` is given, it decides
 * whether an answer has the expected shape. The layout that chooses the menus is read from the
 * store, so the settings should have arrived before the menus are asked for.
 */
import { dataOf, listOf, recordOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id } from '../server/http';
import { lookUp, request } from '../server/request';
import type { ModuleInstance, SchoolPopup } from '../session/types';
import { ActionTypes } from '../store/actionTypes';
import type { Step } from '../store/store';

import { menuLayout } from './menu';
import type { MenuItem, ModuleDisplayName, SchoolSettings } from './types';

/** A school without a menu layout says so with null, which the screens tell from the default. */
function settingsOf(answer: unknown) {
  const settings = recordOf<Partial<SchoolSettings>>(answer);
  // An answer without the key stays without it, so that merging it into the store keeps the layout
  // already there instead of overwriting it with null.
  return settings && 'menu_app' in settings
    ? { ...settings, menu_app: settings.menu_app ?? null }
    : settings;
}

export const getSchools = request('SCHOOLS', (id: Id) => ({
  get: ({ token, headquarter }) =>
    `${APIRoutes.SCHOOLS}${id}/${token ? `?headquarter=${headquarter}` : ''}`,
  timed: true,
  as: 'anyone',
  take: settingsOf,
}));

/**
 * `usual` is the query for a caller that names none; a given query replaces it and is not added to
 * it.
 */
const menuRequest = (operation: 'PROFILE_MENU' | 'HOME_MENU' | 'MENU_TAB', usual = '') =>
  request(operation, (query: string = usual) => ({
    get: APIRoutes.MENU + query,
    timed: true,
    take: listOf<MenuItem>,
  }));

export const getMenu = menuRequest('PROFILE_MENU');
export const getMenuHome = menuRequest('HOME_MENU');
export const getMenuTabs = menuRequest('MENU_TAB', '?footer=True');

/**
 * Layouts are compared as text, which `menuLayout` sees to, so a number 3 from the server matches
 * too. Any other value, the empty text included, asks for the one plain menu.
 */
function menusOf(layout: string) {
  if (layout === '3') return [getMenuTabs(), getMenu('?featured=2')];
  if (layout === '2') return [getMenu(), getMenuHome('?featured=1')];
  return [getMenu()];
}

/** Asks for the menus that the school's layout shows; tells whether all have come. */
export const getLayoutMenus = (): Step<Promise<boolean>> => async (dispatch, getState) => {
  // All are dispatched before any is awaited, so a slow menu does not hold back the next. One
  // status other than success makes the whole answer false, though the menus that came are in the
  // store.
  const asked = menusOf(menuLayout(getState())).map((menu) => dispatch(menu));
  return (await Promise.all(asked)).every(({ status }) => status === 'success');
};

/** A server can leave some names out. */
function namesOf(answer: unknown): ModuleDisplayName | undefined {
  const names = recordOf<Partial<ModuleDisplayName>>(answer);
  if (!names) return undefined;
  const { key, name_plural, name_singular } = names;
  return {
    ...names,
    key: key ?? '',
    name_plural: name_plural ?? '',
    name_singular: name_singular ?? '',
  };
}

/**
 * Only null leaves the instance out of the address; any other value is sent.
 */
export const getModuleNames = (key: string, instance: ModuleInstance) =>
  lookUp(
    `${APIRoutes.INTERNAL_NAME}?key_module=${encodeURIComponent(key)}` +
      (instance === null ? '' : `&instance=${instance}`),
    { take: dataOf(namesOf), as: 'user' },
  );

export const getPopUps = request('POPUPS', () => ({
  get: `${APIRoutes.POP_UPS}list/`,
  timed: true,
  as: 'user',
  take: listOf<SchoolPopup>,
}));

/** Whether the server lets the user see the pop-up now. */
export const validatePopUp = (popup: Id) =>
  lookUp(`${APIRoutes.POP_UPS}validate/list/head/${popup}/`, {
    take: recordOf<{ status?: boolean }>,
  });

export const POPUP_SHOWN = 1;
export const POPUP_CLICKED = 2;

export const postActionPopup = request(
  'POPUPS_ACTION',
  (popup: Id, action: typeof POPUP_SHOWN | typeof POPUP_CLICKED) => ({
    post: `${APIRoutes.POP_UPS}action/`,
    form: [
      ['popup_id', popup],
      ['action', action],
    ],
    timed: true,
    as: 'user',
  }),
);

/**
 * Asks nothing of the server; `postActionPopup` is what tells it of a view.
 */
export const reducePopUpView = (popup_id: Id) => ({
  type: ActionTypes.POPUPS_REDUCE_VIEW,
  popup_id,
});
