import { useNavigation } from '@react-navigation/native';

import { useMounted } from './useMounted';
import { useStable } from './useStable';

/**
 * Tells, after a wait, whether the user is still at what asked: neither on another screen nor at
 * another record in the same one.
 */
export function useStillHere() {
  const { isFocused } = useNavigation();
  const mounted = useMounted();
  return useStable(() => mounted.current && isFocused());
}
