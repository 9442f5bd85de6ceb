import { useRef } from 'react';

import { sendsAnyway, sendsUnchecked } from '@/core/alerts';
import { canBeSaved } from '@/core/server/outcomes';
import type { Outcome } from '@/core/server/request';

interface Search<Known, Found> {
  /** Asks for a list or a record in which it would show. */
  ask: () => Promise<Outcome<Known>>;
  /** What resembles it there. That can always be something else: a try has no key to be known by. */
  find: (known: Known) => Found | false | undefined;
  /** Takes the place of the usual question; only `true` has it sent. */
  ifFound?: (found: Found) => void | Promise<boolean>;
}

/** Whether to send what the school can have already. Unless it surely has not, the user decides. */
export async function sendsAgain<Known, Found>({
  ask,
  find,
  ifFound = sendsAnyway,
}: Search<Known, Found>) {
  const known = await ask();
  if (known.status === 'late') return false;
  if (known.status === 'fail') return sendsUnchecked(known);
  const found = find(known.data);
  return !found || (await ifFound(found)) === true;
}

/**
 * Sends what must not stand twice: `const sendOnce = useSendOnce()`. After a try whose answer never
 * came the school can have it all the same, so the next one looks for it first. Only the answer to
 * `send` is a success; what is not sent ends as "late".
 */
export function useSendOnce() {
  const isLost = useRef(false);

  return async <Data, Known, Found>({
    send,
    ...search
  }: Search<Known, Found> & { send: () => Promise<Outcome<Data>> }): Promise<Outcome<Data>> => {
    if (isLost.current && !(await sendsAgain(search))) return { status: 'late' };
    const answer = await send();
    // A refusal tells nothing of a try before it.
    if (answer.status === 'success') isLost.current = false;
    else if (canBeSaved(answer)) isLost.current = true;
    return answer;
  };
}
