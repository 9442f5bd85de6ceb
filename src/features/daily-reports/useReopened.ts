import { useNavigation, useRoute } from '@react-navigation/native';

import { useAnnouncement } from '@/core/announcements';
import { RouteNames } from '@/core/navigation/routeNames';
import { useNewDay } from '@/ui/hooks/useNewDay';

/**
 * Runs when a menu opens the module at this screen again, or the user sees it on another day. Those
 * below it wait: what they load would take away the older months that are read here.
 */
export function useReopened(reload: () => unknown) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useAnnouncement('moduleOpened', (route) => {
    const top = navigation.getState()?.routes.at(-1);
    if (route === RouteNames.DAILY_REPORTS && top?.key === key) reload();
  });
  useNewDay(reload);
}
