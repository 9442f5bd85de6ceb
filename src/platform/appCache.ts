import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Removes fetched pictures and temporary files of the session that ends. */
export async function clearAppCache() {
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  for (const entry of new Directory(Paths.cache).list()) {
    try {
      entry.delete();
    } catch {
      // The system still uses it; the others must go all the same.
    }
  }
}
