import type { SurveyAnswer, SurveyQuestion } from './requests';

/** What the user has entered under a question. */
export interface Entry {
  answer?: number | string;
  comment?: string;
}

/** The entries by the id of their question. */
export type Entries = Record<string, Entry>;

/** The answers as they are sent; nothing while a question has none. */
export function answersOf(questions: SurveyQuestion[], entries: Entries) {
  const answers = questions.flatMap(({ pk, question_type }): SurveyAnswer[] => {
    const { answer, comment } = entries[pk] ?? {};
    if (!answer) return [];
    return [
      {
        question: pk,
        answer,
        type: question_type === 'multichoice' ? 'multichoice' : 'open',
        ...(comment && { answer_to_face_comment: comment }),
      },
    ];
  });
  return answers.length === questions.length ? answers : undefined;
}
