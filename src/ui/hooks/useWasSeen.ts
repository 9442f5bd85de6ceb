import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Whether the user has come to the screen. A module's list also lies under what other features open
 * in the module: then it has nothing to load yet.
 */
export function useWasSeen() {
  const isFocused = useIsFocused();
  const [wasSeen, setSeen] = useState(isFocused);
  if (isFocused && !wasSeen) setSeen(true);
  return wasSeen;
}
