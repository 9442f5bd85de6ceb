import { useNavigation, useRoute } from '@react-navigation/native';

import { navigateToBack, type WayBack } from '@/core/navigation';

/**
 * Leaves a detail for the screen below it, or for the one that its opener wants to see next. Where
 * the user has gone on already, he stays.
 */
export function useWayBack() {
  const { functionToBack, toBack } = (useRoute().params ?? {}) as WayBack;
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return;
    navigateToBack();
    if (functionToBack) toBack?.();
  };
}
