import { Platform, Share } from 'react-native';

/** Offers an address to the device's other apps; settles when the user has shared it or not. */
export async function shareAddress(address: string, title: string) {
  try {
    // Only iOS has a place for the address itself.
    await Share.share(Platform.OS === 'ios' ? { url: address } : { message: address, title });
  } catch (reason) {
    console.warn(`The address could not be shared: ${reason}`);
  }
}
