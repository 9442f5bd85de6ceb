import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import {
  emptyList,
  type PagedList,
  sameId,
  withItem,
  withNewer,
  withPage,
} from '@/core/store/lists';
import {
  type MessageSelection,
  messageSelectionHandlers,
  noMessageSelection,
} from '@/core/store/messageSelection';
import { buildReducer } from '@/core/store/reducer';

import {
  confirmed,
  copyIn,
  failed,
  joins,
  lastOnes,
  newestIn,
  renewedWith,
  replaced,
  settled,
  startedWith,
  temporary,
  withMessages,
  withoutCopy,
  withoutMessage,
  withoutTemporary,
} from './messages';
import type { CreatedChats, MessagePage } from './requests';
import {
  type ChatGroup,
  type ChatMessage,
  isTemporary,
  type LiveMessage,
  type ShownMessage,
  type TempMessage,
} from './types';

export interface Reach {
  /** The last page that has come. */
  page: number;
  has_next_page: boolean;
}

export interface ChatsState extends PagedList<ChatGroup>, MessageSelection {
  /** Of all conversations; those that are still on their way stand last. */
  data_messages: ShownMessage[];
  /** The conversation that was opened last: only of that one all messages are there. */
  open_group?: Id;
  /** How far the open conversation is read back, and on from the message at which it began. */
  pagination_detail: Reach;
  pagination_detail_forward: Reach;
  search: { enabled: boolean; query: string };
  /** The conversation that was begun last. */
  created_group: ChatGroup | null;
}

export interface StateWithChats {
  chats: ChatsState;
}

const unread: Reach = { page: 0, has_next_page: false };

const initial: ChatsState = {
  ...emptyList,
  ...noMessageSelection,
  data_messages: [],
  pagination_detail: unread,
  pagination_detail_forward: unread,
  search: { enabled: false, query: '' },
  created_group: null,
};

/** The chats that an answer brings: one, several, or those of a diffusion. */
const chatsOf = (created: CreatedChats): ChatGroup[] => {
  if (Array.isArray(created)) return created;
  return 'data' in created ? created.data.results : [created];
};

/** The chat that was begun, when it is one. */
export const createdChat = (created: CreatedChats) =>
  Array.isArray(created) || 'data' in created ? null : created;

/** Whether a message is newer than all that the chat's unread count covers. */
const isNews = (chat: ChatGroup, { id, created_at }: LiveMessage) =>
  chat.newest === undefined
    ? !chat.last_message_moment || created_at > chat.last_message_moment
    : Number(id) > Number(chat.newest);

/** The chat with its newest message in its row. */
const withLast = (message: LiveMessage): Partial<ChatGroup> => ({
  newest: message.id,
  last_message: message.body || (message.document_name ?? ''),
  last_message_moment: message.created_at,
  created_updated: message.created_at,
});

interface Arrival {
  message: LiveMessage;
  increase_count: boolean;
}

/** The chat as a message leaves it that has just come. */
function withNews(chat: ChatGroup, { message, increase_count }: Arrival): Partial<ChatGroup> {
  if (!isNews(chat, message)) return {};
  const { required_response, user_required_response, has_response } = chat;
  const asked = message.group_chat_info;
  return {
    ...withLast(message),
    has_response: has_response || Boolean(required_response && user_required_response),
    ...(asked && {
      required_response: asked.required_response,
      has_response: asked.has_response,
      user_required_response: asked.user_required_response,
    }),
    pending_messages: (chat.pending_messages ?? 0) + (increase_count ? 1 : 0),
  };
}

/** The newest message of the open conversation, once it is read up to its end. */
const lastKnown = (
  { data_messages, pagination_detail, pagination_detail_forward }: ChatsState,
  group: Id,
) =>
  pagination_detail.page > 0 && !pagination_detail_forward.has_next_page
    ? newestIn(data_messages, group)
    : undefined;

type Change = { data: { message: ChatMessage } };

/** Notes how far the others have come with a chat's messages. */
const reached =
  (mark: 'last_message_read' | 'last_message_received') =>
  (state: ChatsState, { data: { message } }: Change): ChatsState => ({
    ...state,
    data: withItem(state.data, message.group_chat, { [mark]: message.id }),
  });

