/*
 * Lets the user pick one file and gives it an address that carries its name, or undefined without
 * a choice.
 */
import { blobAddress } from './blobAddress';
import { chooseFiles } from './fileInput';
import type { LocalFile } from './upload';

export async function pickDocument(kind: 'pdf' | 'any'): Promise<LocalFile | undefined> {
  const [file] = await chooseFiles({ accept: kind === 'pdf' ? 'application/pdf' : '' });
  return (
    file && { uri: blobAddress(file, file.name), type: file.type || undefined, name: file.name }
  );
}
