/*
 * Keeps the school's settings and its three menus in the store. Each is filled by the success
 * action of its own request, with the taken data one level down in `data.data`. Settings are
 * merged over those already there, whereas a menu replaces its list whole.
 */
import type { SuccessAction } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import { buildReducer } from '../store/reducer';
import { ThemeColors } from '../themeColors';

import type { MenuItem, SchoolSettings } from './types';

/**
 * Until the first answer comes, `menu_app` '1' leads to the single plain menu.
 */
const defaults: SchoolSettings = {
  id: null,
  primary_color: ThemeColors.green3,
  secondary_color: ThemeColors.green,
  header_color: ThemeColors.green3,
  home_template: 1,
  cover_image: '',
  header_image: '',
  icon: '',
  website: '',
  twitter: '',
  facebook: '',
  facebook_ios: '',
  pinterest: '',
  instagram: '',
  youtube: '',
  linkedin: '',
  link_tyc: '',
  database_url: '',
  menu_app: '1',
  url_store_app_huawei: null,
};

// The school's settings and menus outlive a logout: the sign-in screen is drawn with them.
const keepOnLogout = true;

export const school = buildReducer<SchoolSettings>(
  defaults,
  {
    // A key that the answer lacks keeps its value: `{ menu_app: null }` over the defaults clears
    // the layout and leaves the colours alone.
    [ActionTypes.SCHOOLS_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Partial<SchoolSettings>>,
    ) => ({ ...state, ...data.data }),
    // The settings of another headquarter replace these one by one.
    [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: (state) => state,
  },
  { keepOnLogout },
);

/** Settings that are never written to the device. */
export const SCHOOL_SECRETS = [
  'client_secret_teams',
  'token_teams',
  'refresh_token_teams',
  'zoom_jwt',
] as const satisfies (keyof SchoolSettings)[];

/**
 * `filledBy` is the action type that this list listens to; the other menus' answers leave it
 * unchanged.
 */
const menu = (filledBy: string) =>
  buildReducer<MenuItem[]>(
    [],
    { [filledBy]: (_, { data }: SuccessAction<MenuItem[]>) => data.data },
    { keepOnLogout },
  );

export const menu_availables = menu(ActionTypes.PROFILE_MENU_REQUEST_SUCCESS);
export const menu_tab_availables = menu(ActionTypes.MENU_TAB_REQUEST_SUCCESS);
export const menu_home_availables = menu(ActionTypes.HOME_MENU_REQUEST_SUCCESS);
