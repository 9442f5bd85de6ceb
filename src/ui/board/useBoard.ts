import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import { storedInstance } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import type { CoreState } from '@/core/store';

import { useHardwareBack } from '../useHardwareBack';

/** The tab of a board: the home's own when the school has made this board its home. */
export function useBoardTab(route: string): { route: string; instance?: ModuleInstance } {
  const instance = useSelector(({ user }: CoreState) => storedInstance(user, route));
  const home = useSelector(({ school }: CoreState) => school.home_menu?.[0]?.menu);
  const isHome = home?.route === route && String(home.instance ?? null) === String(instance);
  return isHome ? { route: RouteNames.HOME } : { route, instance };
}

/** From a board the hardware back button leads home. */
export const useBackToHome = () => useHardwareBack(() => navigateTo(RouteNames.HOME));
