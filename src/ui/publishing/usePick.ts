import { useBusy } from '../hooks/useBusy';

/**
 * Opens a picker; what was chosen before stays when it is closed or fails. A form that must not go on
 * without the file is told by `onPicking` while one is being chosen and made ready.
 */
export function usePick<File>(
  ask: () => Promise<File | undefined>,
  onPick: (file: File) => void,
  onPicking?: (isPicking: boolean) => void,
) {
  const [, pick] = useBusy(async () => {
    onPicking?.(true);
    try {
      const file = await ask();
      if (file) onPick(file);
    } catch (reason) {
      console.warn(`A file could not be picked: ${reason}`);
    } finally {
      onPicking?.(false);
    }
  });
  return pick;
}
