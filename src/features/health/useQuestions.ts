/*
 * Loads the questions of a page and lays the user's entries over them. The entries are kept by
 * question id, together with the `data` array they were given for. Once another array arrives,
 * they no longer count.
 */
import { useCallback, useState } from 'react';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as HealthActions from './requests';
import type { Entry, HealthSurveyQuestion } from './survey';

type Entries = Record<Id, Entry>;

/**
 * One array for all renders: a new `[]` each time would never equal `held.of`, and entries would
 * be lost.
 */
const nothing: HealthSurveyQuestion[] = [];

/** The questions of a page with what the user has answered; questions that come anew are blank. */
export function useQuestions(page: 1 | 2, asCollaborator: boolean) {
  const { getSurveyQuestions } = useActions(HealthActions);
  const {
    data = nothing,
    loading,
    failed,
    reload,
  } = useAnswer(
    useCallback(
      () => getSurveyQuestions(page, asCollaborator),
      [asCollaborator, getSurveyQuestions, page],
    ),
  );
  const [held, setHeld] = useState<{ of: typeof data; entries: Entries }>({
    of: data,
    entries: {},
  });
  const entriesIn = ({ of, entries }: typeof held) => (of === data ? entries : {});
  const entries = entriesIn(held);
  // `in` rather than `??`, so that an entry of null also replaces the question's own answer.
  return {
    questions: data.map((question) => ({
      ...question,
      answer: question.id in entries ? entries[question.id] : question.answer,
    })),
    // Builds on `now`, so several answers given before the next render add up.
    answer: (id: Id, entry: Entry) =>
      setHeld((now) => ({ of: data, entries: { ...entriesIn(now), [id]: entry } })),
    loading,
    failed,
    reload,
  };
}
