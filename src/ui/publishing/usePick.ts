import { useContext } from 'react';

import { useBusy } from '../hooks/useBusy';

import { FormPicking } from './FormPicking';

/**
 * Opens a picker; what was chosen before stays when it is closed or fails. The page of a form does not
 * go on without the file, nor does its `SendButton`; whatever else must wait is told by `onPicking`.
 */
export function usePick<File>(
  ask: () => Promise<File | undefined>,
  onPick: (file: File) => void,
  onPicking?: (isPicking: boolean) => void,
) {
  const { tell: tellForm } = useContext(FormPicking);
  const tell = (isPicking: boolean) => {
    tellForm(isPicking);
    onPicking?.(isPicking);
  };
  const [, pick] = useBusy(async () => {
    tell(true);
    try {
      const file = await ask();
      if (file) onPick(file);
    } catch (reason) {
      console.warn(`A file could not be picked: ${reason}`);
    } finally {
      tell(false);
    }
  });
  return pick;
}
