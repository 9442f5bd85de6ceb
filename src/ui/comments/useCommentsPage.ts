import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useOpenedAgain } from '../hooks/useOpenedAgain';

import type { CommentSource } from './contentComments';
import { type CommentsOptions, useComments } from './useComments';

/** So long the text above the comments may still grow after the user has come to write one. */
const GROWING = 3000;

/** As `useComments`, for a page that scrolls to the comments: its scroll area takes `scroll`. */
export function useCommentsPage(source: CommentSource, options: CommentsOptions) {
  const [scrollView, setScrollView] = useState<ScrollView | null>(null);
  const showEnd = () => scrollView?.scrollToEnd({ animated: true });
  const atEndUntil = useRef(0);
  const { thread, focusCommentInput } = useComments(source, {
    ...options,
    onFocus: () => {
      atEndUntil.current = Date.now() + GROWING;
      showEnd();
    },
  });
  useOpenedAgain(thread.get_comments);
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
