import { useNavigation, useRoute } from '@react-navigation/native';

import { RouteNames } from '@/core/navigation/routeNames';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { useNewDay } from '@/ui/hooks/useNewDay';

/**
 * Runs when a menu opens the module at this screen again, or the user sees it on another day. Those
 * below it wait: what they load would take away the older months that are read here.
 */
export function useReopened(reload: () => unknown) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useModuleOpened(RouteNames.DAILY_REPORTS, () => {
    if (navigation.getState()?.routes.at(-1)?.key === key) reload();
  });
  useNewDay(reload);
}
