import { useCallback, useEffect, useRef, useState } from 'react';

import type { TimedResult } from '@/core/http';

/**
 * Loads what a screen shows: when it opens, when `load` becomes another one, and on `reload`. `load`
 * tells whether it succeeded; only the newest one counts. Keep it stable with `useCallback`.
 */
export function useLoad(load: () => Promise<boolean>) {
  const [state, setState] = useState({ loading: true, failed: false });
  const newest = useRef(0);

  const run = useCallback(async () => {
    const number = ++newest.current;
    const succeeded = await load();
    if (number === newest.current) setState({ loading: false, failed: !succeeded });
  }, [load]);

  const reload = useCallback(() => {
    setState((now) => ({ ...now, loading: true }));
    return run();
  }, [run]);

  useEffect(() => {
    const counter = newest;
    void run();
    return () => {
      counter.current += 1;
    };
  }, [run]);

  return { ...state, reload };
}

/** As `useLoad`, for an answer that only this screen keeps; a failure leaves the last one. */
export function useAnswer<Body>(ask: () => Promise<TimedResult<Body>>) {
  const [data, setData] = useState<Body>();
  const newest = useRef(ask);
  const load = useCallback(async () => {
    newest.current = ask;
    const answer = await ask();
    if (!answer.isError && newest.current === ask) setData(answer.data);
    return !answer.isError;
  }, [ask]);
  return { data, ...useLoad(load) };
}
