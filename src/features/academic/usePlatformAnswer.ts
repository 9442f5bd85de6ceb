/*
 * Turns a request's outcome into the isError form that useAnswer is given; callers should keep ask
 * stable, since each new ask makes a new load.
 */
import { useCallback } from 'react';

import type { Outcome } from '@/core/server/request';
import { useAnswer } from '@/ui/hooks/useLoad';

/** `useAnswer` for what the platform is asked. */
export function usePlatformAnswer<Data>(ask: () => Promise<Outcome<Data>>) {
  const load = useCallback(async () => {
    const answer = await ask();
    return answer.status === 'success'
      ? { isError: false as const, data: answer.data }
      : { isError: true as const };
  }, [ask]);
  return useAnswer(load);
}
