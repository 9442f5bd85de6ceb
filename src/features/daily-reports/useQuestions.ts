import { useCallback, useState } from 'react';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { withItem } from '@/core/store/lists';
import { useLoad } from '@/ui/hooks/useLoad';

import { answersOf, type AskedQuestion, unanswered } from './answers';
import * as DailyReportsActions from './requests';
import type { DailyReport } from './types';

/**
 * The questions that the teacher answers: those of the report that is edited, or what the school
 * asks about the student now. A failed reload leaves them, with their answers.
 */
export function useQuestions(student: Id, report?: DailyReport) {
  const { getReportQuestions } = useActions(DailyReportsActions);
  const [questions, setQuestions] = useState(report && answersOf(report));
  const isAsked = !report;
  const load = useCallback(async () => {
    if (!isAsked) return true;
    const { data } = await getReportQuestions(student);
    if (data) setQuestions(unanswered(data));
    return Boolean(data);
  }, [getReportQuestions, isAsked, student]);
  return {
    questions,
    change: (id: Id, answer: Partial<AskedQuestion>) =>
      setQuestions((now) => now && withItem(now, id, answer)),
    ...useLoad(load),
  };
}
