import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import { type Params, wayBackIn } from '@/core/navigation';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMounted } from '@/ui/hooks/useMounted';

/**
 * Goes on to a page of the same stack from one that is done with: nobody returns to this one. What
 * lies between the two closes too, but no form over which this one was opened. Where the user has gone
 * on already, he stays, and only this page closes; at another record in the same page nothing does.
 */
export function useOnward() {
  const navigation = useNavigation();
  const wayBack = wayBackIn(useRoute().params);
  const close = useBackToBoard(1);
  const mounted = useMounted();
  return (route: string, params?: Params) => {
    if (!mounted.current) return;
    if (!navigation.isFocused()) return close();
    const { routes = [] } = navigation.getState() ?? {};
    const overOther = routes.findLastIndex(({ params: opened }) => wayBackIn(opened).overForm);
    const isBelowOther = routes.findLastIndex(({ name }) => name === route) < overOther;
    const given = { ...wayBack, ...params };
    navigation.dispatch(
      isBelowOther
        ? StackActions.replace(route, given)
        : StackActions.popTo(route, given, { merge: true }),
    );
  };
}
