import { Linking, Platform } from 'react-native';

/** Opens an address outside the app; false when nothing on the device can open it. */
export async function openOutside(address: string): Promise<boolean> {
  // Android tells about other apps only when it is asked to open one.
  if (Platform.OS === 'android')
    return Linking.openURL(address).then(
      () => true,
      () => false,
    );
  if (!(await Linking.canOpenURL(address))) return false;
  await Linking.openURL(address);
  return true;
}
