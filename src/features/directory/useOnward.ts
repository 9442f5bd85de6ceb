import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { Params, WayBack } from '@/core/navigation';

/**
 * Goes on to a page of the same stack from one that is done with: nobody returns to this one. What
 * lies between the two closes too.
 */
export function useOnward() {
  const navigation = useNavigation();
  const { toBack } = (useRoute().params ?? {}) as WayBack;
  return (route: string, params?: Params) =>
    navigation.dispatch(
      StackActions.popTo(route, { ...(toBack && { toBack }), ...params }, { merge: true }),
    );
}
