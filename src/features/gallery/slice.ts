/*
 * Keeps albums, the media of one album, the files that wait for upload and the lists that a viewer
 * pages through. Two reducers listen to some of the same actions: when a photo is deleted, liked
 * or marked, one changes the gallery's lists and the other the viewer's pages, because each holds
 * its own. Changes to a single item go through helpers that take an id and a change, and the
 * marking reducers are built from these. Media of just one album are held at a time, so `inAlbum`
 * compares the ids before it gives them out.
 */
import { newestFirst } from '@/core/dates';
import type { MediaItem, MediaTag, NewMedia } from '@/core/media/types';
import { changeWaiting, mediaAdded, mediaRemoved, mediaUpdated } from '@/core/media/waiting';
import { itemCreated, itemDeleted, pageLoaded } from '@/core/publications/board';
import { type ChangeItem, likeMarked, marked } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import {
  changedIf,
  emptyList,
  once,
  type PagedList,
  sameId,
  withItem,
  without,
  withPage,
} from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Album } from './requests';

/** The album that a detail shows; empty until it has come. */
export type OpenAlbum = Partial<Album>;

interface AlbumMedia extends PagedList<MediaItem> {
  /**
   * Null until a page of some album has come. A page of another album replaces this id together
   * with the list.
   */
  album: Id | null;
}

interface GalleryState extends PagedList<Album> {
  album: OpenAlbum;
  /** The media of the album whose media were asked for last. */
  media: AlbumMedia;
  /** The photos and videos with the user's children. */
  gallery_childs: MediaItem[];
  /** The files that wait for their upload. */
  album_media_new: NewMedia[];
}

interface PreviewState {
  pages: { id: Id; items: MediaItem[] }[];
}

export interface StateWithGallery {
  gallery: GalleryState;
  preview: PreviewState;
}

/** The media of an album; none as long as another one's are held. */
export const inAlbum = ({ media }: GalleryState, album?: Id): PagedList<MediaItem> =>
  sameId(media.album, album) ? media : emptyList;

/** Whether the user likes a photo or video that the viewer holds. */
export const isLiked = ({ preview }: Pick<StateWithGallery, 'preview'>, media: Id) =>
  preview.pages.some(({ items }) => items.some(({ id, liked }) => liked && sameId(id, media)));

/**
 * The same album can be held twice, as a row of the list and as the open detail, so both get the
 * change. The id goes to `changedIf` as well, since the detail can show another album or still be
 * empty.
 */
const changeAlbum: ChangeItem<GalleryState> = (state, id, change) => ({
  ...state,
  data: withItem(state.data, id, change),
  album: changedIf(state.album, id, change),
});

type ChangeList<Item> = (items: Item[]) => Item[];

/**
 * A photo can stand in the album and among those with the user's children, so both lists get the
 * same change. The pagination and the album's id stay as they are.
 */
const changeLists = (state: GalleryState, change: ChangeList<MediaItem>): GalleryState => ({
  ...state,
  media: { ...state.media, data: change(state.media.data) },
  gallery_childs: change(state.gallery_childs),
});

const changeMedia: ChangeItem<GalleryState> = (state, id, change) =>
  changeLists(state, (items) => withItem(items, id, change));

/**
 * Needs both a stored id and no tags left; missing tags count as none. A file with `media_id` 5
 * and one tag left still waits, and so does a file without an id that has no tags.
 */
const isDone = ({ media_id, tags = [] }: NewMedia) => media_id !== undefined && tags.length === 0;

/** What was added while an upload ran still waits. */
const withoutDone = (state: GalleryState) =>
  changeWaiting(state, (files) => files.filter((file) => !isDone(file)));

type OfAlbum<Data> = SuccessAction<Data, { album: Id; key: number }>;

const initial: GalleryState = {
  ...emptyList,
  album: {},
  media: { ...emptyList, album: null },
  gallery_childs: [],
  album_media_new: [],
};

const markAlbum = marked('album', changeAlbum);
const markMedia = marked('media', changeMedia);

