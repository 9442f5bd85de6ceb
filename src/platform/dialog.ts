import { Alert } from 'react-native';

export interface DialogButton {
  text: string;
  onPress?: () => void;
}

/** A question over the whole app: only its buttons, shown in their order, close it. */
export function dialog(title: string, message: string, buttons: DialogButton[]) {
  Alert.alert(title, message, buttons, { cancelable: false });
}
