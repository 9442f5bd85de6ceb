/*
 * Adapts the server's comments on a status to the `CommentSource` that the shared comments view
 * works with. Reading turns each page of server records into views, answers included. Publishing
 * first stores the comment and then, as a separate request, asks for the notification. Every path
 * is built on the same base address.
 */
import { showAlert } from '@/core/alerts';
import { fullName } from '@/core/person';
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

import { notifyOfStatus } from './requests';

/**
 * Used with a query for reading, bare for publishing, and with an id appended for removing.
 */
const COMMENTS = `${APIRoutes.STATE}perfil_comment/`;

interface StatusComment {
  id: Id;
  comment: string;
  comment_date: string;
  /**
   * May be null, in which case the view has no `user_id`.
   */
  user_comment: Author | null;
  user_replyed?: Author | null;
  children_comment?: StatusComment[];
  children_comment2?: StatusComment[];
}

/**
 * Calls itself for the answers, so nested ones are converted to any depth. The author's fields are
 * spread first, so the comment's own `id` wins over one of the same name. Entries of
 * `children_comment2` get the name of this comment's author as `replyed_name`, replacing what
 * their own conversion found.
 */
const viewOf = ({ id, comment, comment_date, ...given }: StatusComment): CommentView => {
  const { user_comment, user_replyed, children_comment, children_comment2 } = given;
  return {
    ...authorView(user_comment),
    id,
    comment,
    created_date: comment_date,
    user_id: user_comment?.id,
    replyed_name: user_replyed ? fullName(user_replyed) : undefined,
    childrens: children_comment?.map(viewOf),
    childrens2: children_comment2?.map((answer) => ({
      ...viewOf(answer),
      replyed_name: fullName(user_comment),
    })),
  };
};

/** What members say about a status; the server tells those who are concerned when it is asked to. */
export const statusComments = (status: Id): CommentSource => ({
  getPage: (page) => async (dispatch) => {
    const path = `${COMMENTS}?perfil_state=${status}&page=${page}`;
    const { data } = await dispatch(lookUp(path, { take: pageOf<StatusComment> }));
    // Without data the empty value is passed on as it is; otherwise only `results` changes and the
    // page's other fields stay.
    return data && { ...data, results: data.results.map(viewOf) };
  },
  publish: (comment, parent_comment, pk_user) => async (dispatch) => {
    const json = { comment, perfil_state: status, parent_comment };
    // A comment that was not stored ends here with false, so nobody is notified of it.
    if ((await dispatch(lookUp(COMMENTS, { json }))).isError) return false;
    // Only an answer names a user: without `pk_user` the notice is about a comment, with it about
    // a response.
    const modelslug = pk_user === undefined ? 'status_comment' : 'status_comment_response';
    // Not awaited: the comment is already stored, so a failed notification shows an alert but
    // leaves the result true.
    void dispatch(notifyOfStatus(status, { modelslug, pk_user })).then(
      ({ isError }) => isError && showAlert('error notificacion'),
    );
    return true;
  },
  remove: (comment) => deleteAt(`${COMMENTS}${comment}/`, { json: {}, as: 'user' }),
});
