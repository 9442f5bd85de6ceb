import { useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import type { BoardTalk, ThreadParams } from '@/core/publications/types';
import type { Id } from '@/core/server/http';

import { contentComments } from '../comments/contentComments';
import { useComments } from '../comments/useComments';

import { useLikes } from './useLikes';

/** So long the text above the comments may still grow after the user has come to write one. */
const GROWING = 3000;

interface Options extends ThreadParams {
  board: BoardTalk;
  /** Empty while no item is open. */
  id: Id;
  name_plural: string;
  /** Guests do not get the comments. */
  readable?: boolean;
}

/** The likes and comments under an item, for `<PublicationThread>`. */
export function usePublicationThread({
  board,
  id,
  name_plural,
  readable = true,
  set_to_comments,
  comment,
}: Options) {
  const [scrollView, setScrollView] = useState<ScrollView | null>(null);
  const showEnd = () => scrollView?.scrollToEnd({ animated: true });
  const atEndUntil = useRef(0);
  const source = useMemo(
    () =>
      contentComments({
        base: board.base,
        id,
        screen: board.comments,
        commentsAlone: board.commentsAlone,
      }),
    [board, id],
  );
  const comments = useComments(source, {
    name_plural,
    readable: readable && id !== '',
    answer: comment?.comment_id,
    toInput: set_to_comments,
    onFocus: () => {
      atEndUntil.current = Date.now() + GROWING;
      showEnd();
    },
  });
  const likes = useLikes({ board, id, name_plural });
  return {
    scroll: {
      ref: setScrollView,
      onContentSizeChange: () => {
        if (Date.now() < atEndUntil.current) showEnd();
      },
    },
    comments: comments.thread,
    likes: likes.line,
    reloadLikes: likes.reload,
    focusCommentInput: comments.focusCommentInput,
  };
}

export type Thread = ReturnType<typeof usePublicationThread>;
