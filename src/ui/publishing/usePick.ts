import { useBusy } from '../hooks/useBusy';

/** Opens a picker; what was chosen before stays when it is closed or fails. */
export function usePick<File>(ask: () => Promise<File | undefined>, onPick: (file: File) => void) {
  const [, pick] = useBusy(async () => {
    try {
      const file = await ask();
      if (file) onPick(file);
    } catch (reason) {
      console.warn(`A file could not be picked: ${reason}`);
    }
  });
  return pick;
}
