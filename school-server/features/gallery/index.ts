/*
 * Serves the albums of the gallery and joins in the routes for their photos and videos. Reading
 * goes through albumsOf, which keeps what the user may see, newest first; sentAlbum then shapes
 * each album for the app. The same two feed the timeline and the recent items, while favorites
 * goes on from the visible albums to their media. Creating an album first separates single persons
 * from groups in the sent form.
 */
import type { Banner, BadgeCounter } from '../../people/people.ts';
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import { contentAnswers } from '../../tools/content.ts';
import {
  allows,
  announce,
  audienceOf,
  countsOpened,
  drafted,
  insist,
  kept,
  newestFirst,
  outletParts,
  personal,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  Form,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  remove,
} from '../../tools/table.ts';

import {
  dropMedia,
  mediaAnswers,
  mediaBase,
  mediaForm,
  mediaOf,
  mediaPage,
  sentMedia,
  storedMedia,
} from './media.ts';
import type { Album, AlbumMedia } from './seed.ts';

export { conversations, seed } from './seed.ts';

const base = '/es/api/v2/galleries/album/';
const board = { path: base, receiver: 'album', counter: 'albums' };

export const counters: BadgeCounter[] = [{ model: 'albums', instance: null, dcount: 2 }];

export const banners: Banner[] = [{ screen: 'gallery', image: '/media/banners/gallery.svg' }];

export const permissions: Permissions = {
  add_album: staff,
  add_media: staff,
  can_download_image_gallery: everybody,
  can_download_video_gallery: everybody,
  can_share_outside_gallery: staff,
  change_media: staff,
  delete_album: staff,
  delete_media: staff,
  share_album: [...staff, 'parent'],
  share_media: [...staff, 'parent'],
  you_can_tag_media: staff,
};

export const liked = { album: base, media: mediaBase };

/**
 * Takes the request first and the album second, so that it can be handed to map. The title leaves
 * as name, body and instance are left out, and the photos are counted anew on each call.
 */
const sentAlbum = (ask: Ask) => (album: Album) => {
  const { title, body, instance, ...item } = personal(ask, board, album);
  return {
    ...item,
    name: title,
    created_by: { id: album.created_by },
    photos_in_album: mediaOf(ask, album.id).length,
  };
};

const albumsOf = (ask: Ask) => visible(ask, ask.school.albums).sort(newestFirst);

/**
 * The search covers visible albums alone, so one that is hidden from the user is treated like an
 * unknown id.
 */
const openAlbum = (ask: Ask) => found(albumsOf(ask), ask.params.id);

export const timeline = (ask: Ask) =>
  albumsOf(ask).map((item) => ({ ...sentAlbum(ask)(item), model: 'album' }));

/**
 * Media count here only through an album that the user can see. Choosing the highlighted ones is
 * left to the reader of this list.
 */
export const favorites = (ask: Ask) =>
  albumsOf(ask)
    .flatMap(({ id }) => mediaOf(ask, id))
    .map((item) => ({ ...sentMedia(ask)(item), model: 'media' }));

export const opened = { album: countsOpened(board, ({ albums }) => albums) };

export const recents = (ask: Ask) =>
  albumsOf(ask)
    .slice(0, 2)
    .map((album) => ({ ...sentAlbum(ask)(album), model: 'album' }));

/** The audience of an album holds its single persons among the groups. */
function addressed(ask: Ask) {
  // An empty text is read as an empty object, which gives no groups and no persons.
  const { groups: chosen = [] } = JSON.parse(ask.form.text('groups') || '{}') as {
    groups?: { id: number; username?: string }[];
  };
  // An entry with a username is a person, the others are groups. From ids 5 and 9, where 9 has a
  // username, the form keeps group 5 and persons becomes [9].
  const groups = JSON.stringify({ groups: chosen.filter(({ username }) => !username) });
  // The parts are copied and put into a new Form, so the request that came in keeps its own
  // groups.
  const parts = ask.form.parts.map((part) =>
    part.name === 'groups' ? { ...part, value: groups } : part,
  );
  return {
    ask: { ...ask, form: new Form(parts) },
    persons: chosen.filter(({ username }) => username).map(({ id }) => id),
  };
}

function createAlbum(sent: Ask) {
  // The right is checked before the form is parsed or anything is stored.
  insist(allows(sent, 'add_album'));
  const { ask, persons } = addressed(sent);
  const { school, form: texts } = ask;
  // The order of the spreads matters: drafted gives the base, the members after it replace its
  // values, and kept comes last so that stored images win over the empty texts.
  const album: Album = {
    ...drafted(ask, nextId(school.albums), ''),
    title: texts.text('name'),
    audience: audienceOf(ask, persons),
    location: texts.text('location'),
    tags: JSON.parse(texts.text('tags')) as string[],
    cover_image: '',
    home_image: '',
    ...kept(ask, 'cover_image', 'home_image'),
  };
  school.albums.push(album);
  announce(ask, board, album);
  return created(sentAlbum(ask)(album));
}

export const answers: Answers = {
  ...contentAnswers(base, { like: 'album' }),
  ...mediaAnswers,
  [`GET ${base}?page`]: headquarter((ask) => {
    // The page is cut before the albums are shaped, so photos are counted just for those that are
    // sent.
    const { results, ...rest } = page(albumsOf(ask), ask.query);
    return { data: { ...rest, results: results.map(sentAlbum(ask)) } };
  }),
  [`GET ${base}:id/`]: headquarter((ask) => sentAlbum(ask)(openAlbum(ask))),
  [`GET ${base}:id/media/?page&first_media?`]: headquarter((ask) => {
    // Gives 1 for the wanted item and 0 for others. With first_media 7003, comparing 7003 to 7001
    // gives 0 - 1, which puts 7003 in front; the rest tie and keep their order, as sort is stable.
    const isFirst = (item: AlbumMedia) => Number(String(item.id) === ask.query.first_media);
    return mediaPage(ask, openAlbum(ask).id, (one, other) => isFirst(other) - isFirst(one));
  }),
  [`POST ${base}`]: headquarter(
    form(
      'name',
      'description',
      'location',
      'tags',
      'cover_image@?',
      'home_image@?',
      'publication_date',
      'published',
      ...outletParts,
      'globals',
      'routes',
      'groups?',
      'groups_free_asociation?',
    ),
    createAlbum,
  ),
  [`POST ${base}:id/media/`]: headquarter(mediaForm, (ask) => {
    // Two conditions hold for adding: the right itself, and an album that the user can see.
    insist(allows(ask, 'add_media'));
    return created(sentMedia(ask)(storedMedia(ask, openAlbum(ask).id)));
  }),
  [`DELETE ${base}:id/`]: headquarter(json(), (ask) => {
    // The right is not enough; the album must also be the user's own.
    const { id, created_by } = openAlbum(ask);
    insist(allows(ask, 'delete_album') && created_by === ask.user.profile.id);
    // The media go along with their album, as they point to it by id and would otherwise stay
    // behind without one.
    dropMedia(ask, ({ album }) => album === id);
    return remove(ask.school.albums, id);
  }),
};
