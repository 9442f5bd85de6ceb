import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { onAppState } from '@/platform/appState';

/**
 * Tells whether the user has the screen before the eyes: it lies neither behind another one nor in
 * an app that is in the background. `onSight` runs each time that this begins.
 */
export function useInView(onSight: () => void) {
  const isInView = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const set = (now: boolean) => {
        const begins = now && !isInView.current;
        isInView.current = now;
        if (begins) onSight();
      };
      set(true);
      const stop = onAppState((state) => set(state === 'active'));
      return () => {
        stop();
        set(false);
      };
    }, [onSight]),
  );
  return useCallback(() => isInView.current, []);
}
