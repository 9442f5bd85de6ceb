import { personOf, removeThread, repliesOf } from '../../tools/content.ts';
import type { Comment } from '../../tools/conversations.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  found,
  headquarter,
  json,
  nextId,
  page,
  token,
} from '../../tools/table.ts';

import { base } from './seed.ts';

const path = '/es/api/v1/timeline/perfil_comment/';

const sent = ({ school }: Pick<Ask, 'school'>, comment: Comment) => ({
  id: comment.id,
  comment: comment.body,
  comment_date: comment.created_date,
  user_comment: personOf(school, comment.author),
  is_active: true,
});

/** A comment with the two levels of replies that the server gives along. */
const thread = (ask: Ask, comment: Comment) => ({
  ...sent(ask, comment),
  child_comments: { has_next: false },
  children_comment: repliesOf(ask.school, comment.id).map((reply) => ({
    ...sent(ask, reply),
    children_comment2: repliesOf(ask.school, reply.id).map((answer) => sent(ask, answer)),
  })),
});

export const commentAnswers: Answers = {
  [`GET ${path}?perfil_state&page`]: headquarter((ask) => {
    const item = `${base}${ask.query.perfil_state}/`;
    const comments = ask.school.comments.filter((one) => one.item === item && one.parent === null);
    const { results, ...rest } = page(comments, ask.query);
    return { data: { ...rest, results: results.map((comment) => thread(ask, comment)) } };
  }),
  [`POST ${path}`]: headquarter(json('comment', 'perfil_state', 'parent_comment?'), (ask) => {
    const { school, user, json: written } = ask;
    const comment = {
      id: nextId(school.comments),
      item: `${base}${found(school.statuses, written.perfil_state).id}/`,
      parent: written.parent_comment ? found(school.comments, written.parent_comment).id : null,
      author: user.profile.id,
      body: String(written.comment),
      created_date: new Date().toISOString(),
    };
    school.comments.unshift(comment);
    return created(sent(ask, comment));
  }),
  [`DELETE ${path}:comment/`]: token(json(), ({ school, params }) => {
    removeThread(school, found(school.comments, params.comment).id);
    return deleted;
  }),
};
