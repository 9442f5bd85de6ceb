import { type Account, idOf } from '../people/people.ts';

import { hoursAgo } from './days.ts';

export interface Comment {
  id: number;
  /** The path of the item that it belongs to. */
  item: string;
  parent: number | null;
  author: number;
  body: string;
  created_date: string;
}

/** What a sample item starts with; people stand under their usernames. */
export interface Conversation {
  /** The item's path. */
  item: string;
  /** Author, text and the place in this list of the comment that it answers. */
  comments: [string, string, number?][];
  likes: string[];
}

export function commentsIn(conversations: Conversation[], everybody: Account[]) {
  const comments: Comment[] = [];
  for (const { item, comments: written } of conversations) {
    const firstId = 5001 + comments.length;
    for (const [author, body, answered] of written) {
      comments.push({
        id: 5001 + comments.length,
        item,
        parent: answered === undefined ? null : firstId + answered,
        author: idOf(everybody, author),
        body,
        created_date: hoursAgo(comments.length / 4),
      });
    }
  }
  return comments;
}

/** The ids of who likes an item, by the item's path. */
export const likesIn = (conversations: Conversation[], everybody: Account[]) =>
  new Map(
    conversations.map(({ item, likes }) => [
      item,
      likes.map((username) => idOf(everybody, username)),
    ]),
  );
