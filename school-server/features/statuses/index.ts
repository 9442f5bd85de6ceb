/*
 * Serves the statuses that members post: listing, reading, writing, changing and liking them. A
 * stored status names its author by id, and `sent` turns it into what the app shows by adding the
 * person and the likes. The list runs from newest to oldest, and the answer for the user's current
 * status relies on that by taking the first of their own.
 */
import { personOf, toggleLike } from '../../tools/content.ts';
import { clockHoursAgo } from '../../tools/days.ts';
import { directoryPerson } from '../../tools/directory.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
  page,
  token,
} from '../../tools/table.ts';
import { isLiked, likersPage, likesBeside } from '../../tools/timeline.ts';

import { commentAnswers } from './comments.ts';
import { base, type Status } from './seed.ts';

export { conversations, seed } from './seed.ts';

const timeline = '/es/api/v1/timeline/';

/**
 * Status 8001 gives "/es/api/v1/timeline/perfil_state/8001/". Likes and comments are kept under
 * this text, so the seed and the comment answers must build it in the same way.
 */
const itemOf = (id: unknown) => `${base}${id}/`;

/**
 * The author's id is taken out of the copy, and the person stands in its place under `user`.
 */
function sent(ask: Ask, { author, ...status }: Status) {
  const user = personOf(ask.school, author);
  return {
    ...status,
    user: { ...user, bio: directoryPerson(ask, author).occupation },
    ...likesBeside(ask, itemOf(status.id)),
  };
}

/**
 * Takes the request first and returns the test, so that it can be handed straight to `filter`.
 */
const isOwn =
  ({ user }: Ask) =>
  ({ author }: Status) =>
    author === user.profile.id;

function sentPage(ask: Ask, statuses: Status[]) {
  // Paging comes before `sent`, so people and likes are looked up just for the statuses on the
  // page.
  const { results, ...rest } = page(statuses, ask.query);
  return { data: { ...rest, results: results.map((status) => sent(ask, status)) } };
}

/** What the form brings; a picture that it leaves out stays. */
function take({ school, form: written }: Ask, status: Status) {
  const picture = written.file('document');
  status.state = written.text('state');
  status.update_state_date = clockHoursAgo(0);
  if (picture) status.document = keep(school, picture);
}

export const answers: Answers = {
  ...commentAnswers,
  [`GET ${timeline}perfil_state_current/`]: headquarter((ask) =>
    ask.school.statuses
      .filter(isOwn(ask))
      .slice(0, 1)
      .map((status) => sent(ask, status)),
  ),
  [`GET ${base}?page`]: headquarter((ask) =>
    sentPage(
      ask,
      ask.school.statuses.filter((status) => !isOwn(ask)(status)),
    ),
  ),
  [`GET ${timeline}perfil_state_user/?page`]: headquarter((ask) =>
    sentPage(ask, ask.school.statuses.filter(isOwn(ask))),
  ),
  [`GET ${base}:id/`]: headquarter((ask) => [sent(ask, found(ask.school.statuses, ask.params.id))]),
  [`POST ${base}`]: headquarter(form('state', 'document@?'), (ask) => {
    const { school, user } = ask;
    // The blanks are filled by `take`. `state_date` is set here once, while `update_state_date`
    // moves with every later change.
    const status = {
      id: nextId(school.statuses),
      author: user.profile.id,
      state: '',
      document: '',
      state_date: new Date().toISOString(),
      update_state_date: '',
    };
    take(ask, status);
    // Added at the front to keep the newest first, and only after `take`, so a form that fails
    // there leaves no half-written status.
    school.statuses.unshift(status);
    return created({ id: status.id });
  }),
  [`PUT ${base}:id/`]: headquarter(form('state', 'document@?'), (ask) => {
    // The search covers the user's own statuses alone, so another member's id is treated like an
    // unknown one.
    const status = found(ask.school.statuses.filter(isOwn(ask)), ask.params.id);
    take(ask, status);
    return { id: status.id };
  }),
  [`POST ${timeline}perfil_state_like/`]: headquarter(json('perfil_state'), (ask) => {
    const { id } = found(ask.school.statuses, ask.json.perfil_state);
    toggleLike(ask, itemOf(id));
    return { status: 'success' };
  }),
  [`GET ${timeline}:id/perfil_like_current/`]: headquarter((ask) => ({
    status: isLiked(ask, itemOf(ask.params.id)),
  })),
  [`GET ${timeline}:id/perfil_state_like_detail/?page?`]: token((ask) =>
    likersPage(ask, itemOf(ask.params.id)),
  ),
  [`POST ${timeline}notifications/:id/`]: headquarter(json('modelslug', 'pk_user?'), () => ({
    status: 'success',
  })),
  [`POST ${timeline}interaction_views_timeline/`]: headquarter(
    json('model', 'headquarters'),
    () => ({
      status: 'success',
    }),
  ),
};
