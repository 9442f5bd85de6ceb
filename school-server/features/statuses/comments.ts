/*
 * Lists, posts and deletes the comments under a status. A status's comments are kept under its
 * item address, which is `base`, the id and a slash, as for its likes.
 */
import { removeThread } from '../../tools/content.ts';
import { type Answers, deleted, found, headquarter, json, token } from '../../tools/table.ts';
import { commentPage, postComment } from '../../tools/timeline.ts';

import { base } from './seed.ts';

const path = '/es/api/v1/timeline/perfil_comment/';

export const commentAnswers: Answers = {
  [`GET ${path}?perfil_state&page`]: headquarter((ask) =>
    commentPage(ask, `${base}${ask.query.perfil_state}/`),
  ),
  [`POST ${path}`]: headquarter(json('comment', 'perfil_state', 'parent_comment?'), (ask) =>
    postComment(ask, `${base}${found(ask.school.statuses, ask.json.perfil_state).id}/`),
  ),
  [`DELETE ${path}:comment/`]: token(json(), ({ school, params }) => {
    // `removeThread` gets the id of the stored comment, not the text from the address.
    removeThread(school, found(school.comments, params.comment).id);
    return deleted;
  }),
};
