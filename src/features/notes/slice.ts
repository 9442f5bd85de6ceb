/*
 * Keeps the list of notes and the state of its search in step with the answers of the server. Each
 * case copies the state and replaces one branch, so searching does not touch the notes and loading
 * does not close the search.
 */
import { bookmarked, changeListed } from '@/core/publications/marks';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { withNewer, without } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Note } from './requests';

interface NotesState {
  data: Note[];
  search: { enabled: boolean };
}

export interface StateWithNotes {
  notes: NotesState;
}

export const notes = buildReducer<NotesState>(
  { data: [], search: { enabled: false } },
  {
    // The outer `data` is the answer and the inner one its content. The list is replaced, not
    // merged, so notes missing from the answer disappear.
    [ActionTypes.NOTES_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Note[]>) => ({
      ...state,
      data: data.data,
    }),
    // Puts the new note first without looking for one with the same id.
    [ActionTypes.NOTES_NEW_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Note>) => ({
      ...state,
      data: [data.data, ...state.data],
    }),
    [ActionTypes.NOTES_UPDATE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Note>) => ({
      ...state,
      data: withNewer(state.data, data.data),
    }),
    // The ids come from the request's own context and not from the answer. They are renamed
    // because `notes` is already the reducer.
    [ActionTypes.NOTES_DELETE_REQUEST_SUCCESS]: (state, { notes: deleted }: { notes: Id[] }) => ({
      ...state,
      data: without(state.data, deleted),
    }),
    [ActionTypes.NOTES_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked('note', changeListed),
    [ActionTypes.NOTES_ENABLED_SEARCH]: (state, { enabled }: { enabled: boolean }) => ({
      ...state,
      search: { enabled },
    }),
  },
);
