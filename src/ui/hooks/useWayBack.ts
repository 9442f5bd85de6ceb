import { useNavigation } from '@react-navigation/native';

import { navigateToBack } from '@/core/navigation';
import { useActions } from '@/core/store/actions';

/** The way back of a screen that can close by itself: where the user has gone on already, he stays. */
export function useWayBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigateToBack();
  };
}

/** The same for a screen on which something can have changed that the home shows. */
export function useWayBackWithRecents() {
  const { getHomeRecent } = useActions();
  const leave = useWayBack();
  return () => {
    void getHomeRecent();
    leave();
  };
}
