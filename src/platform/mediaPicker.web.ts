/*
 * Picks files with the browser's own file input and gives each a blob address, which `fileSize`
 * fetches to count the bytes.
 */
import { blobAddress } from './blobAddress';
import { chooseFiles } from './fileInput';
import type { Choice, PickedFile } from './mediaPicker';

export const fileSize = async (address: string) => (await (await fetch(address)).blob()).size;

export async function chooseMedia({ onlyPictures, most }: Choice): Promise<PickedFile[]> {
  const files = await chooseFiles({
    accept: onlyPictures ? 'image/*' : 'image/*,video/*',
    multiple: most > 1,
  });
  // `multiple` sets no limit: with `most` at 3, five chosen files are cut to the first three.
  return files.slice(0, most).map((file) => ({
    uri: blobAddress(file, file.name),
    mime: file.type,
    filename: file.name,
  }));
}
