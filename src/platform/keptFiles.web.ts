import { blobAddress, blobName } from './blobAddress';
import { protectedRecords } from './protectedRecords';

const recordOf = (name: string) => `file ${name}`;

const contentAt = async (address: string) => (await fetch(address)).blob();

const textOf = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** What a browser holds for a page goes with the page. */
export const keptFiles = {
  keep: async (name: string, address: string) =>
    protectedRecords.write(recordOf(name), await textOf(await contentAt(address))),

  async find(name: string, address: string) {
    const isThere = await contentAt(address).then(
      () => true,
      () => false,
    );
    const text = isThere ? null : await protectedRecords.read(recordOf(name));
    return text ? blobAddress(await contentAt(text), blobName(address)) : address;
  },

  drop: (name: string) => protectedRecords.write(recordOf(name), ''),
};
