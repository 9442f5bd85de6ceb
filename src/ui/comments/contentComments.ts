import { postComments } from '@/core/common/requests';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { itemOf, listOf, pageOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import { deleteAt, lookUp, type Outcome } from '@/core/server/request';
import type { Step } from '@/core/store/store';

import { nobodysPicture, type Picture } from '../base/CachedImage';

/** A comment as it is drawn, with the replies to it. */
export interface CommentView {
  id: Id;
  name: string;
  comment: string;
  avatar?: Picture;
  created_date?: string;
  /** The author; some screens give one of the two, some the other. */
  created_by?: Id;
  user_id?: Id;
  /** Whom this reply answers. */
  replyed_name?: string;
  /** This reply cannot be answered. */
  comment_four?: boolean;
  childrens?: CommentView[];
  childrens2?: CommentView[];
  /** The server has more replies than these. */
  has_more?: boolean;
}

export interface CommentPage {
  results: CommentView[];
  hasNextPage: boolean;
}

/** How a feature asks for the comments of one item and changes them. */
export interface CommentSource {
  /** Tells the item from all others. */
  about: string;
  getPage: (page: number) => Step<Promise<CommentPage | undefined>>;
  getReplies?: (comment: Id, page: number) => Step<Promise<CommentPage | undefined>>;
  getOne?: (comment: Id) => Step<Promise<CommentView | undefined>>;
  /** `author` is whom the comment answers. */
  publish: (text: string, parent?: Id, author?: Id) => Step<Promise<Outcome>>;
  remove: (comment: Id) => Step<Promise<Outcome>>;
}

export interface Author {
  id: Id;
  first_name: string;
  last_name: string;
  profile?: { avatar?: string | null };
}

interface ServerComment {
  id: Id;
  body: string;
  created_by: Author | null;
  user_replyed?: Author | null;
  created_date: string;
  comment_four?: boolean;
  child_comments?: { results: ServerComment[]; has_next: boolean };
}

/** The author of a comment as it is drawn. */
export const authorView = (author?: Partial<Author> | null) => ({
  name: fullName(author),
  avatar: author?.profile?.avatar ? pictureOf(author.profile.avatar) : nobodysPicture,
});

const viewOf = (comment: ServerComment): CommentView => {
  const { id, body, created_by, user_replyed, created_date, comment_four, child_comments } =
    comment;
  return {
    ...authorView(created_by),
    id,
    comment: body,
    created_date,
    created_by: created_by?.id,
    replyed_name: user_replyed ? fullName(user_replyed) : undefined,
    comment_four,
    childrens: (listOf<ServerComment>(child_comments?.results) ?? []).map(viewOf),
    has_more: child_comments?.has_next,
  };
};

const pageAt =
  (path: string): Step<Promise<CommentPage | undefined>> =>
  async (dispatch) => {
    const { data } = await dispatch(lookUp(path, { take: pageOf<ServerComment> }));
    return data && { ...data, results: data.results.map(viewOf) };
  };

interface Content {
  /** The path of the feature's items, and the item's id. */
  base: string;
  id: Id;
  /** The key under which the store keeps new comments. */
  screen: string;
  /** A single comment is asked for without its item. */
  commentsAlone?: boolean;
}

/** The comments of published content: news, offers, events, albums and the like. */
export function contentComments({ base, id, screen, commentsAlone }: Content): CommentSource {
  const comments = `${base}${id}/comment/`;
  const single = commentsAlone ? `${base}comment/` : comments;
  return {
    about: comments,
    getPage: (page) => pageAt(`${comments}?page=${page}&paginated=true`),
    getReplies: (comment, page) =>
      pageAt(`${comments}?parent_id=${comment}&paginated=true&page=${page}`),
    getOne: (comment) => async (dispatch) => {
      const { data } = await dispatch(
        lookUp(`${single}${comment}/`, { take: itemOf<ServerComment> }),
      );
      return data && viewOf(data);
    },
    publish: (body, parent) =>
      postComments(screen, comments, {
        body,
        ...(parent !== undefined && { parent_comment_id: parent }),
      }),
    remove: (comment) => deleteAt(`${comments}${comment}/`, { json: {}, as: 'user' }),
  };
}
