import { useCallback, useEffect, useRef } from 'react';

/**
 * Gives the signal for a question by its name. The next question of that name breaks it off, and so
 * does leaving the screen.
 */
export function useNewest() {
  const pending = useRef(new Map<string, AbortController>());
  useEffect(() => {
    const questions = pending.current;
    return () => questions.forEach((question) => question.abort());
  }, []);
  return useCallback((name: string) => {
    pending.current.get(name)?.abort();
    const question = new AbortController();
    pending.current.set(name, question);
    return question.signal;
  }, []);
}
