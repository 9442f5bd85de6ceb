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

/** In bytes. A longer video would take more memory than a tab has. */
const LARGEST = 100_000_000;

/** What a browser holds for a page goes with the page. */
export const keptFiles = {
  async keep(name: string, address: string) {
    const content = await contentAt(address);
    if (content.size > LARGEST) throw new Error('it is too large');
    await protectedRecords.write(recordOf(name), await textOf(content));
  },

  async find(name: string, address: string) {
    const isThere = await contentAt(address).then(
      () => true,
      () => false,
    );
    const text = isThere ? null : await protectedRecords.read(recordOf(name));
    return text ? blobAddress(await contentAt(text), blobName(address)) : address;
  },

  drop: (name: string) => protectedRecords.remove(recordOf(name)),
  /** They lie among the protected records, and go with those. */
  clear: async () => {},
};
