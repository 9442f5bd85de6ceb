import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { today } from '@/core/dates';
import { onAppState } from '@/platform/appState';

import { useStable } from './useStable';

/** Runs when the user sees the screen on another day than before; a phone can keep it for days. */
export function useNewDay(begin: () => unknown) {
  const run = useStable(begin);
  const seen = useRef(today());
  useFocusEffect(
    useCallback(() => {
      const look = () => {
        if (seen.current === today()) return;
        seen.current = today();
        run();
      };
      look();
      return onAppState(look);
    }, [run]),
  );
}

/** The day for which a screen stands: on another one it begins anew. */
export function useDay() {
  const [day, setDay] = useState(today);
  useNewDay(() => setDay(today()));
  return day;
}
