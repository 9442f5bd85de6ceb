import { blobAddress } from './blobAddress';
import type { Choice, PickedFile } from './mediaPicker';

export const fileSize = async (address: string) => (await (await fetch(address)).blob()).size;

export function chooseMedia({ onlyPictures, most }: Choice): Promise<PickedFile[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = onlyPictures ? 'image/*' : 'image/*,video/*';
  input.multiple = most > 1;
  input.hidden = true;
  document.body.append(input);
  return new Promise<PickedFile[]>((resolve) => {
    input.oncancel = () => resolve([]);
    input.onchange = () =>
      resolve(
        Array.from(input.files ?? [])
          .slice(0, most)
          .map((file) => ({
            uri: blobAddress(file, file.name),
            mime: file.type,
            filename: file.name,
          })),
      );
    input.click();
  }).finally(() => input.remove());
}
