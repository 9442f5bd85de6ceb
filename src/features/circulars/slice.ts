/*
 * Keeps the circulars in two paged lists: those of the module and those of the folder opened last.
 * Answers of requests arrive as actions and are sorted into one list or the other by their folder,
 * while updates, deletions and marks go through both. The screens read the lists through
 * useMailshotLists, which uses inFolder so that one folder does not show the circulars of another.
 */
import { type InstanceBoard, instanceChosen } from '@/core/publications/board';
import type { ChangeItem } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import {
  emptyList,
  type PagedList,
  sameId,
  withItem,
  withNewer,
  without,
  withPage,
} from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Mailshot } from './requests';

interface FolderList extends PagedList<Mailshot> {
  /**
   * Null until a page of some folder has come; afterwards it tells whose circulars the list holds
   * and must change together with them.
   */
  id: Id | null;
}

interface MailshotsState extends PagedList<Mailshot>, InstanceBoard {
  /** The circulars of the folder that was opened last. */
  folder: FolderList;
}

export interface StateWithMailshots {
  mailshots: MailshotsState;
}

const initial: MailshotsState = {
  ...emptyList,
  folder: { ...emptyList, id: null },
  instance: null,
  openings: 0,
};

/** The circulars of a folder; none as long as another one's are held. */
export const inFolder = ({ folder }: MailshotsState, id: Id): PagedList<Mailshot> =>
  sameId(folder.id, id) ? folder : emptyList;

/** Changes both lists: a search shows circulars that lie in folders too. */
const changeLists = (
  state: MailshotsState,
  change: (mailshots: Mailshot[]) => Mailshot[],
): MailshotsState => ({
  ...state,
  data: change(state.data),
  folder: { ...state.folder, data: change(state.folder.data) },
});

const changeItem: ChangeItem<MailshotsState> = (state, id, change) =>
  changeLists(state, (mailshots) => withItem(mailshots, id, change));

interface Interacted extends SuccessAction<{ value: boolean }> {
  params: { interaction: string; receiver_id: Id };
}

export const mailshots = buildReducer<MailshotsState>(initial, {
  // A page without a folder belongs to the module's list. For a folder, inFolder supplies the
  // base: if folder 5 is held and a page of folder 8 comes, it is added to an empty list rather
  // than to the circulars of 5, and the id becomes 8.
  [ActionTypes.MAILSHOTS_REQUEST_SUCCESS]: (
    state,
    { data, folder }: SuccessAction<PageEnvelope<Mailshot>, { folder?: Id }>,
  ) =>
    folder === undefined
      ? withPage(state, data.data)
      : { ...state, folder: { ...withPage(inFolder(state, folder), data.data), id: folder } },
  // A new circular goes to the front of the list it belongs to. If it lies in a folder that is not
  // held, the state stays as it is, because putting it into the held list would show it in the
  // wrong folder.
  [ActionTypes.MAILSHOTS_NEW_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Mailshot>) => {
    const { folder } = state;
    const created = data.data;
    if (!created.folder_note) return { ...state, data: [created, ...state.data] };
    return sameId(folder.id, created.folder_note)
      ? { ...state, folder: { ...folder, data: [created, ...folder.data] } }
      : state;
  },
  [ActionTypes.MAILSHOTS_UPDATE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Mailshot>) =>
    changeLists(state, (held) => withNewer(held, data.data)),
  [ActionTypes.MAILSHOTS_DELETE_REQUEST_SUCCESS]: (state, { mailshots }: { mailshots: Id[] }) =>
    changeLists(state, (held) => without(held, mailshots)),
  // Two interactions leave a mark on the held circulars. Others, such as READ, return the same
  // state object, and useMailshot loads the circular again after that one.
  [ActionTypes.MAILSHOTS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: (
    state,
    { data, params: { interaction, receiver_id } }: Interacted,
  ) => {
    const { value } = data.data;
    if (interaction === 'HIGHLIGHTED')
      return changeItem(state, receiver_id, { highlighted: value });
    return interaction === 'VIEWED' ? changeItem(state, receiver_id, { viewed: value }) : state;
  },
  [ActionTypes.SET_MAILSHOT_INSTANCE]: instanceChosen(initial),
  // All is emptied except the counter, which must go on rising: resetting it to 0 could give the
  // board the same key again, and it would not be remounted.
  [ActionTypes.MAILSHOTS_CLEAR]: ({ openings }) => ({ ...initial, openings: openings + 1 }),
});
