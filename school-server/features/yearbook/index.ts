/*
 * Answers the app's requests for yearbooks: the list, one yearbook, its media, and the creation of
 * both. Reads and uploads start from the yearbooks visible to the user, and `sentYearbook` gives
 * the stored record the shape that the app gets. Photos and videos are not in the record itself;
 * the gallery's functions find and store them by the yearbook's id.
 */
import type { Banner } from '../../people/people.ts';
import { interacted } from '../../tools/interactions.ts';
import {
  allows,
  audienceOf,
  drafted,
  insist,
  kept,
  outletParts,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  nextId,
} from '../../tools/table.ts';
import { mediaForm, mediaOf, mediaPage, storedMedia } from '../gallery/media.ts';

import type { Yearbook } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v2/galleries/yearbook/';

export const banners: Banner[] = [{ screen: 'yearbook', image: '/media/banners/gallery.svg' }];

const audienceParts = [
  'globals_receiver',
  'groups_receiver',
  'routes_receiver',
  'groups_free_asociation_receiver',
];

/**
 * Searches only what the user may see, so a hidden yearbook is treated like an id that doesn't
 * exist.
 */
const openYearbook = (ask: Ask) => found(visible(ask, ask.school.yearbooks), ask.params.id);

/**
 * Takes the request first and the yearbook second, so that the list can hand it straight to `map`.
 * The stored `title` goes out as `name`, and an empty cover as null.
 */
const sentYearbook =
  (ask: Ask) =>
  ({ id, title, description, cover_image }: Yearbook) => ({
    id,
    name: title,
    description,
    cover_image: cover_image || null,
    photos_in_album: mediaOf(ask, id).length,
    liked: interacted(ask, 'LIKE', 'album', id),
    highlighted: interacted(ask, 'HIGHLIGHTED', 'album', id),
  });

function createYearbook(ask: Ask) {
  insist(allows(ask, 'add_album'));
  const { school, form: texts } = ask;
  // The order of the spreads counts: the fields after `drafted` replace the draft's, and a cover
  // from `kept` replaces the empty one. `tags` arrives as one JSON text, such as `["a","b"]`;
  // malformed text throws here, before the list is changed.
  const yearbook: Yearbook = {
    ...drafted(ask, nextId(school.yearbooks), ''),
    title: texts.text('name'),
    audience: audienceOf(ask, [], audienceParts),
    location: texts.text('location'),
    tags: JSON.parse(texts.text('tags')) as string[],
    cover_image: '',
    ...kept(ask, 'cover_image'),
  };
  // At the front, so the list shows the new yearbook first.
  school.yearbooks.unshift(yearbook);
  return created(sentYearbook(ask)(yearbook));
}

export const answers: Answers = {
  [`GET ${base}`]: headquarter((ask) => visible(ask, ask.school.yearbooks).map(sentYearbook(ask))),
  [`GET ${base}:id`]: headquarter((ask) => sentYearbook(ask)(openYearbook(ask))),
  [`GET ${base}:id/media/?page`]: headquarter((ask) => mediaPage(ask, openYearbook(ask).id)),
  [`POST ${base}`]: headquarter(
    form(
      'name',
      'description',
      'location',
      'tags',
      'cover_image@?',
      'publication_date',
      'published',
      ...outletParts,
      ...audienceParts,
    ),
    createYearbook,
  ),
  [`POST ${base}:id/media/`]: headquarter(mediaForm, (ask) => {
    // `openYearbook` runs before anything is stored, so media can only be added to a yearbook that
    // the user can see.
    storedMedia(ask, openYearbook(ask).id);
    return created({ status: 'success' });
  }),
};
