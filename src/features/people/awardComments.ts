import { pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { deleteAt, lookUp } from '@/core/server/request';
import {
  type Author,
  authorView,
  type CommentSource,
  type CommentView,
} from '@/ui/comments/contentComments';

const COMMENTS = APIRoutes.USER_BADGES_COMMENTS;

interface AwardComment {
  id: Id;
  comment: string;
  comment_date: string;
  comment_user: Author | null;
  child_comments?: AwardComment[];
}

/** Its author stays unnamed: only those who may delete every comment may delete one here. */
const viewOf = ({ id, comment, comment_date, ...given }: AwardComment): CommentView => {
  const author = authorView(given.comment_user);
  const replies = given.child_comments?.map(viewOf);
  return {
    ...author,
    id,
    comment,
    created_date: comment_date,
    childrens: replies,
    childrens2: replies?.map((reply) => ({ ...reply, replyed_name: author.name })),
  };
};

/** What is said about an award that somebody got; empty while it is not known which one. */
export const awardComments = (userbadge_id?: Id): CommentSource => ({
  about: `award ${userbadge_id}`,
  getPage: (page) => async (dispatch) => {
    const path = `${COMMENTS}?userbadge_id=${userbadge_id}&page=${page}`;
    const { data } = await dispatch(lookUp(path, { take: pageOf<AwardComment>, as: 'user' }));
    return data && { ...data, results: data.results.map(viewOf) };
  },
  publish: (comment, parent_comment) =>
    lookUp(COMMENTS, { json: { comment, user_badge: userbadge_id, parent_comment }, as: 'user' }),
  remove: (comment) => deleteAt(`${COMMENTS}?id_comment=${comment}`, { json: {}, as: 'user' }),
});
