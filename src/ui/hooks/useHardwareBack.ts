import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

import { useStable } from './useStable';

/**
 * Answers the hardware back button, as long as the screen is the one that the user sees. Without a
 * way back of its own the screen leaves the button to the app.
 */
export function useHardwareBack(goBack?: () => void) {
  const answer = useStable(() => {
    goBack?.();
    return Boolean(goBack);
  });
  useFocusEffect(useCallback(() => onHardwareBack(answer), [answer]));
}
