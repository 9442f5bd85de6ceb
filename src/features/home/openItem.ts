import { navigateTo, navigateToBackInit, navigateToFirst } from '@/core/navigation';
import { openMenuLink, selectInstance } from '@/core/navigation/openings';
import { RouteNames } from '@/core/navigation/routeNames';
import type { MenuItem } from '@/core/school/types';
import type { Step } from '@/core/store/store';

const HOP = 100;

/** Opens what a tile of the home stands for. */
export const openItem =
  (item: MenuItem): Step<void> =>
  (dispatch) => {
    const { route, instance, sub_menus, title } = item;
    if (sub_menus?.length) {
      navigateTo(RouteNames.SUB_MENU, { submenu: sub_menus, name: route, instance, title });
    } else if (route === RouteNames.EXTERNAL_LINK) {
      dispatch(openMenuLink(item));
    } else if (dispatch(selectInstance(route, instance))) {
      setTimeout(() => {
        navigateToBackInit();
        navigateToFirst(route);
      }, HOP);
    } else {
      navigateTo(route);
    }
  };
