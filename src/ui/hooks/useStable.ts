import { useCallback, useEffect, useRef } from 'react';

/**
 * The same function for as long as the component lives; it does what the newest one does. For what
 * is handed to memoised rows, to other screens or to the device.
 */
export function useStable<Args extends unknown[], Result>(work: (...args: Args) => Result) {
  const newest = useRef(work);
  useEffect(() => {
    newest.current = work;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
