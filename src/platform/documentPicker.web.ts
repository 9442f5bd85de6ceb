import { blobAddress } from './blobAddress';
import type { LocalFile } from './upload';

export function pickDocument(kind: 'pdf' | 'any'): Promise<LocalFile | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = kind === 'pdf' ? 'application/pdf' : '';
  input.hidden = true;
  document.body.append(input);
  return new Promise<LocalFile | undefined>((resolve) => {
    input.oncancel = () => resolve(undefined);
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(
        file && {
          uri: blobAddress(file, file.name),
          type: file.type || undefined,
          name: file.name,
        },
      );
    };
    input.click();
  }).finally(() => input.remove());
}
