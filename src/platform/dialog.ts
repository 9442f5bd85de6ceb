import { Alert, AppState } from 'react-native';

import { onAppState } from './appState';
import { takeTurn } from './windowQueue';

export interface DialogButton {
  text: string;
  onPress?: () => void;
}

/** Android drops an alert that comes while the app has no window; it would never be answered. */
function whenInFront(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const end = onAppState(() => {
    end();
    show();
  });
}

/** A question over the whole app, one at a time: only its buttons, shown in their order, close it. */
export function dialog(title: string, message: string, buttons: DialogButton[]) {
  const answers = buttons.map(({ text, onPress }) => ({
    text,
    onPress: () => {
      leave();
      onPress?.();
    },
  }));
  const open = () =>
    whenInFront(() =>
      Alert.alert(title, message, answers, { cancelable: false, onDismiss: () => leave() }),
    );
  const leave = takeTurn({ isAlert: true, open });
}
