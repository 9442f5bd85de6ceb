/*
 * Accepts reports about comments and other content; a reported news comment disappears from the
 * school's comments, while other reports are just acknowledged.
 */
import { type Answers, headquarter, json } from '../../tools/table.ts';

export const answers: Answers = {
  'POST /es/api/v1/headquarters/report_comment/': headquarter(
    json('id_comment', 'model', 'instance?'),
    ({ school, json: body }) => {
      if (body.model === 'news_hide_comment') {
        // Number is needed because the comparison is strict and the body may carry the id as text.
        school.comments = school.comments.filter(({ id }) => id !== Number(body.id_comment));
      }
      return { status: 'success' };
    },
  ),
  'POST /es/api/v1/headquarters/report_content/?user_chat?': headquarter(
    json('id_content', 'model', 'instance?'),
    () => ({ status: 'success' }),
  ),
};
