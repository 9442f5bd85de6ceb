/*
 * Runs the comments and the likes of one item on the same options and merges their results, with
 * the likes' display props and their reload under separate names.
 */
import type { BoardTalk } from '@/core/publications/types';

import { type ItemCommentsOptions, useItemComments } from './useItemComments';
import { useLikes } from './useLikes';

interface Options extends ItemCommentsOptions {
  board: BoardTalk;
}

/** The likes and comments under an item, for `<PublicationThread>`. */
export function usePublicationThread(options: Options) {
  const comments = useItemComments(options);
  const likes = useLikes(options);
  return { ...comments, likes: likes.line, reloadLikes: likes.reload };
}

export type Thread = ReturnType<typeof usePublicationThread>;
