import { useEffect } from 'react';

import { showAlert } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';

import { useAnswer } from './useLoad';

const NO_ITEMS: never[] = [];

/** Loads a list of choices of a form; a failure is told. Keep `ask` stable with `useCallback`. */
export function useChoices<Item>(
  ask: () => Promise<Outcome<Item[]>>,
  failure: string,
  title = 'Notificaciones',
) {
  const { data, loading, failed } = useAnswer(ask);
  useEffect(() => {
    if (failed) showAlert(title, failure);
  }, [failed, failure, title]);
  return { items: data ?? NO_ITEMS, loading };
}
