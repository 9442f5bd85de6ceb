import { requireOptionalNativeModule } from 'expo';
import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Cookies and storage of the web pages within the app. Only Android has it: see `WebPage`. */
const webData = requireOptionalNativeModule<{ clear: () => Promise<void> }>('WebData');

/** Removes what the session that ends has fetched: pictures, temporary files and web pages' data. */
export async function clearAppCache() {
  await Promise.allSettled([webData?.clear(), Image.clearMemoryCache(), Image.clearDiskCache()]);
  for (const entry of new Directory(Paths.cache).list()) {
    try {
      entry.delete();
    } catch {
      // The system still uses it; the others must go all the same.
    }
  }
}
