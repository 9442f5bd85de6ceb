import { useNavigation } from '@react-navigation/native';

import { navigateToBack, useParams } from '@/core/navigation';

/**
 * Leaves a detail for the screen below it, or for the one that its opener wants to see next. Where
 * the user has gone on already, he stays.
 */
export function useWayBack() {
  const { functionToBack, toBack } = useParams<{ functionToBack: boolean; toBack: () => void }>();
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return;
    navigateToBack();
    if (functionToBack) toBack?.();
  };
}
