/*
 * Keeps the paged list of links in the store. Shared board reducers handle loading, changing and
 * deleting, and a created link is handled here.
 */
import { itemDeleted, itemUpdated, pageLoaded } from '@/core/publications/board';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { LinkRecord } from './requests';

type LinksState = PagedList<LinkRecord>;

export interface StateWithLinks {
  links: LinksState;
}

export const links = buildReducer<LinksState>(emptyList, {
  [ActionTypes.LINKS_REQUEST_SUCCESS]: pageLoaded,
  // The outer `data` is the server's answer and the inner one the record. The link goes to the end
  // of a new array: [A, B] becomes [A, B, C], and the old state is not altered.
  [ActionTypes.LINKS_CREATE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<LinkRecord>) => ({
    ...state,
    data: [...state.data, data.data],
  }),
  [ActionTypes.LINKS_UPDATE_REQUEST_SUCCESS]: itemUpdated,
  [ActionTypes.LINKS_DELETE_REQUEST_SUCCESS]: itemDeleted,
});
