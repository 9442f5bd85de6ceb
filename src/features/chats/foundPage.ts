import { showAlert } from '@/core/alerts';
import type { PageEnvelope, TimedResult } from '@/core/server/http';

let isTold = false;

/** For lists that one text searches together: when they fail at once, one message says so. */
export async function foundPage<Found>(
  title: string,
  asked: Promise<TimedResult<PageEnvelope<Found>>>,
) {
  const answer = await asked;
  if (answer.isError && !answer.isCancel && !isTold) {
    isTold = true;
    showAlert(title, undefined, () => {
      isTold = false;
    });
  }
  return answer.data;
}
