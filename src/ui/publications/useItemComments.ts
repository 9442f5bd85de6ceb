import { useMemo } from 'react';

import type { BoardComments, ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import { contentComments } from '../comments/contentComments';
import { useCommentsPage } from '../comments/useCommentsPage';

export interface ItemCommentsOptions extends ThreadParams {
  board: BoardComments;
  /** Empty while no item is open. */
  id: Id;
  name_plural: string;
  deletionTitle?: string;
  /** Not everybody gets the comments. */
  readable?: boolean;
}

/** The comments under an item, for `<CommentsContent>`, and how its page scrolls to them. */
export function useItemComments({
  board: { base, comments: screen, commentsAlone },
  id,
  readable = true,
  set_to_comments,
  comment,
  ...titles
}: ItemCommentsOptions) {
  const source = useMemo(
    () => contentComments({ base, id, screen, commentsAlone }),
    [base, id, screen, commentsAlone],
  );
  return useCommentsPage(source, {
    ...titles,
    readable: readable && id !== '',
    answer: comment?.comment_id,
    toInput: set_to_comments,
  });
}
