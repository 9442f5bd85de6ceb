import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useBoardChanged } from './useBoardChanged';
import { useStable } from './useStable';

/**
 * For a page on which a record is answered or ticked: another one that was opened over it can have saved
 * the same record. Runs when the user comes back then; what he sends here, the page knows by its answer.
 */
export function useSavedElsewhere(board: string, renew: () => unknown) {
  const isFocused = useIsFocused();
  const isOld = useRef(false);
  useBoardChanged(board, () => {
    if (!isFocused) isOld.current = true;
  });
  const askAnew = useStable(renew);
  useEffect(() => {
    if (!isFocused || !isOld.current) return;
    isOld.current = false;
    askAnew();
  }, [askAnew, isFocused]);
}
