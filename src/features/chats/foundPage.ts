import { showAlert } from '@/core/alerts';
import type { PageEnvelope } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';

let isTold = false;

/** For lists that one text searches together: when they fail at once, one message says so. */
export async function foundPage<Found>(
  title: string,
  asked: Promise<Outcome<PageEnvelope<Found>>>,
) {
  const answer = await asked;
  if (answer.status === 'fail' && !isTold) {
    isTold = true;
    showAlert(title, undefined, () => {
      isTold = false;
    });
  }
  return answer.data;
}
