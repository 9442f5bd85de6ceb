import { useEffect, useRef } from 'react';

import { useStable } from './useStable';

/** Loads a list again whenever what narrows it has changed. */
export function useAskAnew(filters: string, load: () => unknown) {
  const askAnew = useStable(load);
  const asked = useRef(filters);
  useEffect(() => {
    if (asked.current === filters) return;
    asked.current = filters;
    askAnew();
  }, [askAnew, filters]);
}
