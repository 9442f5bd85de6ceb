import { useEffect } from 'react';

import { navigateToBack } from '@/core/navigation';

/** Whether a screen knows the item that it is for; one that was opened without it closes. */
export function useIsGiven(id: unknown) {
  const isGiven = id !== undefined;
  useEffect(() => {
    if (!isGiven) navigateToBack();
  }, [isGiven]);
  return isGiven;
}
