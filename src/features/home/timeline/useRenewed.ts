import { RouteNames } from '@/core/navigation/routeNames';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { useNewDay } from '@/ui/hooks/useNewDay';

/**
 * Runs when the user comes back to the home by its menu item, and on a new day: the home stays as
 * long as the app, while the boards and the celebrations change.
 */
export function useRenewed(renew: () => void) {
  useNewDay(renew);
  useModuleOpened(RouteNames.HOME, renew);
}