export const gallery = buildReducer<GalleryState>(initial, {
  [ActionTypes.GALLERY_REQUEST_SUCCESS]: pageLoaded,
  [ActionTypes.GALLERY_ALBUM_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Album>) => ({
    ...state,
    album: data.data,
  }),
  [ActionTypes.GALLERY_ALBUM_DETAIL_MEDIA_REQUEST_SUCCESS]: (
    state,
    { data, album }: OfAlbum<PageEnvelope<MediaItem>>,
  ) => {
    // A page is joined only to media of its own album. With album 3 held and a page of album 7
    // coming in, `inAlbum` gives the empty list, the page starts a new one and `album` becomes 7.
    const media = withPage(inAlbum(state, album), data.data);
    // What was added meanwhile comes again with the last page.
    return { ...state, media: { ...media, data: once(media.data, ({ id }) => id), album } };
  },
  [ActionTypes.GALLERY_MEDIA_REQUEST_SUCCESS]: (state, { data }: SuccessAction<MediaItem[]>) => ({
    ...state,
    gallery_childs: data.data,
  }),
  // `sort` works in place, so it gets a copy; otherwise the array in the old state would change
  // too.
  [ActionTypes.GALLERY_ALBUM_MEDIA_SELECTED]: (state) => ({
    ...state,
    media: { ...state.media, data: [...state.media.data].sort(newestFirst) },
  }),
  [ActionTypes.GALLERY_ALBUM_NEW_REQUEST_SUCCESS]: itemCreated,
  [ActionTypes.GALLERY_ALBUM_DELETE_REQUEST_SUCCESS]: itemDeleted,
  [ActionTypes.GALLERY_MEDIA_DELETE_REQUEST_SUCCESS]: (state, { id }: { id: Id }) =>
    changeLists(state, (items) => without(items, [id])),
  // The second marker works on the result of the first, so neither loses the other's change. The
  // type `never` lets the action be passed to both, whatever each of them expects.
  [ActionTypes.GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS]: (state, action: never) =>
    markMedia(markAlbum(state, action), action),
  [ActionTypes.GALLERY_ALBUM_LIKE_REQUEST_SUCCESS]: likeMarked('album', changeAlbum),
  [ActionTypes.GALLERY_MEDIA_LIKE_REQUEST_SUCCESS]: likeMarked('media', changeMedia),

  // Drops the files that wait for this album and keeps those of other albums.
  [ActionTypes.GALLERY_ALBUM_MEDIA_OPEN]: (state, { album }: { album: Id }) =>
    changeWaiting(state, (files) => files.filter((file) => !sameId(file.album, album))),
  [ActionTypes.GALLERY_ALBUM_MEDIA_ADD]: mediaAdded,
  [ActionTypes.GALLERY_ALBUM_MEDIA_REMOVE]: mediaRemoved,
  [ActionTypes.GALLERY_ALBUM_MEDIA_UPDATE]: mediaUpdated,
  // The waiting file is found by `key`, as it has no id before the server answers. It stays in the
  // list with its new `media_id`, so that its tags can still be sent and a later try does not
  // upload it again.
  [ActionTypes.GALLERY_ALBUM_MEDIA_ADD_REQUEST_SUCCESS]: (
    state,
    { data: { data: added }, album, key }: OfAlbum<MediaItem>,
  ) => {
    const { media } = state;
    // The answer can come while another album is held, or none; then only the waiting file changes
    // and the list of media stays untouched.
    const isOpen = sameId(media.album, album);
    return {
      ...changeWaiting(state, (files) =>
        files.map((file) => (file.key === key ? { ...file, media_id: added.id } : file)),
      ),
      media: isOpen ? { ...media, data: [...media.data, added] } : media,
    };
  },
  // Takes the sent tag off its file. Tags are compared with `!==`, so a tag that is an object must
  // be the very one that waits here, not an equal copy.
  [ActionTypes.GALLERY_MEDIA_ADD_TAGS_REQUEST_SUCCESS]: (
    state,
    { media, tag }: { media: Id; tag: MediaTag },
  ) =>
    changeWaiting(state, (files) =>
      files.map((file) =>
        sameId(file.media_id, media)
          ? { ...file, tags: file.tags?.filter((one) => one !== tag) }
          : file,
      ),
    ),
  [ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_SUCCESS]: withoutDone,
  [ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_FAILURE]: withoutDone,
});

/**
 * The same photo can be in several pages, so the change runs over each of them. Ids and order
 * stay.
 */
const changePages = ({ pages }: PreviewState, change: ChangeList<MediaItem>): PreviewState => ({
  pages: pages.map((page) => ({ ...page, items: change(page.items) })),
});

const changePreview: ChangeItem<PreviewState> = (state, id, change) =>
  changePages(state, (items) => withItem(items, id, change));

/** The lists that the older viewer shows, by the ids with which it is opened. */
export const preview = buildReducer<PreviewState>(
  { pages: [] },
  {
    // A list handed over again replaces the older one and moves to the end, so an id occurs once:
    // with pages 3 and 7, adding 3 gives 7, 3.
    [ActionTypes.PREVIEW_ADD_ITEMS]: ({ pages }, { id, items }: PreviewState['pages'][number]) => ({
      pages: [...pages.filter((page) => !sameId(page.id, id)), { id, items }],
    }),
    // A page that loses its last item stays as an empty list, which the viewer takes as its sign
    // to leave.
    [ActionTypes.GALLERY_MEDIA_DELETE_REQUEST_SUCCESS]: (state, { id }: { id: Id }) =>
      changePages(state, (items) => without(items, [id])),
    [ActionTypes.GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS]: marked('media', changePreview),
    [ActionTypes.GALLERY_MEDIA_LIKE_REQUEST_SUCCESS]: likeMarked('media', changePreview),
  },
);
