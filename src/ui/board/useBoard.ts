import { useSelector } from 'react-redux';

import { goHome } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { menuLayout } from '@/core/school/menu';
import { currentInstance, storedInstance } from '@/core/session/instances';
import { isMember } from '@/core/session/permissions';
import type { ModuleInstance } from '@/core/session/types';
import type { CoreState } from '@/core/store/store';

import { useBoardChanged } from '../hooks/useBoardChanged';
import { useHardwareBack } from '../hooks/useHardwareBack';
import { useMenuViewed } from '../hooks/useMenuViewed';
import { useModuleOpened } from '../hooks/useModuleOpened';
import { useNewDay } from '../hooks/useNewDay';
import { useOpenedAgain } from '../hooks/useOpenedAgain';
import type { Pages } from '../hooks/usePages';
import { useSchoolPopup } from '../hooks/useSchoolPopup';

interface Board {
  route: string;
  /** What the server calls the board's items, and the board's badge counter. */
  receiver: string;
  counter: string;
}

/** What the main screen of every board needs; the hardware back button leads members home from it. */
export function useBoard({ route, receiver, counter }: Board) {
  const stored = useSelector(({ user }: CoreState) => storedInstance(user, route));
  useHardwareBack(useSelector(isMember) ? goHome : undefined);
  return {
    /** The board's own instance; null for the school's default one. */
    instance: useSelector(({ user }: CoreState) => currentInstance(user, route) ?? null),
    layout: useSelector(menuLayout),
    /** Tells the server that the user has seen the board. */
    viewMenu: useMenuViewed({ route, instance: stored, receiver, counter }),
    /** The school's pop-up, to be drawn. */
    popup: useSchoolPopup(route),
  };
}

/** Tells one opening of a board from another: a school can have several, and each opens afresh. */
export const useBoardKey = (route: string) =>
  useSelector(({ user }: CoreState) => String(storedInstance(user, route)));

/** The tab of a board: the home's own when the school has made this board its home. */
export function useBoardTab(route: string): { route: string; instance?: ModuleInstance } {
  const instance = useSelector(({ user }: CoreState) => storedInstance(user, route));
  const home = useSelector(({ school }: CoreState) => school.home_menu?.[0]?.menu);
  const isHome = home?.route === route && String(home.instance ?? null) === String(instance);
  return isHome ? { route: RouteNames.HOME } : { route, instance };
}

/**
 * Keeps a board up to date: it loads again when something on it was published, changed or deleted
 * elsewhere, and quietly when a menu or a notification opens it again or the user sees it on another
 * day.
 */
export function useFreshBoard(route: string, pages: Pages) {
  useBoardChanged(route, pages.loadFirst);
  useModuleOpened(route, pages.refresh);
  useOpenedAgain(() => pages.refresh());
  useNewDay(() => pages.refresh());
}
