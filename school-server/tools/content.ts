/*
 * Gives published content its comments, likes and shares. contentAnswers builds the routes for one
 * base path, and an item is known by its path, the base followed by its id and "/", which links it
 * to school.comments and school.likes. Comments lie in one flat list and point to their parents;
 * sentComment nests them for sending, and removeThread takes out a comment with what hangs below
 * it. Sharing only resolves the receivers and counts them.
 */
import type { School } from '../school.ts';

import { receiversOf } from './audience.ts';
import type { Comment } from './conversations.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  found,
  headquarter,
  json,
  nextId,
  page,
  token,
  visitorOrMember,
} from './table.ts';

const shownReplies = 2;

export const repliesOf = (school: School, id: number) =>
  school.comments.filter(({ parent }) => parent === id);

/**
 * A top comment has depth 1, its reply 2 and a reply to that 3. Each step looks up the parent, so
 * a comment must not outlive the one that it answers.
 */
const depthOf = (school: School, { parent }: Comment): number =>
  parent === null ? 1 : 1 + depthOf(school, found(school.comments, parent));

export function personOf(school: School, userId: number) {
  const { id, first_name, last_name, profile } = found(
    school.accounts.map((account) => account.profile),
    userId,
  );
  return { id, first_name, last_name, profile: { avatar: profile.avatar } };
}

/** A person with an address to write to. */
export const reachablePerson = ({ school }: Pick<Ask, 'school'>, id: number) => ({
  ...personOf(school, id),
  email: found(
    school.accounts.map(({ profile }) => profile),
    id,
  ).email,
});

/** Who likes an item, by its path. */
export const likesOf = (school: School, item: string) =>
  (school.likes.get(item) ?? []).map((id) => ({ id, user: personOf(school, id) }));

/**
 * Calls itself for the first replies only, so a thread is cut in breadth but not in depth: of
 * three replies two are sent, and has_next is true.
 */
function sentComment(school: School, comment: Comment): Record<string, unknown> {
  const depth = depthOf(school, comment);
  // The answered author is named from depth 3 on; a direct reply to a top comment gets null.
  const answered = depth > 2 ? found(school.comments, comment.parent) : undefined;
  const replies = repliesOf(school, comment.id);
  return {
    id: comment.id,
    body: comment.body,
    created_date: comment.created_date,
    created_by: personOf(school, comment.author),
    user_replyed: answered ? personOf(school, answered.author) : null,
    comment_four: depth > 2,
    child_comments: {
      results: replies.slice(0, shownReplies).map((reply) => sentComment(school, reply)),
      has_next: replies.length > shownReplies,
    },
  };
}

export function removeThread(school: School, id: number) {
  // repliesOf returns a new array, so this loop is not disturbed when the inner calls replace
  // school.comments.
  repliesOf(school, id).forEach((reply) => removeThread(school, reply.id));
  school.comments = school.comments.filter((comment) => comment.id !== id);
}

/** Likes an item, or takes the like back. */
export function toggleLike({ school, user }: Pick<Ask, 'school' | 'user'>, item: string) {
  const { id } = user.profile;
  const likes = school.likes.get(item) ?? [];
  const others = likes.filter((one) => one !== id);
  // If leaving out the id shortened the list, the user had liked the item and the shorter list
  // stays. For id 4, [2, 4] becomes [2], and [2] becomes [2, 4].
  school.likes.set(item, others.length < likes.length ? others : [...likes, id]);
}

interface ContentOptions {
  /** The member under which a like names the item. */
  like: string;
  /** Whether a single comment is asked for without its item. */
  commentsAlone?: boolean;
}

/** The comments, likes and shares that all published content has; `base` ends in "/". */
export function contentAnswers(base: string, { like, commentsAlone }: ContentOptions): Answers {
  const itemOf = ({ params }: Pick<Ask, 'params'>) => `${base}${params.id}/`;
  // Answering and deleting search only these, so the id of a comment under another item does not
  // match here.
  const own = (ask: Ask) => ask.school.comments.filter(({ item }) => item === itemOf(ask));
  return {
    [`GET ${base}:id/comment/?page?&paginated?&parent_id?`]: headquarter((ask) => {
      const { school, query } = ask;
      // Without parent_id this is null, which selects the top comments.
      const parent = query.parent_id ? Number(query.parent_id) : null;
      const comments = own(ask).filter((comment) => comment.parent === parent);
      // The form of the answer depends on paginated: a bare array without it, otherwise a page
      // under data.
      if (!query.paginated) return comments.map((comment) => sentComment(school, comment));
      const { results, ...rest } = page(comments, query);
      return { data: { ...rest, results: results.map((comment) => sentComment(school, comment)) } };
    }),
    [`POST ${base}:id/comment/`]: headquarter(json('body', 'parent_comment_id?'), (ask) => {
      const { school, user, json: sent } = ask;
      const parent = sent.parent_comment_id ? found(own(ask), sent.parent_comment_id).id : null;
      const comment = {
        id: nextId(school.comments),
        item: itemOf(ask),
        parent,
        author: user.profile.id,
        body: String(sent.body),
        created_date: new Date().toISOString(),
      };
      // Put in front, so that lists show the newest first; among replies, a new one is thus within
      // the few that sentComment includes.
      school.comments.unshift(comment);
      return created(sentComment(school, comment));
    }),
    [`DELETE ${base}:id/comment/:comment/`]: token(json(), (ask) => {
      removeThread(ask.school, found(own(ask), ask.params.comment).id);
      return deleted;
    }),
    [`GET ${base}${commentsAlone ? '' : ':id/'}comment/:comment/`]: headquarter(
      ({ school, params }) => sentComment(school, found(school.comments, params.comment)),
    ),
    [`GET ${base}:id/like/`]: visitorOrMember((ask) => likesOf(ask.school, itemOf(ask))),
    [`POST ${base}:id/like/`]: headquarter(json(like), (ask) => {
      toggleLike(ask, itemOf(ask));
      // The item's id goes back under the same member by which the request named it.
      return { [like]: Number(ask.params.id) };
    }),
    [`POST ${base}:id/share/`]: headquarter(shareForm, share),
  };
}

export const shareForm = json(
  'groups',
  'globals',
  'routes_transport',
  'groups_free_asociation',
  'receivers',
  'receivers_valid',
);

/** Answers a share with the number of people that it reached. */
export function share(ask: Ask) {
  const receivers = receiversOf(ask, {
    users: ask.json.receivers as unknown[],
    globals: String(ask.json.globals),
    groups: String(ask.json.groups),
    routes: String(ask.json.routes_transport),
    free: String(ask.json.groups_free_asociation),
  });
  // Whoever shares is not counted, and somebody chosen twice counts once, as receiversOf removes
  // both.
  return { status: 'success', count: receivers.length };
}
