/*
 * Answers what happens to an award once somebody has it: who got it, who likes it and what is said
 * about it. Grants, likes and comments lie in separate lists of the school, joined by a text made
 * of base and the grant's id, such as the one ending in "userbadges/7101/". Reads gather the parts
 * through grantOf and sentComment. Posting and deleting change school.comments, so the next read
 * shows the result.
 */
import { personOf, removeThread, repliesOf } from '../../tools/content.ts';
import type { Comment, Conversation } from '../../tools/conversations.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  found,
  json,
  nextId,
  page,
  token,
} from '../../tools/table.ts';

/**
 * Serves as a path and also as the start of the key under which likes and comments are stored. If
 * it changed, stored keys would no longer match.
 */
const base = '/es/api/v1/accounts/userbadges/';
const comments = '/es/api/v1/accounts/userbadge_comments/';

export const liked = { userbadges: base };

/**
 * The item has to equal the key that likersOf and grantOf build, down to the closing slash, or the
 * grant would show no likes or comments.
 */
export const conversations: Conversation[] = [
  {
    item: `${base}7101/`,
    comments: [
      ['beatriz.nunez', '¡Muy merecido!'],
      ['profesor', 'Gracias, Beatriz.', 0],
      ['camilo.ortiz', 'Ese laboratorio es lo mejor del colegio.'],
      ['carolina.ibarra', 'Tomás no habla de otra cosa.'],
    ],
    likes: ['beatriz.nunez', 'camilo.ortiz', 'carolina.ibarra', 'estudiante'],
  },
];

/**
 * Taken from the school's own list, so the type follows the data when a field is added there.
 */
type Granted = Ask['school']['grantedAwards'][number];

/**
 * Gives the ids of those who like a grant, or an empty list if there is no entry. The id may be a
 * number or the text of a query, since both give the same key.
 */
const likersOf = ({ school }: Ask, id: unknown) => school.likes.get(`${base}${id}/`) ?? [];

/** What a grant adds to its award. */
const grantOf = (ask: Ask, { userbadge_id, author, body, created_date }: Granted) => ({
  userbadge_id,
  liked: likersOf(ask, userbadge_id).includes(ask.user.profile.id),
  had_comment: ask.school.comments.some(({ item }) => item === `${base}${userbadge_id}/`),
  body,
  created_badge: [{ created_by: personOf(ask.school, author), created_date }],
});

/**
 * Calls itself for the replies, so a whole thread comes nested to any depth and ends where a
 * comment has no replies. It asks for the school alone, which is all the inner calls pass on.
 */
const sentComment = (
  { school }: Pick<Ask, 'school'>,
  comment: Comment,
): Record<string, unknown> => ({
  id: comment.id,
  comment: comment.body,
  comment_date: comment.created_date,
  comment_user: personOf(school, comment.author),
  is_active: true,
  child_comments: repliesOf(school, comment.id).map((reply) => sentComment({ school }, reply)),
});

export const grantedAnswers: Answers = {
  [`GET ${base}?user_id`]: token((ask) =>
    ask.school.grantedAwards
      .filter(({ user }) => String(user) === ask.query.user_id)
      .map((granted) => ({
        ...grantOf(ask, granted),
        badge: found(ask.school.awards, granted.award),
      })),
  ),
  // An award alone, and how one person got it.
  'GET /es/api/v1/accounts/badges/:id/?grant_to?': token((ask) => {
    // The award itself is found first, so it can be shown even if the person has not got it.
    const award = found(ask.school.awards, ask.params.id);
    // Without grant_to the question is about whoever asks. The query gives text and grants hold
    // numbers, hence Number.
    const owner = Number(ask.query.grant_to ?? ask.user.profile.id);
    // Somebody may have the same award more than once; the first grant in the list is the one
    // shown.
    const granted = ask.school.grantedAwards.find(
      ({ user, award: id }) => user === owner && id === award.id,
    );
    // When there is no grant, spreading undefined adds nothing and the award goes out alone.
    return { ...award, ...(granted && grantOf(ask, granted)) };
  }),
  'GET /es/api/v1/accounts/userbadge_interactions/?userbadge_id&interaction': token((ask) =>
    likersOf(ask, ask.query.userbadge_id).map((id) => ({ interactor: personOf(ask.school, id) })),
  ),
  [`GET ${comments}?userbadge_id&page`]: token((ask) => {
    const item = `${base}${ask.query.userbadge_id}/`;
    // Picks just the comments that start a thread, because sentComment brings their replies. A
    // page thus counts threads: one comment with three replies takes up one place.
    const own = ask.school.comments.filter((one) => one.item === item && one.parent === null);
    const { results, ...rest } = page(own, ask.query);
    return { data: { ...rest, results: results.map((comment) => sentComment(ask, comment)) } };
  }),
  [`POST ${comments}`]: token(json('comment', 'user_badge', 'parent_comment?'), (ask) => {
    const { school, user, json: written } = ask;
    // A parent given in the body is looked up and its stored id is used, so text from the request
    // does not end up in parent. Without one, parent is null, the value by which the list
    // recognises the start of a thread.
    const comment = {
      id: nextId(school.comments),
      item: `${base}${written.user_badge}/`,
      parent: written.parent_comment ? found(school.comments, written.parent_comment).id : null,
      author: user.profile.id,
      body: String(written.comment),
      created_date: new Date().toISOString(),
    };
    // Put at the front, so the list, which keeps this order, shows the newest first.
    school.comments.unshift(comment);
    return created(sentComment(ask, comment));
  }),
  [`DELETE ${comments}?id_comment`]: token(json(), ({ school, query }) => {
    removeThread(school, found(school.comments, query.id_comment).id);
    return deleted;
  }),
};
