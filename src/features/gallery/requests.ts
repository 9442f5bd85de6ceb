/*
 * Describes the gallery's server requests and the plain actions for files that wait for upload.
 * Each request names its action, its address, the form it sends and how the answer is read;
 * `context` carries along what the answer may not repeat, such as the album a page belongs to. A
 * new album is created first, then its files are added, and tags follow one by one, since they
 * need the id that the server gave the uploaded file.
 */
import { type AlbumDraft, draftParts } from '@/core/media/albumForm';
import type { AlbumItem, MediaItem, MediaTag, NewMedia } from '@/core/media/types';
import { addMediaRequest, newMedia } from '@/core/media/waiting';
import { RouteNames } from '@/core/navigation/routeNames';
import {
  likeRequest,
  pickedPart,
  publicationOf,
  publicationsOf,
} from '@/core/publications/requests';
import type { FormMedia } from '@/core/publications/types';
import { confirmation, itemOf, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { MediaFile } from '@/platform/gallery';

const { GALLERY, GALLERY_MEDIA } = APIRoutes;

export interface Album extends AlbumItem {
  /** Where the pictures were taken. */
  location?: string;
  tags?: string[];
  created_by?: { id: Id };
}

export const getGallery = request('GALLERY', (page = 1) => ({
  get: `${GALLERY}?page=${page}`,
  take: publicationsOf<Album>,
  latest: true,
}));

export const getGalleryAlbumDetail = request('GALLERY_ALBUM_DETAIL', (album: Id) => ({
  get: `${GALLERY}${album}/`,
  take: publicationOf<Album>,
  latest: true,
}));

/** A page of an album's media. The server lets `first_media` stand on the first one. */
export const getGalleryAlbumDetailMedia = request(
  'GALLERY_ALBUM_DETAIL_MEDIA',
  (album: Id, page = 1, first_media?: Id) => ({
    get:
      `${GALLERY}${album}/media/?page=${page}` +
      (first_media === undefined ? '' : `&first_media=${first_media}`),
    take: publicationsOf<MediaItem>,
    latest: true,
    context: { album },
  }),
);

/** The photos and videos in which the user's children are tagged. */
export const getGalleryMedia = request('GALLERY_MEDIA', () => ({
  get: GALLERY_MEDIA,
  take: listOf<MediaItem>,
}));

/** An album as its author has written it, with its audience as JSON texts. */
export interface AlbumForm extends AlbumDraft {
  /**
   * Null when no picture was chosen; `finished` then sets `home_image_add` to false.
   */
  home_image: FormMedia | null;
  home_image_add: boolean;
  /**
   * Present even when nobody was chosen: `globals` is then '[]' and `routes_transport` is
   * '{"routes":[]}'.
   */
  globals: string;
  routes_transport: string;
  /** Groups and single persons, when some were chosen. */
  groups_receiver?: string;
  /**
   * Undefined when no free groups were chosen.
   */
  groups_free_asociation_receiver?: string;
}

/**
 * Some fields are sent under other names: `routes_transport` as 'routes' and `groups_receiver` as
 * 'groups'. The two optional ones are spread from `when`, so an undefined value adds no part to
 * the form.
 */
export const postGalleryAlbumCreate = request(
  'GALLERY_ALBUM_NEW',
  (form: AlbumForm, signal?: AbortSignal) => ({
    post: GALLERY,
    changes: RouteNames.GALLERY,
    signal,
    form: [
      ...draftParts(form, pickedPart('home_image', form.home_image, form.home_image_add)),
      ['globals', form.globals],
      ['routes', form.routes_transport],
      ...when(form.groups_receiver, ['groups', form.groups_receiver]),
      ...when(form.groups_free_asociation_receiver, [
        'groups_free_asociation',
        form.groups_free_asociation_receiver,
      ]),
    ],
    take: publicationOf<Album>,
  }),
);

/**
 * For album 5 the file goes to 'album/5/media/' below the gallery's address.
 */
export const postGalleryAlbumAddMedia = addMediaRequest(
  'GALLERY_ALBUM_MEDIA_ADD',
  GALLERY,
  itemOf<MediaItem>,
);

/**
 * Sends a single tag, so one refusal does not affect the others: if 8 is accepted and 9 refused,
 * only 9 has to be sent again. The context tells which tag of which media an answer belongs to.
 */
export const postGalleryMediaAddTags = request(
  'GALLERY_MEDIA_ADD_TAGS',
  (media: Id, tag: MediaTag, signal?: AbortSignal) => ({
    post: `${GALLERY_MEDIA}${media}/tags/`,
    signal,
    form: [
      ['point_x', tag.locationX],
      ['point_y', tag.locationY],
      ['user', tag.id],
    ],
    context: { media, tag },
  }),
);

/**
 * The id is put in the context because a deletion can be answered without a body.
 */
export const deleteAlbum = request('GALLERY_ALBUM_DELETE', (id: Id) => ({
  delete: `${GALLERY}${id}/`,
  take: confirmation,
  changes: RouteNames.GALLERY,
  json: {},
  context: { id },
}));

/**
 * Has the same context as `deleteAlbum`; only the action's name tells whether id 2 means a media
 * item or an album.
 */
export const deleteMedia = request('GALLERY_MEDIA_DELETE', (id: Id) => ({
  delete: `${GALLERY_MEDIA}${id}/`,
  take: confirmation,
  changes: RouteNames.GALLERY,
  json: {},
  context: { id },
}));

/**
 * Called with the id and the wanted state, so `likeMedia(2, true)` likes and `false` takes the
 * like back.
 */
export const likeMedia = likeRequest(
  'GALLERY_MEDIA_LIKE',
  GALLERY_MEDIA,
  'media',
  (id) => `${GALLERY_MEDIA}${id}/like/`,
);

/** Begins a new list of files to upload to an album. */
export const albumMediaOpen = (album: Id) => ({
  type: ActionTypes.GALLERY_ALBUM_MEDIA_OPEN,
  album,
});

/**
 * The picked file is wrapped by `newMedia` first, which gives the entry the `key` that removing
 * and updating refer to.
 */
export const albumMediaAdd = (media: MediaFile, album?: Id) => ({
  type: ActionTypes.GALLERY_ALBUM_MEDIA_ADD,
  media: newMedia(media, album),
});

/**
 * Takes the key of the waiting entry, not a media id, as a file that has not been uploaded has no
 * id from the server.
 */
export const albumMediaRemove = (key: number) => ({
  type: ActionTypes.GALLERY_ALBUM_MEDIA_REMOVE,
  key,
});

/** Changes what is known of a file that waits for its upload. */
export const albumMediaUpdate = (
  key: number,
  change: Partial<Pick<NewMedia, 'description' | 'tags' | 'unsure'>>,
) => ({ type: ActionTypes.GALLERY_ALBUM_MEDIA_UPDATE, key, change });

/** Puts the newest of the open album's media first. */
export const albumMediaSelected = () => ({ type: ActionTypes.GALLERY_ALBUM_MEDIA_SELECTED });
