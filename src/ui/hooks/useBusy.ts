import { useRef, useState } from 'react';

/**
 * For work that the user starts and waits for: `const [busy, save] = useBusy(async () => ...)`. A
 * second call does nothing while the first is under way.
 */
export function useBusy<Args extends unknown[]>(work: (...args: Args) => unknown) {
  const [busy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await work(...args);
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return [busy, run] as const;
}
