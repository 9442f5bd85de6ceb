import { useNavigation } from '@react-navigation/native';

import { navigateToBack } from '@/core/navigation';

/** The way back of a screen that can close by itself: where the user has gone on already, he stays. */
export function useWayBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigateToBack();
  };
}
