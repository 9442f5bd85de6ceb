import { Linking } from 'react-native';

/**
 * Opens an address outside the app; false when nothing on the device can open it. That shows only when
 * it is tried: phones do not tell beforehand about every app that they have.
 */
export async function openOutside(address: string) {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
