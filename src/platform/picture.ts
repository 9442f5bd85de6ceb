import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { fitInside, middleOf, type Size } from './pictureSize';

export interface Wanted {
  box: Size;
  /** From 0, the smallest file, to 1. */
  quality: number;
  /** The middle of the picture fills the box; otherwise the whole picture fits inside it. */
  fill?: boolean;
}

/** Writes a copy of the picture that has the wanted size, and gives its address. */
export async function resizedCopy(address: string, { box, quality, fill }: Wanted) {
  const whole = await ImageManipulator.manipulate(address).renderAsync();
  const picture = ImageManipulator.manipulate(whole);
  const resized = fill
    ? picture.crop(middleOf(whole, box)).resize(box)
    : picture.resize(fitInside(whole, box));
  const format = /\.png$/i.test(address) ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await (await resized.renderAsync()).saveAsync({ compress: quality, format });
  return uri;
}
