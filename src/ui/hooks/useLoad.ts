import { useCallback, useEffect, useRef, useState } from 'react';

import type { Outcome } from '@/core/server/request';

/**
 * Loads what a screen shows: when it opens, when `load` becomes another one, and on `reload`. Both
 * tell whether it succeeded; only the newest one counts. Keep it stable with `useCallback`.
 */
export function useLoad(load: () => Promise<boolean>) {
  const [ended, setEnded] = useState<{ load?: typeof load; failed: boolean }>({ failed: false });
  const newest = useRef(0);

  const run = useCallback(async () => {
    const number = ++newest.current;
    const succeeded = await load();
    if (number === newest.current) setEnded({ load, failed: !succeeded });
    return succeeded;
  }, [load]);

  const reload = useCallback(() => {
    setEnded(({ failed }) => ({ failed }));
    return run();
  }, [run]);

  useEffect(() => {
    const counter = newest;
    void run();
    return () => {
      counter.current += 1;
    };
  }, [run]);

  return { loading: ended.load !== load, failed: ended.failed, reload };
}

/** For `useAnswer`, as long as there is nothing to ask. */
export const nothingAsked = () => new Promise<never>(() => {});

/**
 * As `useLoad`, for an answer that only this screen keeps. A failed reload leaves the last answer;
 * another `ask` begins without one.
 */
export function useAnswer<Body>(ask: () => Promise<Outcome<Body>>) {
  const [answer, setAnswer] = useState<{ ask: typeof ask; data: Body }>();
  const newest = useRef<unknown>(undefined);
  const load = useCallback(async () => {
    const question = ask();
    newest.current = question;
    const { status, data } = await question;
    if (status === 'success' && newest.current === question) setAnswer({ ask, data });
    return status === 'success';
  }, [ask]);
  return { data: answer?.ask === ask ? answer.data : undefined, ...useLoad(load) };
}