export const chats = buildReducer<ChatsState>(initial, {
  ...messageSelectionHandlers,
  [ActionTypes.MESSAGES_ENABLED_SEARCH]: (state, { enabled }: { enabled: boolean }) => ({
    ...state,
    search: { ...state.search, enabled },
  }),

  [ActionTypes.CHATS_GROUPS_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<PageEnvelope<ChatGroup>>,
  ) => withPage(state, data.data),
  [ActionTypes.CHATS_GROUP_REQUEST_SUCCESS]: (state, { data }: SuccessAction<ChatGroup>) =>
    state.data.some(({ id }) => sameId(id, data.data.id))
      ? state
      : { ...state, data: [...state.data, data.data] },
  [ActionTypes.CHATS_UPDATE_GROUP_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<ChatGroup>,
  ) => ({
    ...state,
    data: withNewer(state.data, data.data),
  }),
  [ActionTypes.CHATS_NEW_GROUP_REQUEST_SUCCESS]: (state, { data }: SuccessAction<CreatedChats>) => {
    const created = chatsOf(data.data);
    const others = state.data.filter(({ id }) => !created.some((one) => sameId(one.id, id)));
    return { ...state, data: [...created, ...others], created_group: createdChat(data.data) };
  },
  [ActionTypes.CHATS_LEAVE_GROUP_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<{ group_id: Id }>,
  ) => ({ ...state, data: withItem(state.data, data.data.group_id, { leave_the_group: true }) }),
  [ActionTypes.CHATS_REMOVE_GROUP_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<{ group_id: Id | Id[] }>,
  ) => {
    const removed = [data.data.group_id].flat();
    return {
      ...state,
      data: state.data.filter(({ id }) => !removed.some((one) => sameId(one, id))),
    };
  },
  [ActionTypes.CHATS_SILENCE_GROUP]: (state, { data }: { data: { group_id: Id } }) => ({
    ...state,
    data: withItem(state.data, data.group_id, { im_silenced: true }),
  }),

  [ActionTypes.CHATS_MESSAGES_REQUEST]: (state, { opens, group }: { opens: boolean; group: Id }) =>
    opens
      ? {
          ...state,
          open_group: group,
          data_messages: settled(state.data_messages),
          pagination_detail: unread,
          pagination_detail_forward: unread,
        }
      : state,
  [ActionTypes.CHATS_MESSAGES_REQUEST_SUCCESS]: (
    state,
    { data: { data: page }, opens }: SuccessAction<MessagePage, { opens: boolean }>,
  ) => {
    const { results, pageCurrent, hasNextPage, forward, exist_forward_message } = page;
    const { data_messages } = state;
    const reach = { page: pageCurrent, has_next_page: hasNextPage };
    if (forward || pageCurrent > 1)
      return {
        ...state,
        data_messages: withMessages(data_messages, results),
        [forward ? 'pagination_detail_forward' : 'pagination_detail']: reach,
      };
    // The first page can still be on its way: then this one takes its place.
    if (!opens && state.pagination_detail.page > 0 && joins(data_messages, results))
      return { ...state, data_messages: renewedWith(data_messages, results) };
    return {
      ...state,
      data_messages: startedWith(data_messages, results),
      pagination_detail: reach,
      pagination_detail_forward: { page: 0, has_next_page: Boolean(exist_forward_message) },
    };
  },
  [ActionTypes.CHATS_NEW_MESSAGE_REQUEST_SUCCESS]: (
    state,
    { data, temp_id }: SuccessAction<ChatMessage, { temp_id: string }>,
  ) => ({
    ...state,
    data_messages: withMessages(replaced(state.data_messages, temp_id, data.data), [
      { ...data.data, live: true },
    ]),
    // Whoever is back at the list before the message has arrived finds it there all the same.
    data: withItem(state.data, data.data.group_chat, (chat) =>
      isNews(chat, data.data) ? withLast(data.data) : {},
    ),
  }),
  [ActionTypes.CHATS_NEW_MESSAGE_REQUEST_FAILURE]: (state, { temp_id }: { temp_id: string }) => ({
    ...state,
    data_messages: failed(state.data_messages, temp_id),
  }),
  [ActionTypes.CHATS_ADD_TEMP_MESSAGE]: (state, { data }: { data: { params: TempMessage } }) => ({
    ...state,
    data_messages: [
      ...withoutTemporary(state.data_messages, data.params.temp_id),
      { ...data.params, after: data.params.after ?? lastKnown(state, data.params.group_chat) },
    ],
  }),
  [ActionTypes.CHATS_REMOVE_TEMP_MESSAGE]: (state, { data }: { data: { temp_id: string } }) => ({
    ...state,
    data_messages: confirmed(state.data_messages, data.temp_id),
  }),
  [ActionTypes.CHATS_END_TEMP_MESSAGE]: (state, { temp_id }: { temp_id: string }) =>
    copyIn(state.data_messages, temp_id)
      ? { ...state, data_messages: withoutTemporary(state.data_messages, temp_id) }
      : state,
  [ActionTypes.CHATS_FAIL_TEMP_MESSAGE]: (state, { temp_id }: { temp_id: string }) => ({
    ...state,
    data_messages: failed(state.data_messages, temp_id),
  }),
  [ActionTypes.CHATS_DELETE_MESSAGE_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<{ message_id: Id }>,
  ) => ({ ...state, data_messages: withoutMessage(state.data_messages, data.data.message_id) }),
  [ActionTypes.CHATS_HIGHLIGHT_MESSAGE_REQUEST_SUCCESS]: (
    state,
    { data: { data } }: SuccessAction<{ message_id: Id; new_value: unknown }>,
  ) => ({
    ...state,
    data_messages: state.data_messages.map((message) =>
      !isTemporary(message) && sameId(message.id, data.message_id)
        ? { ...message, highlight_time: data.new_value }
        : message,
    ),
  }),

  [ActionTypes.CHATS_ADD_MESSAGE_WS]: (state, { data }: { data: Arrival }) => {
    const { temp_id, ...message } = data.message;
    return {
      ...state,
      data_messages: withMessages(withoutCopy(state.data_messages, data.message), [
        { ...message, live: true },
      ]),
      data: withItem(state.data, message.group_chat, (chat) => withNews(chat, data)),
    };
  },
  [ActionTypes.CHATS_SET_VIEWED_MESSAGE_WS]: reached('last_message_read'),
  [ActionTypes.CHATS_SET_RECEIVED_MESSAGE_WS]: reached('last_message_received'),
  [ActionTypes.CHATS_DELETE_MESSAGE_WS]: (state, { data }: Change) => ({
    ...state,
    data_messages: withoutMessage(state.data_messages, data.message.id),
  }),
  // A sign-in can follow one that was broken off, with no sign-out between them.
  [ActionTypes.LOGIN_REQUEST_SUCCESS]: () => initial,
  // Each is sent in the name of the headquarter at which it was written.
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: ({ data_messages }) => ({
    ...initial,
    data_messages: temporary(data_messages),
  }),
});

/**
 * What the copy of the store keeps of it for the next start: of a long conversation only the end.
 * What has not arrived is kept apart.
 */
export const keptChats = (state: ChatsState): ChatsState => ({
  ...state,
  data_messages: lastOnes(state.data_messages),
});
