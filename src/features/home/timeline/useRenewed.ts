import { useAppEvent } from '@/core/events';
import { RouteNames } from '@/core/navigation/routeNames';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';

/**
 * Runs when the user comes back to the home by its menu item, and on a new day: the home stays as
 * long as the app, while the boards and the celebrations change.
 */
export function useRenewed(renew: () => void) {
  const run = useStable(renew);
  useNewDay(run);
  useAppEvent('moduleOpened', (opened) => {
    if (opened === RouteNames.HOME) run();
  });
}
