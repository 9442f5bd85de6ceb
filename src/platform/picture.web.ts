/*
 * Draws the picture, or its middle part, onto a canvas of the final size and encodes that as a new
 * blob.
 */
import { blobAddress, blobName } from './blobAddress';
import type { Wanted } from './picture';
import { fitInside, middleOf } from './pictureSize';

export async function resizedCopy(address: string, { box, quality, fill }: Wanted) {
  const picture = await createImageBitmap(await (await fetch(address)).blob());
  const { width, height } = fill ? box : fitInside(picture, box);
  // Without `fill` the canvas already has the picture's shape, so this part is the whole picture
  // but for rounding.
  const from = middleOf(picture, { width, height });
  const canvas = new OffscreenCanvas(width, height);
  canvas
    .getContext('2d')!
    .drawImage(picture, from.originX, from.originY, from.width, from.height, 0, 0, width, height);

  const name = blobName(address);
  const png = /\.png$/i.test(name);
  const copy = await canvas.convertToBlob({ type: png ? 'image/png' : 'image/jpeg', quality });
  // The ending follows the format: `a.webp` becomes `a.jpg`.
  return blobAddress(copy, png ? name : name.replace(/(\.\w+)?$/, '.jpg'));
}
