import { useRef } from 'react';

import { sendsAnyway, sendsUnchecked } from '@/core/alerts';
import { canBeSaved } from '@/core/server/outcomes';
import { failure, type Outcome } from '@/core/server/request';

import { useStable } from '../hooks/useStable';

interface Search<Known, Found> {
  /** Asks for a list or a record in which it would show. */
  ask: () => Promise<Outcome<Known>>;
  /** What resembles it there. That can always be something else: a try has no key to be known by. */
  find: (known: Known) => Found | false | undefined;
  /** Takes the place of the usual question; only `true` has it sent. */
  ifFound?: (found: Found) => void | Promise<boolean>;
}

const isOvertaken = (outcome: Outcome) => outcome.status === 'late' && outcome.overtaken;

/** The list below a form can ask the same meanwhile, which must not swallow the press. */
async function lookFor<Known>(ask: () => Promise<Outcome<Known>>) {
  let known = await ask();
  if (isOvertaken(known)) known = await ask();
  return isOvertaken(known) ? failure('The search was overtaken') : known;
}

/** Whether to send what the school can have already. Unless it surely has not, the user decides. */
export async function sendsAgain<Known, Found>({
  ask,
  find,
  ifFound = sendsAnyway,
}: Search<Known, Found>) {
  const known = await lookFor(ask);
  if (known.status === 'late') return false;
  if (known.status === 'fail') return sendsUnchecked(known);
  const found = find(known.data);
  return !found || (await ifFound(found)) === true;
}

/**
 * Sends what must not stand twice: `const sendOnce = useSendOnce()`. After a try whose answer never
 * came the school can have it all the same, so the next one looks for it first. Only the answer to
 * `send` is a success; what is not sent ends as "late". A page that its author leaves to correct the
 * form gives a `memory` that outlives it.
 */
export function useSendOnce(memory?: { isLost: boolean }) {
  const own = useRef({ isLost: false });
  const known = useStable(() => memory ?? own.current);

  return async <Data, Known, Found>({
    send,
    ...search
  }: Search<Known, Found> & { send: () => Promise<Outcome<Data>> }): Promise<Outcome<Data>> => {
    const tries = known();
    if (tries.isLost && !(await sendsAgain(search))) return { status: 'late' };
    const answer = await send();
    // A refusal tells nothing of a try before it.
    if (answer.status === 'success') tries.isLost = false;
    else if (canBeSaved(answer)) tries.isLost = true;
    return answer;
  };
}
