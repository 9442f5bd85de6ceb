import type { Id } from '@/core/server/http';

import type { PollAnswer, PollQuestion } from './requests';

/** What the user has entered so far, by the question's id. */
export type Entries = Record<string, string | Id>;

export const isOpen = ({ question_type }: PollQuestion) => question_type === 'Open';

/** The typed text, or the id of the chosen answer; nothing before there is one. */
export const entryOf = (question: PollQuestion, entries: Entries) =>
  entries[question.id] ?? question.answers?.find(({ user_answered }) => user_answered)?.id ?? '';

export const answersOf = (questions: PollQuestion[], entries: Entries): PollAnswer[] =>
  questions.map((question) => ({
    question: question.id,
    type: question.question_type,
    answer: entryOf(question, entries),
  }));
