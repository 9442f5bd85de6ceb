/*
 * Shows a comment of the first level, its replies and the answers to those as one flat run of
 * rows. For each row it works out whether the user may delete it, and passes the delete callback
 * or leaves it out. Replying, deleting and loading more are handed to the caller with the comment
 * concerned.
 */
import { useSelector } from 'react-redux';

import { AppConstants } from '@/core/constants';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';

import { useMay } from '../hooks/useMay';
import { MenuTools } from '../menu/MenuTools';

import { CommentLink } from './CommentLink';
import { CommentRow } from './CommentRow';
import type { CommentView } from './contentComments';
import type { Reports } from './useReports';

interface Props {
  /** A comment of the first level, with the replies to it. */
  comment: CommentView;
  onReply: (comment: CommentView) => void;
  onDelete: (comment: CommentView) => void;
  /** Shows the comment with all its replies. */
  onMore: (comment: CommentView) => void;
  reports?: Reports;
}

const { delete_all_comments, delete_me_comments } = AppConstants.PERMISSIONS_GLOBAL;

/** Some users may delete every comment, others their own. */
function useMayDelete() {
  // Both permissions are read on every render, even if the first suffices, because hooks must run
  // in the same order each time.
  const all = useMay(delete_all_comments);
  const own = useMay(delete_me_comments);
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  // Ownership goes by created_by, and by user_id if that is null or undefined.
  return ({ created_by, user_id }: CommentView) =>
    all || (own && sameId(created_by ?? user_id, ownId));
}

export function CommentThread({ comment, onReply, onDelete, onMore, reports }: Props) {
  const mayDelete = useMayDelete();
  // Undefined makes CommentRow leave out its delete link.
  const deletable = (row: CommentView) => (mayDelete(row) ? onDelete : undefined);
  // Each reply is followed directly by its own answers, with the same indent. A reply that already
  // names somebody it answers gets no reply link, and the answers from childrens2 get neither that
  // link nor a menu. flatMap puts replies and answers into one array, so their ids serve as keys
  // side by side and must not coincide.
  return (
    <>
      <CommentRow
        comment={comment}
        onReply={onReply}
        onDelete={deletable(comment)}
        menu={reports && <MenuTools items={reports.ofComment(comment)} />}
      />
      {comment.childrens?.flatMap((reply) => [
        <CommentRow
          key={reply.id}
          isReply
          comment={reply}
          onReply={reply.replyed_name ? undefined : onReply}
          onDelete={deletable(reply)}
          menu={reports && <MenuTools items={reports.ofReply(reply)} />}
        />,
        ...(reply.childrens2 ?? []).map((answer) => (
          <CommentRow key={answer.id} isReply comment={answer} onDelete={deletable(answer)} />
        )),
      ])}
      {comment.has_more && <CommentLink text="Mostrar Más" onPress={() => onMore(comment)} />}
    </>
  );
}
