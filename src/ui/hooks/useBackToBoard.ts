import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { WayBack } from '@/core/navigation';

/**
 * Closes the form's screens down to the first one of their stack, or only so many of them, but no other
 * form over which they were opened. Whatever the user has opened since then stays where it is, in this
 * module or in another one.
 */
export function useBackToBoard(screens = Infinity) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const { key: target, routes = [] } = navigation.getState() ?? {};
    const own = routes.slice(0, routes.findIndex((route) => route.key === key) + 1);
    const first = own.findLastIndex(({ params }) => (params as WayBack | undefined)?.overForm);
    const most = own.length - Math.max(first, 1);
    if (most > 0) navigation.dispatch({ ...StackActions.pop(Math.min(screens, most)), target });
  };
}
