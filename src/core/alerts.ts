import { Platform } from 'react-native';

import { dialog } from '@/platform/dialog';
import { openOutside } from '@/platform/links';

import { emit } from './announcements';
import { staysFor } from './navigation/staysFor';
import { ServiceSettings } from './server/config';
import type { FailureEnvelope, Outcome, SuccessEnvelope } from './server/request';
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

const SIGN_IN = { text: GLOBAL_STRS.SIGN_IN, onPress: () => emit('signInWanted') };

/** Says that something did not work, or what is known of it. */
export function tellFailure(
  { cause }: FailureEnvelope,
  title: string,
  message?: string,
  onClose?: () => void,
) {
  if (cause === 'expired')
    dialog('', `${GLOBAL_STRS.EXPIRED} ${GLOBAL_STRS.UNSENT}`, [
      { text: GLOBAL_STRS.CLOSE, onPress: onClose },
      SIGN_IN,
    ]);
  else showAlert(title, cause === 'unsure' ? GLOBAL_STRS.UNSURE : message, onClose);
}

/** Waits for the user to choose one of several ways, each a button's text and what it means. */
export const choose = <Meaning>(
  title: string,
  message: string,
  ...ways: [text: string, meaning: Meaning][]
) =>
  new Promise<Meaning>((resolve) =>
    dialog(
      title,
      message,
      ways.map(([text, meaning]) => ({ text, onPress: () => resolve(meaning) })),
    ),
  );

/** Asks whether to try again what failed of something that is saved already; `goOn` leaves it out. */
export const asksAgain = (title: string, message: string, goOn: string) =>
  choose(title, message, ['Reintentar', true], [goOn, false]);

/** Asks whether the user is sure of what a button does. */
export const askFirst = (title: string, question: string, onConfirm: () => void) =>
  dialog(title, question, [{ text: 'Cancel' }, { text: 'OK', onPress: onConfirm }]);

/** The same for a step that waits for the answer. */
export const agrees = (title: string, question: string) =>
  choose(title, question, ['Cancel', false], ['OK', true]);

/** For something whose first answer never came, when the school has what looks like it. */
export const sendsAnyway = () => agrees('', GLOBAL_STRS.RESEMBLES);

/** In place of that question, where the school keeps a single one and there can be no second. */
export const tellAlreadyHas = (title: string, what: string, onClose?: () => void) =>
  showAlert(
    title,
    `El colegio ya tiene ${what}. Solo cuenta lo primero que recibió, no lo que hayas cambiado después.`,
    onClose,
  );

/**
 * For something whose first answer never came, and which could not be looked for either: whether to
 * send it all the same. A server that lists nothing must not keep anybody from sending.
 */
export async function sendsUnchecked(search: FailureEnvelope) {
  if (search.cause !== 'expired') return agrees('', GLOBAL_STRS.UNCHECKED);
  tellFailure(search, '');
  return false;
}

/** Whether files whose answers never came are to be sent again, as the school can have them already. */
export const asksToRepeat = (title: string) =>
  choose(title, GLOBAL_STRS.UNSURE_FILES, ['No enviar', false], ['Enviar otra vez', true]);

// Lets the menu close in which the user chose it.
const PAUSE = 500;

let isAsking = false;

/** Asks the same about what a menu offered; a second tap on it asks nothing more. */
export async function confirm(title: string, question: string, onConfirm: () => void) {
  if (isAsking) return;
  isAsking = true;
  const stays = await staysFor(PAUSE);
  isAsking = false;
  if (stays) askFirst(title, question, onConfirm);
}

/** Tells the user that something did not work; true when it did. */
export function succeeded<Data>(
  answer: Outcome<Data>,
  title: string,
  message?: string,
): answer is SuccessEnvelope<Data> {
  if (answer.status === 'fail') tellFailure(answer, title, message);
  return answer.status === 'success';
}

export async function openLink(address: string) {
  if (!(await openOutside(address))) showAlert('Alerta', 'No es posible acceder a la aplicación.');
}

/** Shows a place, by its decimal degrees, on the device's own map where it has one. */
export function openMap(latitude: number, longitude: number) {
  const place = `${latitude},${longitude}`;
  const map = Platform.select({
    ios: `https://maps.apple.com/?ll=${place}&q=`,
    android: `geo:${place}?q=`,
    default: ServiceSettings.mapPage,
  });
  return openLink(map + place);
}

/** Asks the phone to dial a number; iOS asks the user first and comes back to the app afterwards. */
export async function call(number: string) {
  const scheme = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';
  if (!(await openOutside(scheme + number))) showAlert('', 'Phone number is not available');
}

/** A school may have written some characters in their encoded form already. */
const encoded = (text: string) =>
  text
    .split(/(%[\da-f]{2})/i)
    .map((part, index) => (index % 2 ? part : encodeURIComponent(part)))
    .join('');

/** Opens a chat of the outside messenger with a number, and with a text to begin with. */
export const openWhatsapp = (number: string | number, text?: string) =>
  openLink(
    ServiceSettings.whatsappChat +
      String(number).replace(/\D/g, '') +
      (text === undefined ? '' : `/?text=${encoded(text)}`),
  );
