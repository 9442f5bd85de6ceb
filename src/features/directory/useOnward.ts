import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { Params, WayBack } from '@/core/navigation';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMounted } from '@/ui/hooks/useMounted';

/**
 * Goes on to a page of the same stack from one that is done with: nobody returns to this one. What
 * lies between the two closes too. Where the user has gone on already, he stays, and only this page
 * closes; at another record in the same page nothing does.
 */
export function useOnward() {
  const navigation = useNavigation();
  const { toBack } = (useRoute().params ?? {}) as WayBack;
  const close = useBackToBoard(1);
  const mounted = useMounted();
  return (route: string, params?: Params) => {
    if (!mounted.current) return;
    if (!navigation.isFocused()) return close();
    navigation.dispatch(
      StackActions.popTo(route, { ...(toBack && { toBack }), ...params }, { merge: true }),
    );
  };
}
