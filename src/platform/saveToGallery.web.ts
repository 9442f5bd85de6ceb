import { blobName } from './blobAddress';
import { saveFile } from './download';

/** The pictures that a browser offers later are the files that it has saved. */
export async function saveToGallery(address: string) {
  await saveFile(address, blobName(address), () => {});
}
