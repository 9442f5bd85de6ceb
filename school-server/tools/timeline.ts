import { personOf, repliesOf } from './content.ts';
import type { Comment } from './conversations.ts';
import { directoryPerson } from './directory.ts';
import { type Ask, created, found, nextId, page } from './table.ts';

const sent = ({ school }: Pick<Ask, 'school'>, comment: Comment) => ({
  id: comment.id,
  comment: comment.body,
  comment_date: comment.created_date,
  user_comment: personOf(school, comment.author),
  is_active: true,
});

/** A comment with the two levels of replies that the server gives along. */
const thread = (ask: Ask, comment: Comment) => ({
  ...sent(ask, comment),
  child_comments: { has_next: false },
  children_comment: repliesOf(ask.school, comment.id).map((reply) => ({
    ...sent(ask, reply),
    children_comment2: repliesOf(ask.school, reply.id).map((answer) => sent(ask, answer)),
  })),
});

/** What was said about something on the timeline, which its path names. */
export function commentPage(ask: Ask, item: string) {
  const comments = ask.school.comments.filter((one) => one.item === item && one.parent === null);
  const { results, ...rest } = page(comments, ask.query);
  return { data: { ...rest, results: results.map((comment) => thread(ask, comment)) } };
}

export function postComment(ask: Ask, item: string) {
  const { school, user, json: written } = ask;
  const comment = {
    id: nextId(school.comments),
    item,
    parent: written.parent_comment ? found(school.comments, written.parent_comment).id : null,
    author: user.profile.id,
    body: String(written.comment),
    created_date: new Date().toISOString(),
  };
  school.comments.unshift(comment);
  return created(sent(ask, comment));
}

/** So many of those who like something are named beside it. */
const NAMED = 3;

const likersOf = ({ school }: Ask, item: string) => school.likes.get(item) ?? [];

export const isLiked = (ask: Ask, item: string) =>
  likersOf(ask, item).includes(ask.user.profile.id);

/** How many like something, and the first of them. */
export function likesBeside(ask: Ask, item: string) {
  const likers = likersOf(ask, item);
  return {
    count_likes: likers.length,
    likes: likers.slice(0, NAMED).map((id) => ({ user_like: personOf(ask.school, id) })),
  };
}

export function likersPage(ask: Ask, item: string) {
  const { results, ...rest } = page(likersOf(ask, item), ask.query);
  return { data: { ...rest, results: results.map((id) => directoryPerson(ask, id)) } };
}
