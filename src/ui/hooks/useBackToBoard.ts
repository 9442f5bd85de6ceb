import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import { followBack, wayBackIn } from '@/core/navigation';

/**
 * Closes the form's screens down to the first one of their stack, or only so many of them, but no other
 * form over which they were opened. Who began in another module returns there. Whatever the user has
 * opened since then stays where it is, in this module or in another one.
 */
export function useBackToBoard(screens = Infinity) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const { key: target, routes = [] } = navigation.getState() ?? {};
    const own = routes.slice(0, routes.findIndex((route) => route.key === key) + 1);
    // What lies below the page by which the author came here is none of this.
    const first = own.findLastIndex(({ params }) => {
      const { toBack, overForm } = wayBackIn(params);
      return toBack || overForm;
    });
    const count = Math.min(screens, own.length - Math.max(first, 1));
    if (count <= 0) return;
    const isSeen = navigation.isFocused();
    navigation.dispatch({ ...StackActions.pop(count), target });
    if (isSeen) followBack(wayBackIn(own.at(-count)?.params).toBack);
  };
}
