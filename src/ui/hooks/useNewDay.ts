import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { dayjs, today } from '@/core/dates';
import { onAppState } from '@/platform/appState';

import { useStable } from './useStable';

const MINUTE = 60_000;

interface Options {
  /** Whoever writes here at midnight has an hour to finish, as long as he stays on the page. */
  mayFinish?: boolean;
}

/**
 * Runs when the user sees the screen on another day than before: a phone can keep it for days, and a
 * computer can show it all night.
 */
export function useNewDay(begin: () => unknown, { mayFinish = false }: Options = {}) {
  const seen = useRef(today());
  const look = useStable((stayed: boolean) => {
    const dayOfWriter = dayjs().subtract(1, 'hour').format('YYYY-MM-DD');
    if (seen.current === today() || (mayFinish && stayed && seen.current === dayOfWriter)) return;
    seen.current = today();
    begin();
  });
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setInterval> | undefined;
      const watch = (state: string) => {
        clearInterval(timer);
        if (state !== 'active') return;
        look(false);
        timer = setInterval(() => look(true), MINUTE);
      };
      watch('active');
      const stop = onAppState(watch);
      return () => {
        stop();
        clearInterval(timer);
      };
    }, [look]),
  );
}

/** The day for which a screen stands: on another one it begins anew. */
export function useDay(options?: Options) {
  const [day, setDay] = useState(today);
  useNewDay(() => setDay(today()), options);
  return day;
}
