/*
 * Keeps the list of contents, the id of the opened one and the chosen kind of file, each changed
 * by its own action while the others are carried over.
 */
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { without } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { ContentItem, ContentKind } from './requests';

interface ContentsState {
  data: ContentItem[];
  /**
   * Null until a content is selected. A deletion changes only the list, so this can still hold the
   * id of an item that is gone.
   */
  selected: Id | null;
  menu_selected: ContentKind;
}

export interface StateWithContents {
  contents: ContentsState;
}

export const contents = buildReducer<ContentsState>(
  { data: [], selected: null, menu_selected: { id: '', title: '' } },
  {
    // The list is replaced, not merged: the action's data is the answer, and the list is the data
    // inside it.
    [ActionTypes.CONTENTS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<ContentItem[]>) => ({
      ...state,
      data: data.data,
    }),
    [ActionTypes.CONTENTS_DELETE_REQUEST_SUCCESS]: (state, { id }: { id: Id }) => ({
      ...state,
      data: without(state.data, [id]),
    }),
    [ActionTypes.CONTENTS_SELECTED]: (state, { selected }: Pick<ContentsState, 'selected'>) => ({
      ...state,
      selected,
    }),
    [ActionTypes.CONTENTS_MENU_SELECTED]: (
      state,
      { menu_selected }: Pick<ContentsState, 'menu_selected'>,
    ) => ({ ...state, menu_selected }),
  },
);
