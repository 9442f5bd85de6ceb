import type { ReceiversForm } from '@/core/audience';
import { idOf, itemOf, listOf, pageOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { fileName, mimeType, uploadOf } from '@/core/server/files';
import type { FormParts, Id, PageEnvelope } from '@/core/server/http';
import { lookUp, request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';

import type {
  ChatFile,
  ChatGroup,
  ChatMessage,
  ChatPerson,
  LiveMessage,
  TempMessage,
} from './types';

export * from './memberRequests';

const { CHATS, VIEWED_MESSAGES } = APIRoutes;

export const getChatsGroups = request('CHATS_GROUPS', (page = 1) => ({
  get: `${CHATS}groups/?page=${page}`,
  take: pageOf<ChatGroup>,
  latest: true,
}));

/** The user's chats that hold unread messages. */
export const getUnreadChats = (page: number) =>
  lookUp(`${CHATS}groups/?page=${page}&filter=true`, { take: pageOf<ChatGroup> });

const searchFor =
  <Found extends object>(type: string) =>
  (search: string, page: number, signal?: AbortSignal) =>
    lookUp(`${CHATS}search/?search=${encodeURIComponent(search)}&type=${type}&page=${page}`, {
      take: pageOf<Found>,
      signal,
    });

/** Search the user's chats of two people, the groups, and what was written in either. */
export const searchChats = searchFor<ChatGroup>('chat_group_individual');
export const searchGroups = searchFor<ChatGroup>('chat_group');
export const searchMessages = searchFor<ChatMessage>('chat_message');

export const getChatsGroup = request('CHATS_GROUP', (id: Id) => ({
  get: `${CHATS}groups/${id}/`,
  take: itemOf<ChatGroup>,
}));

export interface MessagePage extends PageEnvelope<ChatMessage> {
  /** There are newer messages than the one that was searched. */
  exist_forward_message?: boolean;
  /** It holds those newer messages. */
  forward?: boolean;
}

/**
 * A conversation's messages, the newest page first; `anchor` is a message to begin at. `again` asks
 * the newest page of a conversation that is open.
 */
export const getChatsMessages = request(
  'CHATS_MESSAGES',
  (group: Id, page = 1, anchor?: Id, forward = false, again = false) => ({
    get:
      `${CHATS}messages/?group=${group}` +
      (anchor === undefined ? '' : `&searched_message=${anchor}`) +
      (forward ? '&forward=true' : '') +
      `&page=${page}`,
    take: (answer: unknown): MessagePage | undefined => {
      const found = pageOf<ChatMessage>(answer);
      return found && (forward ? { ...found, forward: true } : found);
    },
    context: { group, opens: page === 1 && !forward && !again },
    latest: forward ? 'forward' : 'back',
  }),
);

/** A picked file has its own name; what was recorded or taken gets one. */
const documentPart = (file: ChatFile, audio_time?: string): FormParts => [
  [
    'document',
    file.name
      ? { uri: file.uri, type: file.type, name: file.name }
      : {
          uri: file.uri,
          type: mimeType(file.uri),
          name: audio_time ? `${audio_time}.aac` : fileName(file.uri),
        },
  ],
];

interface NewMessage {
  body: string;
  group: Id;
  required_response?: boolean;
  temp_id: string;
  reply_message?: Id;
  document?: ChatFile;
  /** The length of a voice note, as "mm:ss". */
  audio_time?: string;
}

export const postChatsNewMessage = request('CHATS_NEW_MESSAGE', (message: NewMessage) => ({
  post: `${CHATS}messages/`,
  form: [
    ['body', message.body],
    ['group', message.group],
    ['required_response', Boolean(message.required_response)],
    ['temp_id', message.temp_id],
    ['routes_transport', 'undefined'],
    ...when(message.reply_message, ['reply_message', message.reply_message]),
    ...(message.document ? documentPart(message.document, message.audio_time) : []),
  ],
  take: itemOf<ChatMessage>,
  context: { temp_id: message.temp_id },
}));

/** Its receivers are the ids of the users, and the groups as JSON texts. */
interface ChatForm extends Omit<ReceiversForm, 'receivers'> {
  receiver: Id[];
  title: string;
  /** A picture that was picked for the group. */
  avatar?: ChatFile;
}

interface NewChat extends ChatForm {
  diffusion: boolean;
  is_single_chat: boolean;
  body?: string;
  documents?: ChatFile[];
  audio_time?: string;
  /** The reservation that the chat is about. */
  reserved_id?: Id;
  /** The message that is sent on. */
  forward_message?: Id;
}

/** What a request to begin a chat brings: one chat, a list, or those that a diffusion reached. */
export type CreatedChats = (
  ChatGroup | ChatGroup[] | { is_diffusion: true; data: { results: ChatGroup[] } }
) & {
  /** Who is outside the hours in which they answer. */
  no_in_schedule?: string[];
};

const diffusion = recordWith<{ data: { results: ChatGroup[] } }>({
  data: recordWith<{ results: ChatGroup[] }>({ results: listOf }),
});

const createdChats = (answer: unknown) =>
  (itemOf<ChatGroup>(answer) ?? listOf<ChatGroup>(answer) ?? diffusion(answer)) as
    CreatedChats | undefined;

const receiverParts = (receiver: Id[]): FormParts => receiver.map((id) => ['receiver', id]);

const picturePart = (avatar?: ChatFile): FormParts =>
  avatar ? [['image', uploadOf(avatar.uri)]] : [];

export const postChatsNewGroup = request(
  'CHATS_NEW_GROUP',
  (chat: NewChat, signal?: AbortSignal) => ({
    post: `${CHATS}groups/`,
    form: [
      ...receiverParts(chat.receiver),
      ['globals', chat.globals],
      ['groups', chat.groups],
      ['routes', chat.routes_transport],
      ['groups_free_asociation', chat.groups_free_asociation],
      ['name', chat.title],
      ['diffusion', chat.diffusion],
      ['block_response', false],
      ['required_response', false],
      ['is_single_chat', chat.is_single_chat],
      ['required_response', false],
      ['forward_message', String(chat.forward_message)],
      ['body', chat.body],
      ...when(chat.reserved_id, ['reserved_id', chat.reserved_id]),
      ...(chat.documents ?? []).flatMap((file) => documentPart(file, chat.audio_time)),
      ...picturePart(chat.avatar),
    ],
    take: createdChats,
    signal,
  }),
);

/** Sends a message on into a chat that exists. */
export const resendToGroup = request(
  'CHATS_NEW_GROUP',
  (group: Id, body: string, document?: ChatFile) => ({
    post: `${CHATS}groups/`,
    form: [
      ['group', group],
      ['resend_message_to_group', true],
      ['body', body],
      ...(document ? documentPart(document) : []),
    ],
    take: createdChats,
  }),
);

export const putChatsUpdateGroup = request(
  'CHATS_UPDATE_GROUP',
  (chat: ChatForm, id: Id, signal?: AbortSignal) => ({
    patch: `${CHATS}groups/${id}/`,
    form: [
      ...receiverParts(chat.receiver),
      ['globals', chat.globals],
      ['groups', chat.groups],
      ...when(
        chat.receiver.length > 0 || hasOthers(chat),
        ['routes', chat.routes_transport],
        ['groups_free_asociation', chat.groups_free_asociation],
        ['routes_transport', chat.routes_transport],
      ),
      ['name', chat.title],
      ...picturePart(chat.avatar),
    ],
    take: itemOf<ChatGroup>,
    signal,
  }),
);

/** Whether a route or a free group is chosen: its JSON text then holds a record with an id. */
const hasOthers = ({ routes_transport, groups_free_asociation }: ChatForm) =>
  [routes_transport, groups_free_asociation].some((text) => text.includes('"id"'));

export const deleteChatsDeleteMessage = request('CHATS_DELETE_MESSAGE', (message_id: Id) => ({
  delete: `${CHATS}delete_message/${message_id}/`,
  json: {},
  take: (answer: unknown) =>
    answer === 204 ? { message_id } : recordWith<{ message_id: Id }>({ message_id: idOf })(answer),
}));

export const postChtasHighlightMessage = request(
  'CHATS_HIGHLIGHT_MESSAGE',
  (message_id: Id, value: boolean) => ({
    post: `${CHATS}highlight_message/`,
    form: [
      ['message_id', message_id],
      ['value', value],
    ],
    take: recordWith<{ message_id: Id; new_value: unknown }>({ message_id: idOf }),
  }),
);

/** The path under which people outside the app can read a message. */
export const getMessageLink = (id: Id) =>
  lookUp(`${CHATS}url_to_share/`, {
    json: { id },
    take: recordWith<{ url: string }>({ url: (answer) => (answer ? String(answer) : undefined) }),
  });

export const getReaders = (message: Id, page: number) =>
  lookUp(`${VIEWED_MESSAGES}${message}/?page=${page}`, {
    take: pageOf<{ interactor?: ChatPerson }>,
    as: 'user',
  });

const live =
  (type: string) =>
  (message: LiveMessage, increase_count = false) => ({ type, data: { message, increase_count } });

export const addMessageFromWS = live(ActionTypes.CHATS_ADD_MESSAGE_WS);
export const setViewedMessageFromWS = live(ActionTypes.CHATS_SET_VIEWED_MESSAGE_WS);
export const setReceivedMessageFromWS = live(ActionTypes.CHATS_SET_RECEIVED_MESSAGE_WS);
export const deleteChatMessageFromWS = live(ActionTypes.CHATS_DELETE_MESSAGE_WS);

export const addTempMessage = (params: TempMessage) => ({
  type: ActionTypes.CHATS_ADD_TEMP_MESSAGE,
  data: { params },
});

export const removeTempMessage = (temp_id: string) => ({
  type: ActionTypes.CHATS_REMOVE_TEMP_MESSAGE,
  data: { temp_id },
});

export const silenceGroup = (group_id: Id) => ({
  type: ActionTypes.CHATS_SILENCE_GROUP,
  data: { group_id },
});
