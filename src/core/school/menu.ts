import { SchoolBuildConfig } from '../server/config';
import type { Id } from '../server/http';
import type { ModuleInstance, SchoolPopup } from '../session/types';

import type { MenuItem, SchoolSettings } from './types';

/** The id of the menu item that opens a route's instance; null when there is none. */
export const getMenuId = (
  menu: MenuItem[] | undefined,
  route: string,
  instance: ModuleInstance,
): Id | null =>
  menu?.find((item) => item.route === route && (item.instance ?? null) === instance)?.id ?? null;

/** The pop-up that a screen is to show: the first that the user has not seen often enough. */
export const getPopUpInfo = (popups: SchoolPopup[] | null | undefined, route: string) =>
  popups?.find(({ show, views, impact }) => show?.route === route && views < impact);

const byPosition = (position: 'order' | 'order_in_tabs') => (menu: MenuItem[]) =>
  [...menu].sort((a, b) => (a[position] ?? 0) - (b[position] ?? 0));

export const inMenuOrder = byPosition('order');
export const inTabOrder = byPosition('order_in_tabs');

/** The menu layout that the screens follow, as text. */
export const menuLayout = ({ school }: { school: Pick<SchoolSettings, 'menu_app'> }) =>
  String(school.menu_app || SchoolBuildConfig.school.typeOfMenu || '');
