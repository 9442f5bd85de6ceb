import { StackActions, useNavigation } from '@react-navigation/native';

import { emit } from '@/core/events';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * Closes a form that has added something to the module, also when the user has meanwhile gone
 * elsewhere: back to the folder that it belongs to, else to the list.
 */
export function useFormEnd(folder?: Id) {
  const navigation = useNavigation();
  return () => {
    emit('boardChanged', RouteNames.MAILSHOTS);
    navigation.dispatch(
      folder === undefined
        ? StackActions.popToTop()
        : StackActions.popTo(RouteNames.MAILSHOTS_FOLDER_DETAIL, { id: folder }, { merge: true }),
    );
  };
}
