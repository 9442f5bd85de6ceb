import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the form's screens down to the first one of their stack, or only so many of them. Whatever
 * the user has opened since then stays where it is, in this module or in another one.
 */
export function useBackToBoard(screens = Infinity) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    const place = stack?.routes.findIndex((route) => route.key === key) ?? -1;
    if (place > 0) navigation.dispatch({ ...StackActions.pop(screens), target: stack!.key });
  };
}
