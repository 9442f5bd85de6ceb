import { succeeded } from '@/core/alerts';
import type { Outcome, SuccessEnvelope } from '@/core/server/request';

import { useStillHere } from './useStillHere';

/**
 * As `succeeded`, for what a list loads. It also loads while a form lies over it, whose author must not
 * hear of a list that he does not see; when he comes back, the list offers to try again.
 */
export function useLoaded(isShown = true) {
  const isStillHere = useStillHere();
  return <Data>(
    answer: Outcome<Data>,
    title: string,
    message?: string,
  ): answer is SuccessEnvelope<Data> =>
    isShown && isStillHere() ? succeeded(answer, title, message) : answer.status === 'success';
}
