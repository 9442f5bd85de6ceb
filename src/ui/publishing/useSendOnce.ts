import { useRef } from 'react';

import { sendsUnchecked } from '@/core/alerts';
import { canBeSaved } from '@/core/server/outcomes';
import { type Outcome, success } from '@/core/server/request';

interface Options<Data, Known, Held> {
  send: () => Promise<Outcome<Data>>;
  /** Asks for a list or a record in which it would show. */
  ask: () => Promise<Outcome<Known>>;
  /** What the school has, if that is what was to be sent; where only the user can tell, it asks him. */
  find: (known: Known, before: Held) => Data | undefined | Promise<Data | undefined>;
  /** What `find` needs to know of the moment at which the former try was sent. */
  held?: Held;
  /** What `find` cannot compare: once the user has changed it, he sends something else. */
  content?: unknown;
}

/**
 * Sends what must not stand twice: `const sendOnce = useSendOnce()`. After a try whose answer never
 * came the school can have it all the same, so the next one looks for it first.
 */
export function useSendOnce() {
  const lost = useRef<{ held: unknown; content?: string }>(undefined);

  return async <Data, Known, Held>({
    send,
    ask,
    find,
    held,
    content,
  }: Options<Data, Known, Held>): Promise<Outcome<Data>> => {
    const written = JSON.stringify(content);
    if (lost.current && lost.current.content === written) {
      const known = await ask();
      if (known.status === 'late') return known;
      if (known.status === 'success') {
        const found = await find(known.data, lost.current.held as Held);
        if (found !== undefined) {
          // The next one is another one, even if it says the same.
          lost.current = undefined;
          return success(found);
        }
      } else if (!(await sendsUnchecked(known))) return { status: 'late' };
    }
    const answer = await send();
    // A refusal tells nothing of a try before it.
    if (answer.status === 'success') lost.current = undefined;
    else if (canBeSaved(answer)) lost.current = { held, content: written };
    return answer;
  };
}
