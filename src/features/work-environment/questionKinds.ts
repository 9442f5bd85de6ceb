import type { Id } from '@/core/server/http';

import type { FaceOptionSet } from './faces';
import type { WorkEnvironmentQuestionType } from './requests';

/** The scales of faces that a question can have, and the id that stands for a text. */
export interface QuestionKinds {
  scales: (FaceOptionSet & { id: Id })[];
  open: Id | null;
}

export const questionKinds = (types: WorkEnvironmentQuestionType[]): QuestionKinds => ({
  scales: types.flatMap(({ pk, question_type, options = [] }) =>
    // A scale that has an id of its own is known to the server by that.
    question_type === 'multichoice' && options[0] ? [{ id: pk, ...options[0] }] : [],
  ),
  open: types.find(({ question_type }) => question_type === 'open')?.pk ?? null,
});
