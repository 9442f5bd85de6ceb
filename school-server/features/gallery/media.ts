/*
 * Keeps the photos and videos of albums in the single list school.albumMedia, where each item
 * names its album by id. The album routes use the functions for listing, storing and dropping, and
 * the routes here cover likes and comments, tags, deletion and the media of the user's children.
 * Whatever is sent passes through sentMedia.
 */
import { contentAnswers, personOf } from '../../tools/content.ts';
import { interacted } from '../../tools/interactions.ts';
import { allows, insist, kept, outletParts } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
} from '../../tools/table.ts';

import type { AlbumMedia } from './seed.ts';

export const mediaBase = '/es/api/v1/galleries/media/';

/**
 * Likes are kept under the path of the item, so the key must be built exactly like this, with the
 * closing slash; no entry means that nobody liked it. Each tag holds a profile id, which is
 * replaced by the person.
 */
export function sentMedia(ask: Ask) {
  const { school, user } = ask;
  return ({ tags, ...item }: AlbumMedia) => ({
    ...item,
    url: `https://colegio.example/fotos/${item.id}`,
    liked: (school.likes.get(`${mediaBase}${item.id}/`) ?? []).includes(user.profile.id),
    highlighted: interacted(ask, 'HIGHLIGHTED', 'media', item.id),
    tags: tags.map(({ tagged, ...place }) => ({ ...place, tagged: personOf(school, tagged) })),
  });
}

export const mediaOf = ({ school }: Ask, album: number) =>
  school.albumMedia.filter((item) => item.album === album);

type Order = (one: AlbumMedia, other: AlbumMedia) => number;

/**
 * Without an order each comparison gives 0 and the stored order stays. Sorting touches the new
 * array that mediaOf returns, not the list of the school, and comes before the page is cut.
 */
export function mediaPage(ask: Ask, album: number, order: Order = () => 0) {
  const { results, ...rest } = page(mediaOf(ask, album).sort(order), ask.query);
  return { data: { ...rest, results: results.map(sentMedia(ask)) } };
}

export const mediaForm = form('description', 'publication_date', ...outletParts, 'file@');

export function storedMedia(ask: Ask, album: number) {
  const { school, form: sent } = ask;
  // The empty file is a default for what kept adds, so kept has to come last.
  const item: AlbumMedia = {
    id: nextId(school.albumMedia),
    album,
    video_image: '',
    description: sent.text('description'),
    created_date: new Date().toISOString(),
    tags: [],
    file: '',
    ...kept(ask, 'file'),
  };
  school.albumMedia.push(item);
  return item;
}

/** Takes photos and videos away, and what was said about them. */
export function dropMedia({ school }: Ask, isGone: (item: AlbumMedia) => boolean) {
  // The paths are collected before the items are removed, since comments are tied to them by path.
  // The test runs twice over the list and must give the same result both times.
  const paths = school.albumMedia.filter(isGone).map(({ id }) => `${mediaBase}${id}/`);
  school.albumMedia = school.albumMedia.filter((item) => !isGone(item));
  school.comments = school.comments.filter(({ item }) => !paths.includes(item));
}

export const mediaAnswers: Answers = {
  ...contentAnswers(mediaBase, { like: 'media' }),
  [`GET ${mediaBase}`]: headquarter((ask) => {
    // One tagged child is enough, and a photo with several of them is listed once.
    const children = ask.user.profile.childrens.map(({ id }) => id);
    return ask.school.albumMedia
      .filter(({ tags }) => tags.some(({ tagged }) => children.includes(tagged)))
      .map(sentMedia(ask));
  }),
  [`POST ${mediaBase}:id/tags/`]: headquarter(form('point_x', 'point_y', 'user'), (ask) => {
    const { school, params, form: sent } = ask;
    const { id } = personOf(school, Number(sent.text('user')));
    // The form carries the coordinates as text, while a tag stores numbers.
    const [point_x, point_y] = [sent.text('point_x'), sent.text('point_y')].map(Number);
    const tag = { tagged: id, point_x: point_x!, point_y: point_y! };
    found(school.albumMedia, params.id).tags.push(tag);
    return created({ status: 'success' });
  }),
  [`DELETE ${mediaBase}:id/`]: headquarter(json(), (ask) => {
    insist(allows(ask, 'delete_media'));
    const item = found(ask.school.albumMedia, ask.params.id);
    dropMedia(ask, ({ id }) => id === item.id);
    return deleted;
  }),
};
