import { useEffect, useRef } from 'react';

import { useStable } from './useStable';

/** Loads again whenever what narrows a list, or has opened the page, has changed. */
export function useAskAnew(filters: unknown, load: () => unknown) {
  const askAnew = useStable(load);
  const asked = useRef(filters);
  useEffect(() => {
    if (asked.current === filters) return;
    asked.current = filters;
    askAnew();
  }, [askAnew, filters]);
}
