import { Platform } from 'react-native';

import { dialog } from '@/platform/dialog';
import { openOutside } from '@/platform/links';

import { GLOBAL_STRS, LoginStrings } from './strings';

/** A message with one button, which is the only way to close it. */
export function showAlert(
  title = '',
  message: string = LoginStrings.ERROR_MSG,
  onPress?: () => void,
  text: string = GLOBAL_STRS.CLOSE,
) {
  dialog(title, message, [{ text, onPress }]);
}

export async function openLink(address: string) {
  try {
    if (await openOutside(address)) return;
    showAlert('Alerta', 'No es posible acceder a la aplicación.');
  } catch (reason) {
    console.warn(`A link could not be opened: ${reason}`);
  }
}

/** Asks the phone to dial a number; iOS asks the user first and comes back to the app afterwards. */
export async function call(number: string) {
  const scheme = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';
  const dials = await openOutside(scheme + number).catch(() => false);
  if (!dials) showAlert('', 'Phone number is not available');
}
