/*
 * Keeps the news board, the open item, the categories and the home items in the store. Successful
 * requests arrive as actions, and the shared board and mark helpers work out most of the next
 * state. The list and the open item are separate copies, so marks go through `changeItem`, which
 * updates both.
 */
import {
  type Board,
  emptyBoard,
  itemCreated,
  itemDeleted,
  itemUpdated,
  pageLoaded,
  placeChosen,
} from '@/core/publications/board';
import { bookmarked, type ChangeItem, likeMarked, seen } from '@/core/publications/marks';
import type { NewsCategory } from '@/core/publications/requests';
import type { PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';
import { ActionTypes } from '@/core/store/actionTypes';
import { changedIf, withItem } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { NewsItem } from './requests';

/** The item that a detail shows; empty until it has come. */
export type OpenNews = Partial<NewsItem>;

interface NewsState extends Board<NewsItem> {
  /** The board whose items these are; null for the school's default one. */
  instance: ModuleInstance;
  new: OpenNews;
}

export interface StateWithNews {
  news: NewsState;
}

/**
 * `instance` comes from the context of `getNewsBoard`; `getNewsPage` sends the same action without
 * one.
 */
type PageOfBoard = SuccessAction<PageEnvelope<NewsItem>, { instance?: ModuleInstance }>;

/**
 * Without both updates, a like given in the detail would be missing in the list behind it.
 */
const changeItem: ChangeItem<NewsState> = (state, id, change) => ({
  ...state,
  data: withItem(state.data, id, change),
  new: changedIf(state.new, id, change),
});

export const news = buildReducer<NewsState>(
  { ...emptyBoard, instance: null, new: {} },
  {
    // A missing instance counts as null, the default board. Storing it with the page lets the list
    // screen recognise items of another board.
    [ActionTypes.NEWS_REQUEST_SUCCESS]: (state, { instance = null, ...answer }: PageOfBoard) => ({
      ...pageLoaded(state, answer),
      instance,
    }),
    [ActionTypes.NEWS_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<NewsItem>) => ({
      ...state,
      new: data.data,
    }),
    [ActionTypes.NEWS_NEW_REQUEST_SUCCESS]: itemCreated,
    [ActionTypes.NEWS_UPDATE_REQUEST_SUCCESS]: itemUpdated,
    [ActionTypes.NEWS_DELETE_REQUEST_SUCCESS]: itemDeleted,
    [ActionTypes.NEWS_LIKE_REQUEST_SUCCESS]: likeMarked('new', changeItem),
    [ActionTypes.NEWS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('news', changeItem),
    [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('news', changeItem),
    [ActionTypes.NEWS_LOCATION]: placeChosen,
  },
);

export const news_categories = buildReducer<{ data: NewsCategory[] }>(
  { data: [] },
  {
    [ActionTypes.NEWS_CATEGORIES_REQUEST_SUCCESS]: (
      _,
      { data }: SuccessAction<NewsCategory[]>,
    ) => ({ data: data.data }),
  },
);

/** What variant 2 of `getNews` brings. */
export const news_home = buildReducer<{ data: NewsItem[] }>(
  { data: [] },
  {
    // Each answer replaces the former items; pages do not add up here.
    [ActionTypes.NEWS_HOME_REQUEST_SUCCESS]: (
      _,
      { data }: SuccessAction<PageEnvelope<NewsItem>>,
    ) => ({ data: data.data.results }),
  },
);
