/*
 * Serves the timeline: pages of each kind of item, the day's celebrations and recent activity. The
 * items come from whichever features offer a `timeline`, and are filtered by kind here.
 * Celebrations and activity leave out what the user has seen; the app reports that through
 * `add_interaction`, and both sides meet in `seenEntries` under the text that `keyOf` builds.
 */
import { likesOf, personOf } from '../../tools/content.ts';
import type { TimelineItem } from '../../tools/feature.ts';
import { type Answers, type Ask, headquarter, json, page } from '../../tools/table.ts';

import { activityOf } from './activity.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/timeline/';
const PAGE = 3;
const named = 3;

/** Where the app asks for each kind of item, and where the kind has its likes. */
const sources = [
  { path: 'news', model: 'news', likes: '/es/api/v1/news/' },
  { path: 'event', model: 'event', likes: '' },
  { path: 'album', model: 'album', likes: '/es/api/v2/galleries/album/' },
  { path: 'coffeshop', model: 'coffeeshop', likes: '/es/api/v2/coffee-shops/' },
];

/**
 * When the query asks for `user_likes` the whole list goes out; otherwise a few likers and the
 * total. Five likes give three entries in `likes` and a `count_likes` of 5.
 */
const withLikes = (ask: Ask, item: TimelineItem, path: string) => {
  const likes = likesOf(ask.school, `${path}${item.id}/`);
  return ask.query.user_likes
    ? { ...item, user_likes: likes }
    : { ...item, likes: likes.slice(0, named), count_likes: likes.length };
};

/** A page of one kind. A kind that has come to its end goes on with empty pages. */
function itemsPage(ask: Ask, model: string, likes: string) {
  const items = ask.features
    .flatMap((feature) => feature.timeline?.(ask) ?? [])
    .filter((item) => item.model === model);
  const current = Number(ask.query.page);
  // With six items, page 2 starts at 3 and is served, while page 3 starts at 6 and is empty. A
  // kind without items is empty from page 1. The page number asked for is put back, because `page`
  // is called without the query.
  if ((current - 1) * PAGE >= items.length)
    return { ...page([], {}), pageCurrent: current, count: items.length };
  const { results, ...rest } = page(items, ask.query, PAGE);
  return { ...rest, results: results.map((item) => withLikes(ask, item, likes)) };
}

/**
 * Joined as text, so an id matches whether it comes as a number or as a string.
 */
const keyOf = ({ user }: Ask, key: unknown, id: unknown) => `${user.profile.id} ${key} ${id}`;

/**
 * The values must equal the `foreing_key_name` that the app posts, spelling included, or a
 * celebration would come back after it was seen. Someone with a `year_count` has an Aniversario,
 * others a Cumpleaños.
 */
const celebrationKeys = { Cumpleaños: 'views_birth_date', Aniversario: 'views_aniversary' };

/**
 * Each source becomes one route. Path and model are separate because they can differ: the address
 * says "coffeshop", the items "coffeeshop".
 */
export const answers: Answers = {
  ...Object.fromEntries(
    sources.map(({ path, model, likes }) => [
      `GET ${base}:headquarter/${path}/?page&user_likes?`,
      headquarter((ask) => ({ status: 'success', data: itemsPage(ask, model, likes) })),
    ]),
  ),
  [`GET ${base}name_modules/`]: headquarter(({ school }) => ({
    gallery: school.menus.find(({ route }) => route === 'Gallery')?.title,
  })),
  [`GET ${base}interaction_birth-date_aniversary/`]: headquarter((ask) => ({
    data: ask.school.celebrations
      .map(({ person, year_count, id }) => ({
        ...personOf(ask.school, person),
        id,
        year_count,
        model: year_count ? ('Aniversario' as const) : ('Cumpleaños' as const),
      }))
      .filter(
        ({ id, model }) => !ask.school.seenEntries.has(keyOf(ask, celebrationKeys[model], id)),
      ),
  })),
  [`GET ${base}interactions/?update_app`]: headquarter((ask) => ({
    data: activityOf(ask)
      .filter(({ key, reported }) => !ask.school.seenEntries.has(keyOf(ask, key, reported)))
      .map(({ key, reported, ...entry }) => entry),
  })),
  [`POST ${base}add_interaction/`]: headquarter(
    json('foreing_key_name', 'id_foreing_key'),
    (ask) => {
      const { foreing_key_name, id_foreing_key } = ask.json;
      // A set, so reporting the same entry twice changes nothing.
      ask.school.seenEntries.add(keyOf(ask, foreing_key_name, id_foreing_key));
      return { status: 'success' };
    },
  ),
};
