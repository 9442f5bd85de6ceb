import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { hasCut } from '@/core/server/request';

import { useBusy } from '../hooks/useBusy';

/** How long an author has to wait for an answer before the way back is free, in milliseconds. */
const PATIENCE = 30_000;

/**
 * Sends a form: `const sending = useSending((signal) => postNewsCreate(record, signal))`. Every
 * request of the work takes the signal, so that the author can break it off when it hangs. Meanwhile
 * the form stands still (`Standstill`), and the keyboard goes.
 */
export function useSending<Args extends unknown[]>(
  work: (signal: AbortSignal, ...args: Args) => unknown,
) {
  const request = useRef<AbortController>(undefined);
  const ending = useRef<Promise<unknown>>(undefined);
  const [hangs, setHangs] = useState(false);

  const [busy, start] = useBusy(async (...args: Args) => {
    const breaker = new AbortController();
    request.current = breaker;
    Keyboard.dismiss();
    const timer = setTimeout(() => setHangs(true), PATIENCE);
    try {
      ending.current = Promise.resolve(work(breaker.signal, ...args));
      await ending.current;
    } finally {
      clearTimeout(timer);
      setHangs(false);
    }
  });
  /** Tells whether something can have been saved whose answer will not come. */
  const breakOff = async () => {
    const breaker = request.current;
    breaker?.abort();
    await ending.current;
    return Boolean(breaker && hasCut(breaker.signal));
  };
  return { busy, hangs, start, breakOff };
}

export type Sending = ReturnType<typeof useSending<[]>>;
