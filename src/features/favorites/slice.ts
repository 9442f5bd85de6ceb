/*
 * Keeps the paged list of favorites in step with what happens in other modules. Besides its own
 * pages it listens to the bookmark and deletion successes of the modules that the items come from.
 * Since ids repeat between modules, both kinds of update match on model and id together.
 */
import { pageLoaded } from '@/core/publications/board';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, sameId, withMixed } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Favorite } from './requests';

export interface StateWithFavorites {
  favorites: PagedList<Favorite>;
}

/**
 * The answer holds just the new value; which item it belongs to is known from the params of the
 * request.
 */
interface Marked extends SuccessAction<{ value: boolean }> {
  params: { interaction: string; receiver: string; receiver_id: Id };
}

/**
 * What loses its bookmark stays in the list, so that it can get it back. The items are of the model
 * that the mark names, or of one that shares its name with others.
 */
const bookmarked =
  (model?: Favorite['model']) =>
  (state: PagedList<Favorite>, { data, params }: Marked) => {
    // The same success actions also report other interactions, which must not touch the bookmark.
    if (params.interaction !== 'HIGHLIGHTED') return state;
    const change = { highlighted: data.data.value };
    return {
      ...state,
      data: withMixed(state.data, model ?? params.receiver, params.receiver_id, change),
    };
  };

/**
 * An item goes only if both model and id match: deleting media '2' removes the media item with id
 * 2 and keeps the album with id 2. sameId bridges text and number.
 */
const deleted =
  (model: Favorite['model']) =>
  (state: PagedList<Favorite>, { id }: { id: Id }) => ({
    ...state,
    data: state.data.filter((item) => item.model !== model || !sameId(item.id, id)),
  });

export const favorites = buildReducer<PagedList<Favorite>>(emptyList, {
  [ActionTypes.FAVORITES_REQUEST_SUCCESS]: pageLoaded,
  [ActionTypes.GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked(),
  [ActionTypes.NEWS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked(),
  [ActionTypes.COFFESHOPS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked(),
  [ActionTypes.MAILSHOTS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('mailshot'),
  [ActionTypes.NOTES_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('note'),
  [ActionTypes.GALLERY_ALBUM_DELETE_REQUEST_SUCCESS]: deleted('album'),
  [ActionTypes.GALLERY_MEDIA_DELETE_REQUEST_SUCCESS]: deleted('media'),
  [ActionTypes.NEWS_DELETE_REQUEST_SUCCESS]: deleted('news'),
});
