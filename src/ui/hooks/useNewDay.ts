import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { today } from '@/core/dates';
import { onAppState } from '@/platform/appState';

import { useStable } from './useStable';

/** Runs when the user sees the screen on another day than before; a phone can keep it for days. */
export function useNewDay(begin: () => void) {
  const seen = useRef(today());
  useFocusEffect(
    useCallback(() => {
      const look = () => {
        if (seen.current === today()) return;
        seen.current = today();
        begin();
      };
      look();
      return onAppState(look);
    }, [begin]),
  );
}

/** The day for which a screen stands: on another one it begins anew. */
export function useDay() {
  const [day, setDay] = useState(today);
  useNewDay(useStable(() => setDay(today())));
  return day;
}
