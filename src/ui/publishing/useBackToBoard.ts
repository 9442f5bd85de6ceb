import { StackActions, useNavigation } from '@react-navigation/native';

/** Closes the form's screens, also when the user has meanwhile gone to another module. */
export function useBackToBoard() {
  const navigation = useNavigation();
  return () => navigation.dispatch(StackActions.popToTop());
}
