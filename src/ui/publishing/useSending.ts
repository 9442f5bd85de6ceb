import { useRef, useState } from 'react';

import { useBusy } from '../hooks/useBusy';
import { useStable } from '../hooks/useStable';

/** How long an author has to wait for an answer before the way back is free, in milliseconds. */
const PATIENCE = 30_000;

/**
 * The sendings, by their signals, that their authors have confirmed at a question. Such a work is done
 * once more, with what stands in the form by then: it can have been corrected since the press.
 */
export const confirmed = new WeakSet<AbortSignal>();

/**
 * Sends a form: `const sending = useSending((signal) => postNewsCreate(record, signal))`. Every
 * request of the work takes the signal, so that the author can break it off when it hangs.
 */
export function useSending<Args extends unknown[]>(
  work: (signal: AbortSignal, ...args: Args) => unknown,
) {
  const request = useRef<AbortController>(undefined);
  const ending = useRef<Promise<unknown>>(undefined);
  const [hangs, setHangs] = useState(false);
  const newest = useStable(work);

  const send = async (signal: AbortSignal, args: Args) => {
    await work(signal, ...args);
    if (confirmed.has(signal)) await newest(signal, ...args);
  };
  const [busy, start] = useBusy(async (...args: Args) => {
    const breaker = new AbortController();
    request.current = breaker;
    const timer = setTimeout(() => setHangs(true), PATIENCE);
    try {
      ending.current = send(breaker.signal, args);
      await ending.current;
    } finally {
      clearTimeout(timer);
      setHangs(false);
    }
  });
  const breakOff = async () => {
    request.current?.abort();
    await ending.current;
  };
  return { busy, hangs, start, breakOff };
}

export type Sending = ReturnType<typeof useSending<[]>>;
