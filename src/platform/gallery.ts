import { type Choice, chooseMedia, fileSize, type PickedFile } from './mediaPicker';
import { resizedCopy, type Wanted } from './picture';

/** A picture or video of the device. */
export interface MediaFile {
  uri: string;
  /** In bytes. */
  size: number;
  mime?: string;
  /** The name in the gallery; what was taken with the camera has none. */
  filename?: string;
}

/** A smaller copy would no longer move, or is not drawn at all. */
const isDrawn = (mime: string) => mime.startsWith('image/') && !/gif|svg/.test(mime);

export async function resizedPicture(address: string, wanted: Wanted): Promise<MediaFile> {
  const uri = await resizedCopy(address, wanted);
  return { uri, mime: /\.png$/i.test(uri) ? 'image/png' : 'image/jpeg', size: await fileSize(uri) };
}

async function prepared(file: PickedFile, wanted: Wanted): Promise<MediaFile> {
  if (isDrawn(file.mime)) {
    try {
      return { ...(await resizedPicture(file.uri, wanted)), filename: file.filename };
    } catch (reason) {
      if (wanted.fill) throw reason;
      // Not every browser can draw every picture: the others must not be lost with it.
    }
  }
  return { ...file, size: await fileSize(file.uri) };
}

/** Pictures and videos in the order in which they were picked; empty when none was. */
export const pickMedia = async (choice: Choice, wanted: Wanted) =>
  Promise.all((await chooseMedia(choice)).map((file) => prepared(file, wanted)));

/** One picture that is cut to the size of the box. */
export async function pickPicture(box: Wanted['box']): Promise<MediaFile | undefined> {
  const choice = { onlyPictures: true, most: 1, shape: box };
  return (await pickMedia(choice, { box, quality: 1, fill: true }))[0];
}
