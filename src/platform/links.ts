import { Linking } from 'react-native';

/**
 * Opens an address outside the app; false when nothing on the device can open it. That shows only when
 * it is tried: phones do not tell beforehand about every app that they have.
 */
export const openOutside = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
