/*
 * Holds the yearbooks, the media of the selected one and the files waiting for upload. Selecting a
 * yearbook decides whose media may enter the state, so a selection has to come before the media
 * request whose answer should be kept. Marks and deletions made in the gallery's viewer are
 * applied to the same media list.
 */
import type { MediaItem, NewMedia } from '@/core/media/types';
import { mediaAdded, mediaRemoved, mediaUpdated } from '@/core/media/waiting';
import { itemDeleted } from '@/core/publications/board';
import { type ChangeItem, changeListed, marked } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import {
  emptyList,
  once,
  type PagedList,
  sameId,
  withItem,
  without,
  withPage,
} from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Yearbook } from './requests';

interface YearbooksState {
  data: Yearbook[];
  /** The yearbook that is open, or was last. */
  selected: Id | null;
  /** Its photos and videos. */
  media: PagedList<MediaItem>;
  /** The files that wait for their upload, each to its yearbook. */
  album_media_new: NewMedia[];
}

export interface StateWithYearbooks {
  yearbooks: YearbooksState;
}

const initial: YearbooksState = {
  data: [],
  selected: null,
  media: emptyList,
  album_media_new: [],
};

/**
 * Tells the shared marking reducer where media items live in this state; the pagination beside
 * them stays as it is.
 */
const changeMedia: ChangeItem<YearbooksState> = (state, id, change) => ({
  ...state,
  media: { ...state.media, data: withItem(state.media.data, id, change) },
});

export const yearbooks = buildReducer<YearbooksState>(initial, {
  [ActionTypes.YEARBOOK_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Yearbook[]>) => ({
    ...state,
    data: data.data,
  }),
  // Removes an earlier copy before appending the new one, so the id stays single in the list. A
  // yearbook that was already listed moves to the end.
  [ActionTypes.YEARBOOK_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Yearbook>) => ({
    ...state,
    data: [...without(state.data, [data.data.id]), data.data],
  }),
  [ActionTypes.YEARBOOK_NEW_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Yearbook>) => ({
    ...state,
    data: [data.data, ...state.data],
  }),
  // Selecting the same yearbook again, even as '6' instead of 6, keeps its media; another one
  // starts from an empty list.
  [ActionTypes.YEARBOOK_SELECTED]: (state, { yearbook }: { yearbook: Id }) => ({
    ...state,
    selected: yearbook,
    media: sameId(state.selected, yearbook) ? state.media : emptyList,
  }),
  [ActionTypes.YEARBOOK_MEDIA_REQUEST_SUCCESS]: (
    state,
    { yearbook, data }: SuccessAction<PageEnvelope<MediaItem>, { yearbook: Id }>,
  ) => {
    // An answer can arrive after the user has moved to another yearbook; it is dropped here, or
    // its photos would show under the wrong one.
    if (!sameId(state.selected, yearbook)) return state;
    const media = withPage(state.media, data.data);
    // Pages can overlap when items shift between requests. Page 1 with id 2 and page 2 with ids 2
    // and 3 give 2 and 3, not 2 twice.
    return { ...state, media: { ...media, data: once(media.data, ({ id }) => id) } };
  },
  [ActionTypes.YEARBOOK_INTERACTION_SOCIAL_REQUEST_SUCCESS]: marked('album', changeListed),

  // The viewer is the gallery's, and so are its answers.
  [ActionTypes.GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS]: marked('media', changeMedia),
  [ActionTypes.GALLERY_MEDIA_DELETE_REQUEST_SUCCESS]: (state, deleted: { id: Id }) => {
    const media = itemDeleted(state.media, deleted);
    // Counts what really left the loaded list, so a deletion that matches nothing here gives 0 and
    // leaves the album's count alone.
    const gone = state.media.data.length - media.data.length;
    // With 7 photos and one removed the count becomes 6. A yearbook without a count takes gone as
    // its default and ends at 0 rather than NaN.
    const data = withItem(state.data, state.selected, ({ photos_in_album = gone }) => ({
      photos_in_album: photos_in_album - gone,
    }));
    return { ...state, data, media };
  },

  [ActionTypes.YEARBOOK_SET_ALBUM_MEDIA_ADD]: mediaAdded,
  [ActionTypes.YEARBOOK_MEDIA_UPDATE_DESCRIPTIONS]: mediaUpdated,
  [ActionTypes.YEARBOOK_MEDIA_FOUND]: mediaUpdated,
  [ActionTypes.YEARBOOK_MEDIA_REMOVE]: mediaRemoved,
  [ActionTypes.YEARBOOK_MEDIA_ADD_REQUEST_SUCCESS]: mediaRemoved,
});
