/*
 * Holds the loaded offers of the board, the one open in a detail and the id selected last. Most
 * actions are answered by reducers shared with other publications. What is particular to this
 * slice is that an offer can be held twice, as a row and as the open one, and that the count of
 * openings survives a clearing.
 */
import {
  type Board,
  emptyBoard,
  type InstanceBoard,
  instanceChosen,
  itemCreated,
  itemUpdated,
  pageLoaded,
  placeChosen,
} from '@/core/publications/board';
import { bookmarked, type ChangeItem, likeMarked, seen } from '@/core/publications/marks';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { changedIf, withItem } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { WorkOffer } from './requests';

/** The offer that a detail shows; empty until it has come. */
export type OpenWorkOffer = Partial<WorkOffer>;

interface WorkOffersState extends Board<WorkOffer>, InstanceBoard {
  /** The id of the offer that was opened last from the list. */
  selected: Id | null;
  workoffer: OpenWorkOffer;
}

export interface StateWithWorkOffers {
  workoffers: WorkOffersState;
}

const initial: WorkOffersState = {
  ...emptyBoard,
  selected: null,
  workoffer: {},
  instance: null,
  openings: 0,
};

/**
 * Applies one change to both places where an offer may be held. A mark on offer 7 changes its row
 * and, if 7 is also the open one, the detail; with offer 5 open, only the row changes.
 */
const changeItem: ChangeItem<WorkOffersState> = (state, id, change) => ({
  ...state,
  data: withItem(state.data, id, change),
  workoffer: changedIf(state.workoffer, id, change),
});

export const workoffers = buildReducer<WorkOffersState>(initial, {
  [ActionTypes.WORKOFFERS_REQUEST_SUCCESS]: pageLoaded,
  [ActionTypes.WORKOFFERS_SELECTED]: (state, { workoffer_id }: { workoffer_id: Id }) => ({
    ...state,
    selected: workoffer_id,
  }),
  // The open offer is replaced as a whole, while its row only gets the viewed mark, so the list
  // shows it as seen without loading again.
  [ActionTypes.WORKOFFERS_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<WorkOffer>) => ({
    ...state,
    data: withItem(state.data, data.data.id, { viewed: true }),
    workoffer: data.data,
  }),
  [ActionTypes.WORKOFFERS_NEW_REQUEST_SUCCESS]: itemCreated,
  [ActionTypes.WORKOFFERS_UPDATE_REQUEST_SUCCESS]: itemUpdated,
  [ActionTypes.NEWS_LIKE_REQUEST_SUCCESS]: likeMarked('new', changeItem),
  [ActionTypes.WORKOFFERS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('news', changeItem),
  [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('news', changeItem),
  [ActionTypes.WORKOFFERS_LOCATION]: placeChosen,
  [ActionTypes.SET_WORK_OFFER_INSTANCE]: instanceChosen(initial),
  // Everything is reset except openings, which counts on. The list screen has it in its key: if it
  // fell back to 0, the key could stay the same and the board would not load again.
  [ActionTypes.WORKOFFERS_CLEAR]: ({ openings }) => ({ ...initial, openings: openings + 1 }),
});
