import { useCallback, useEffect, useRef, useState } from 'react';

import type { Outcome } from '@/core/server/request';
import { useAnswer } from '@/ui/hooks/useLoad';

import type { CandidatePage } from './requests';

/** How long the user must pause before a typed name is searched, in milliseconds. */
const PAUSE = 500;

const nothing: CandidatePage = { page: 1, number_pages: 1, candidates: [], total: 0 };

/**
 * The candidates of a vote, which the user searches and turns page by page. A page stays until the
 * next one has come. Keep `ask` stable with `useCallback`.
 */
export function useCandidates(
  ask: (page: number, search: string) => Promise<Outcome<CandidatePage>>,
) {
  const [typed, setTyped] = useState('');
  const [question, setQuestion] = useState({ page: 1, search: '' });
  const load = useCallback(() => ask(question.page, question.search), [ask, question]);
  const { data, loading, failed, reload } = useAnswer(load);
  const [shown, setShown] = useState(nothing);
  if (data && data !== shown) setShown(data);

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  return {
    ...shown,
    loading,
    failed: failed && !loading,
    reload,
    typed,
    search: (text: string) => {
      setTyped(text);
      clearTimeout(pause.current);
      pause.current = setTimeout(() => setQuestion({ page: 1, search: text }), PAUSE);
    },
    turnTo: (page: number) => setQuestion(({ search }) => ({ page, search })),
  };
}

export type Candidates = ReturnType<typeof useCandidates>;
