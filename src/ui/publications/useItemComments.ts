import { useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import type { BoardComments, ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import { contentComments } from '../comments/contentComments';
import { useComments } from '../comments/useComments';

/** So long the text above the comments may still grow after the user has come to write one. */
const GROWING = 3000;

export interface ItemCommentsOptions extends ThreadParams {
  board: BoardComments;
  /** Empty while no item is open. */
  id: Id;
  name_plural: string;
  /** Not everybody gets the comments. */
  readable?: boolean;
}

/** The comments under an item, for `<CommentsContent>`, and how its page scrolls to them. */
export function useItemComments({
  board: { base, comments: screen, commentsAlone },
  id,
  name_plural,
  readable = true,
  set_to_comments,
  comment,
}: ItemCommentsOptions) {
  const [scrollView, setScrollView] = useState<ScrollView | null>(null);
  const showEnd = () => scrollView?.scrollToEnd({ animated: true });
  const atEndUntil = useRef(0);
  const source = useMemo(
    () => contentComments({ base, id, screen, commentsAlone }),
    [base, id, screen, commentsAlone],
  );
  const { thread, focusCommentInput } = useComments(source, {
    name_plural,
    readable: readable && id !== '',
    answer: comment?.comment_id,
    toInput: set_to_comments,
    onFocus: () => {
      atEndUntil.current = Date.now() + GROWING;
      showEnd();
    },
  });
  return {
    scroll: {
      ref: setScrollView,
      onContentSizeChange: () => {
        if (Date.now() < atEndUntil.current) showEnd();
      },
    },
    comments: thread,
    focusCommentInput,
  };
}
