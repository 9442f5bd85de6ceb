/*
 * Keeps the last page of menus, the open menu and the searched place in the store. Answers of the
 * server arrive as success actions, and each handler returns a new state or the present one. Likes
 * and bookmarks are given changeItem, which reaches both the page and the open menu. A created or
 * edited menu changes only the page; the open menu is replaced when a detail's answer comes.
 */
import { noPlace, placeChosen } from '@/core/publications/board';
import { bookmarked, type ChangeItem, likeMarked } from '@/core/publications/marks';
import type { SearchedPlace } from '@/core/publications/types';
import type { PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { changedIf, withItem, withNewer } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Coffeeshop } from './requests';

/** The menu that a detail shows; empty until it has come. */
export type OpenCoffeeshop = Partial<Coffeeshop>;

interface CoffeeshopsState {
  /** The page that came last; an empty list before the first one. */
  data: PageEnvelope<Coffeeshop> | never[];
  coffeeshop: OpenCoffeeshop;
  location_selected: SearchedPlace;
}

export interface StateWithCoffeeshops {
  coffeeshops: CoffeeshopsState;
}

const initial: CoffeeshopsState = { data: [], coffeeshop: {}, ...noPlace };

/**
 * Before the first page, data is a bare empty array without results, and the same state object is
 * returned, so a menu created then is not added. Otherwise the page's other fields are kept and
 * only its results change.
 */
const changeResults = (
  state: CoffeeshopsState,
  change: (menus: Coffeeshop[]) => Coffeeshop[],
): CoffeeshopsState =>
  'results' in state.data
    ? { ...state, data: { ...state.data, results: change(state.data.results) } }
    : state;

/**
 * The page and the open menu are separate copies of what may be the same menu, so a change has to
 * be made in both or they would differ.
 */
const changeItem: ChangeItem<CoffeeshopsState> = (state, id, change) => ({
  ...changeResults(state, (menus) => withItem(menus, id, change)),
  coffeeshop: changedIf(state.coffeeshop, id, change),
});

export const coffeeshops = buildReducer<CoffeeshopsState>(initial, {
  // The new page takes the place of the former one; pages are not joined here.
  [ActionTypes.COFFEESHOPS_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<PageEnvelope<Coffeeshop>>,
  ) => ({ ...state, data: data.data }),
  // There is room for one open menu only, so the answer for a second detail overwrites that of the
  // first.
  [ActionTypes.COFFEESHOPS_DETAIL_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<Coffeeshop>,
  ) => ({ ...state, coffeeshop: data.data }),
  [ActionTypes.COFFEESHOPS_NEW_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Coffeeshop>) =>
    changeResults(state, (menus) => [data.data, ...menus]),
  [ActionTypes.COFFEESHOPS_UPDATE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Coffeeshop>) =>
    changeResults(state, (menus) => withNewer(menus, data.data)),
  [ActionTypes.COFFEESHOPS_LIKE_REQUEST_SUCCESS]: likeMarked('coffeeshop', changeItem),
  [ActionTypes.COFFESHOPS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('coffeeshop', changeItem),
  [ActionTypes.COFFEESHOPS_LOCATION]: placeChosen,
  // Drops the page, the open menu and the place together.
  [ActionTypes.COFFEESHOPS_CLEAR]: () => initial,
});
