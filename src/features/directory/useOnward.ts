import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { Params, WayBack } from '@/core/navigation';
import { useBackToBoard } from '@/ui/publishing/useBackToBoard';

/**
 * Goes on to a page of the same stack from one that is done with: nobody returns to this one. What
 * lies between the two closes too. Where the user has gone on already, he stays, and only this page
 * closes.
 */
export function useOnward() {
  const navigation = useNavigation();
  const { toBack } = (useRoute().params ?? {}) as WayBack;
  const close = useBackToBoard(1);
  return (route: string, params?: Params) => {
    if (!navigation.isFocused()) return close();
    navigation.dispatch(
      StackActions.popTo(route, { ...(toBack && { toBack }), ...params }, { merge: true }),
    );
  };
}
