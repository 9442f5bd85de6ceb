/*
 * Holds the state of the messenger in two reducers: `messages` for the list of threads with its
 * selection and search, and `message_open` for the replies of opened threads. Replies are kept per
 * thread under `message_id`, and both whole loads and additions go through `withReplies`. Ids are
 * compared with `sameId` throughout. The reducers return new objects and arrays instead of
 * changing the old ones, so that selectors notice the change.
 */
import { changeListed, seen } from '@/core/publications/marks';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, sameId, withPage } from '@/core/store/lists';
import {
  type MessageSelection,
  messageSelectionHandlers,
  noMessageSelection,
} from '@/core/store/messageSelection';
import { buildReducer } from '@/core/store/reducer';

import type { MessengerReply, MessengerThread } from './types';

interface MessagesState extends PagedList<MessengerThread>, MessageSelection {
  /** The chats share the switch. */
  search: { enabled: boolean; query: string };
}

export interface StateWithMessages {
  messages: MessagesState;
  message_open: OpenMessageState;
}

export const messages = buildReducer<MessagesState>(
  { ...emptyList, ...noMessageSelection, search: { enabled: false, query: '' } },
  {
    ...messageSelectionHandlers,
    // Changes the switch alone; the query stays as it was.
    [ActionTypes.MESSAGES_ENABLED_SEARCH]: (state, { enabled }: { enabled: boolean }) => ({
      ...state,
      search: { ...state.search, enabled },
    }),
    [ActionTypes.MESSAGES_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<PageEnvelope<MessengerThread>>,
    ) => withPage(state, data.data),
    // A new thread goes to the front, so it is seen at once without loading the list again.
    [ActionTypes.MESSAGES_NEW_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<MessengerThread>,
    ) => ({ ...state, data: [data.data, ...state.data] }),
    [ActionTypes.MESSAGES_DELETE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<{ message_id: Id }>,
    ) => {
      // The thread leaves the list and the selection together; otherwise a deleted id would still
      // count as selected. With threads 7 and 8 both selected, deleting 7 leaves 8 in both.
      const { message_id } = data.data;
      return {
        ...state,
        data: state.data.filter(({ id }) => !sameId(id, message_id)),
        selected: state.selected.filter((id) => !sameId(id, message_id)),
      };
    },
    [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('message', changeListed),
  },
);

/** The replies of every thread that has been opened. */
interface OpenMessageState {
  message: MessengerThread | null;
  /**
   * One entry per thread. No entry means that its replies were not loaded yet, while an entry with
   * an empty list means that there are none.
   */
  data: { message_id: Id; messages: MessengerReply[] }[];
}

/**
 * Gives undefined for a thread without an entry; the reducers below rely on the difference between
 * that and an empty list.
 */
export const repliesOf = ({ data }: OpenMessageState, thread: unknown) =>
  data.find(({ message_id }) => sameId(message_id, thread))?.messages;

/** Those held stay as they are; of the others each comes once. */
const joined = (held: MessengerReply[], added: MessengerReply[]) => [
  ...held,
  ...added.filter(({ id }) => !held.some((reply) => sameId(reply.id, id))),
];

const withReplies = (
  state: OpenMessageState,
  message_id: Id,
  replies: MessengerReply[],
): OpenMessageState => ({
  ...state,
  data: repliesOf(state, message_id)
    ? state.data.map((entry) =>
        sameId(entry.message_id, message_id) ? { ...entry, messages: replies } : entry,
      )
    : [...state.data, { message_id, messages: replies }],
});

export const message_open = buildReducer<OpenMessageState>(
  { message: null, data: [] },
  {
    // Starts from nothing instead of the former state, so the replies of the other threads go too.
    // A missing message is stored as null.
    [ActionTypes.MESSAGES_OPEN]: (_, { message }: { message?: MessengerThread }) => ({
      message: message ?? null,
      data: [],
    }),
    [ActionTypes.MESSAGES_RESPONSE_REQUEST_SUCCESS]: (
      state,
      {
        data: { data: replies },
        message_id,
        exist_since,
      }: SuccessAction<MessengerReply[], { message_id: Id; exist_since: boolean }>,
    ) => {
      // Only a load since a date is joined to what is held; a whole load, or the first one of a
      // thread, replaces it. With 1 and 2 held, an answer of 2 and 3 since a date gives 1, 2, 3,
      // and as a whole load it gives 2, 3.
      const held = exist_since ? repliesOf(state, message_id) : undefined;
      return withReplies(state, message_id, held ? joined(held, replies) : replies);
    },
    [ActionTypes.MESSAGES_RESPONSE_NEW_REQUEST_SUCCESS]: (
      state,
      { data, message_id }: SuccessAction<MessengerReply, { message_id: Id }>,
    ) => {
      // Without held replies the sent one is not stored, since a list of one would pass for the
      // whole thread. With them it is joined by id, so a reply that a load has already brought is
      // not added a second time.
      const held = repliesOf(state, message_id);
      return held ? withReplies(state, message_id, joined(held, [data.data])) : state;
    },
  },
);
