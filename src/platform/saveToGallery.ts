import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Adds a picture or video of the app to the user's own, if the user allows it. */
export async function saveToGallery(address: string) {
  if ((await requestPermissionsAsync(true)).granted) await Asset.create(address);
}
