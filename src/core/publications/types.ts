import type { ReceiversForm } from '../audience';
import type { Id } from '../server/http';
import type { UserProfile } from '../session/types';

/** What the school publishes on its boards: news, classifieds and the menus of the coffee shops. */
export interface PublicationItem {
  id: Id;
  title?: string;
  /** A summary in plain text. */
  description?: string;
  /** An HTML fragment. */
  body?: string;
  /** Its address outside the app. */
  url?: string;
  created_date?: string;
  /** When it is to appear; empty for what appeared at once. */
  publication_date?: string | null;
  viewed?: boolean;
  liked?: boolean;
  highlighted?: boolean;
}

/** What the comments of an item are opened with. */
export interface ThreadParams {
  /** Begins with a new comment. */
  set_to_comments?: boolean;
  /** Begins with an answer to this one. */
  comment?: { comment_id?: Id };
}

/** Where a board's place search was left. */
export interface SearchedPlace {
  search: string;
  data: Record<string, unknown>;
}

/** Where a board keeps what users say about its items. */
export interface BoardComments {
  /** The path of the items on the server. */
  base: string;
  /** The key under which the store keeps new comments. */
  comments: string;
  /** A single comment is asked for without its item. */
  commentsAlone?: boolean;
}

/** For a board whose items can be liked too. */
export interface BoardTalk extends BoardComments {
  /** The key under which the store keeps the likes. */
  likes: string;
  /** What the list of all who liked an item calls its kind. */
  type: 'news' | 'coffeshops' | 'album' | 'media';
}

/** Who wrote a publication, where the server sends more than the id. */
export type Author = Pick<UserProfile, 'first_name' | 'last_name' | 'profile'> & { id: Id };

/** A picture or video: a picked one, or where the server has the present one. */
export interface FormMedia {
  uri: string;
}

/** Where else a publication is told of. */
export interface Outlets {
  post_on_facebook: boolean;
  post_on_twitter: boolean;
  sent_notification: boolean;
}

/** How a publication reaches its readers. */
export interface PublishOptions extends ReceiversForm, Outlets {
  published: boolean;
  /** Empty to publish at once, else "YYYY-MM-DD HH:mm". */
  publication_date: string;
}
