/*
 * Describes the server calls for notes and the action that switches the search. The writing calls
 * share one conversion of the form and name the notes route as what they change.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { itemOf, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';

const { NOTES } = APIRoutes;

/** A note that a user keeps for himself. */
export interface Note {
  /**
   * The only field that is certain; readers of the others have to supply defaults.
   */
  id: Id;
  title?: string;
  body?: string;
  date?: string;
  highlighted?: boolean;
  created_by?: { id: Id };
}

/** A note as it is written; `date` is "YYYY-MM-DD HH:mm". */
export type NoteForm = Record<'title' | 'body' | 'date', string>;

/**
 * Lists the fields one by one, so anything else on the object stays out of the request.
 */
const partsOf = ({ title, body, date }: NoteForm): FormParts => [
  ['title', title],
  ['body', body],
  ['date', date],
];

export const getNotes = request('NOTES', (signal?: AbortSignal) => ({
  get: NOTES,
  take: listOf<Note>,
  signal,
}));

/**
 * The id is joined on directly, so `NOTES` has to end in a slash itself.
 */
export const getNotesDetail = (id: Id) => lookUp(`${NOTES}${id}/`, { take: itemOf<Note> });

export const postNotesNew = request('NOTES_NEW', (form: NoteForm, signal?: AbortSignal) => ({
  post: NOTES,
  changes: RouteNames.NOTES,
  form: partsOf(form),
  take: itemOf<Note>,
  signal,
}));

export const putNotesUpdate = request(
  'NOTES_UPDATE',
  (id: Id, form: NoteForm, signal?: AbortSignal) => ({
    put: `${NOTES}${id}/`,
    changes: RouteNames.NOTES,
    form: partsOf(form),
    take: itemOf<Note>,
    signal,
  }),
);

/**
 * Takes a list even for a single note. The ids are the request body and also its `context`; the
 * delete case of the reducer reads them from its action under the same name, `notes`.
 */
export const deleteNotes = request('NOTES_DELETE', (notes: Id[]) => ({
  delete: NOTES,
  changes: RouteNames.NOTES,
  json: { notes },
  context: { notes },
}));

export const enabledSearchNote = (enabled: boolean) => ({
  type: ActionTypes.NOTES_ENABLED_SEARCH,
  enabled,
});
