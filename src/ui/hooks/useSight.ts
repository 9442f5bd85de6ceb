import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onAppState } from '@/platform/appState';

import { useStable } from './useStable';

/** Runs when the user comes to the screen, and when the app comes or goes while it is shown. */
export function useSight(look: () => void) {
  const run = useStable(look);
  useFocusEffect(
    useCallback(() => {
      run();
      return onAppState(run);
    }, [run]),
  );
}
