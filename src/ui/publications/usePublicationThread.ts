import { useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import type { Id } from '@/core/http';
import { useParams } from '@/core/navigation';

import { contentComments } from '../comments/contentComments';
import { useComments } from '../comments/useComments';

import { useLikes } from './useLikes';

/** Where a board keeps what users say about its items. */
export interface BoardTalk {
  /** The path of the items on the server. */
  base: string;
  /** The keys under which the store keeps new comments and the likes. */
  comments: string;
  likes: string;
  type: 'news' | 'coffeshops';
  /** A single comment is asked for without its item. */
  commentsAlone?: boolean;
}

/** The text above the comments can still be on its way when the user comes to write one. */
const GROWING = 3000;

interface Options {
  board: BoardTalk;
  /** Empty while no item is open. */
  id: Id;
  name_plural: string;
  /** Guests do not get the comments. */
  readable?: boolean;
  /** Leads back to the item. */
  go_back: () => void;
}

interface Opened {
  set_to_comments: boolean;
  comment: { comment_id?: Id };
}

/** The likes and comments under an item, for `<PublicationThread>`. */
export function usePublicationThread({
  board,
  id,
  name_plural,
  readable = true,
  go_back,
}: Options) {
  const { set_to_comments, comment } = useParams<Opened>();
  const [page, setPage] = useState<ScrollView | null>(null);
  const showEnd = () => page?.scrollToEnd({ animated: true });
  const held = useRef(0);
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
      held.current = Date.now() + GROWING;
      showEnd();
    },
  });
  const likes = useLikes({
    id,
    screen: board.likes,
    path: `${board.base}${id}/like/`,
    type: board.type,
    name_plural,
    go_back,
  });
  return {
    scroll: {
      ref: setPage,
      onContentSizeChange: () => {
        if (Date.now() < held.current) showEnd();
      },
    },
    comments: comments.thread,
    likes: likes.line,
    reloadLikes: likes.reload,
    focusCommentInput: comments.focusCommentInput,
  };
}

export type Thread = ReturnType<typeof usePublicationThread>;
