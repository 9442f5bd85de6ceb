import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

/** Answers the hardware back button, as long as the screen is the one that the user sees. */
export function useHardwareBack(goBack: () => void) {
  // An effect event cannot be called from what useFocusEffect runs.
  const newest = useRef(goBack);
  useEffect(() => {
    newest.current = goBack;
  });
  const listen = useCallback(
    () =>
      onHardwareBack(() => {
        newest.current();
        return true;
      }),
    [],
  );
  useFocusEffect(listen);
}
