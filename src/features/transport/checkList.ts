import type { Id } from '@/core/server/http';

import type { CheckListQuestion, TransportRoute } from './types';

/** What was entered for a question: the typed text or the id of the chosen option, and a comment. */
export interface CheckListEntry {
  answer?: string | Id;
  comment?: string;
}

export type CheckListEntries = Record<string, CheckListEntry>;

export interface CheckListBody {
  bus_id?: Id;
  type_day: Id;
  user_id?: Id;
  answers: { question: Id; type: number; answer: string | Id | null; comment: string | null }[];
}

const WITH_TEXT = 2;

export const OPTIONS = [
  { id: 1, title: 'si' },
  { id: 2, title: 'no' },
];

export const isOpen = ({ type }: CheckListQuestion) => type === WITH_TEXT;

/** The filled check list; a question of yes or no that nobody answered or commented is left out. */
export const checkListBody = (
  { bus, assistant }: TransportRoute,
  type_day: Id,
  questions: CheckListQuestion[],
  entries: CheckListEntries,
): CheckListBody => ({
  bus_id: bus,
  type_day,
  user_id: assistant?.id,
  answers: questions.flatMap((question) => {
    const { answer = isOpen(question) ? '' : null, comment } = entries[question.id] ?? {};
    if (answer === null && !comment) return [];
    return { question: question.id, type: question.type, answer, comment: comment || null };
  }),
});
