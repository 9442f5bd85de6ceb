/*
 * Offers the comments on something from the timeline as a `CommentSource`, so that `useComments`
 * can treat them like those of other content. Pages are looked up and turned into `CommentView`s,
 * while publishing and deleting share one path. There is no `getReplies` or `getOne`, so the hook
 * neither loads further replies nor fetches a single comment to answer.
 */
import { fullName } from '@/core/person';
import { listOf, pageOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import { deleteAt, lookUp } from '@/core/server/request';
import { notifyOfTopic, type Topic, topicComments as commentsOf } from '@/core/timeline';

import { type Author, authorView, type CommentSource, type CommentView } from './contentComments';

interface TopicComment {
  id: Id;
  comment: string;
  comment_date: string;
  user_comment: Author | null;
  user_replyed?: Author | null;
  children_comment?: TopicComment[];
  children_comment2?: TopicComment[];
}

/**
 * Calls itself for both lists of replies. Those in `children_comment2` are shown as answers to
 * this comment's author, which replaces the name taken from their own `user_replyed`.
 */
const viewOf = ({ id, comment, comment_date, ...given }: TopicComment): CommentView => {
  const { user_comment, user_replyed, children_comment, children_comment2 } = given;
  return {
    ...authorView(user_comment),
    id,
    comment,
    created_date: comment_date,
    user_id: user_comment?.id,
    replyed_name: user_replyed ? fullName(user_replyed) : undefined,
    childrens: listOf<TopicComment>(children_comment)?.map(viewOf),
    childrens2: listOf<TopicComment>(children_comment2)?.map((answer) => ({
      ...viewOf(answer),
      replyed_name: fullName(user_comment),
    })),
  };
};

/** What members say on the timeline; the server tells those who are concerned when it is asked to. */
export function topicComments(topic: Topic, id: Id): CommentSource {
  const { path, pageAt, subject, notice } = commentsOf(topic, id);
  return {
    about: `${topic} ${id}`,
    getPage: (page) => async (dispatch) => {
      const { data } = await dispatch(lookUp(pageAt(page), { take: pageOf<TopicComment> }));
      return data && { ...data, results: data.results.map(viewOf) };
    },
    publish: (comment, parent_comment, pk_user) => async (dispatch) => {
      const json = { comment, ...subject, parent_comment };
      const answer = await dispatch(lookUp(path, { json }));
      const modelslug = notice(parent_comment !== undefined);
      // Sent only after a success and not waited for, so the caller gets the answer about the
      // comment itself, however the notice fares.
      if (answer.status === 'success') void dispatch(notifyOfTopic(id, { modelslug, pk_user }));
      return answer;
    },
    remove: (comment) => deleteAt(`${path}${comment}/`, { json: {}, as: 'user' }),
  };
}
