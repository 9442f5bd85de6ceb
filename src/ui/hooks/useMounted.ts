import { useEffect, useRef } from 'react';

/** Tells, after a wait, whether the component is still there. */
export function useMounted() {
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return mounted;
}
