import { isToCome } from '@/core/dates';

import type { Poll } from './requests';

/** Whether a poll still takes answers. */
export const takesAnswers = ({ reception_date }: Pick<Poll, 'reception_date'>) =>
  !reception_date || isToCome(reception_date);

/** Whether the user can answer a poll now. */
export const isDue = (poll: Poll) =>
  Boolean(poll.need_to_answer) && !poll.user_answered && takesAnswers(poll);

/** What the list says of a poll; "Realizar" is a button. */
export function standingOf(poll: Poll) {
  const { need_to_answer, user_answered, is_owner, reception_date } = poll;
  if (!need_to_answer) return is_owner ? 'Dueño' : undefined;
  if (isDue(poll) || !reception_date) return 'Realizar';
  return user_answered ? 'Completada' : 'Terminada';
}
