import { idOf, itemOf, pageOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id, PageEnvelope } from '@/core/server/http';
import { lookUp, type Outcome, request, success, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId } from '@/core/store/lists';
import type { Step } from '@/core/store/store';

import { documentPart } from './groupRequests';
import type {
  ChatFile,
  ChatGroup,
  ChatMessage,
  ChatPerson,
  LiveMessage,
  TempMessage,
} from './types';

export * from './groupRequests';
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

/**
 * What has come to a chat since a message, and what stands on the same pages; without one, the newest
 * page. It is for whoever only looks what is there: nothing else hears of it.
 */
export const getMessagesAfter =
  (group: Id, after = Infinity, headquarter?: Id | null): Step<Promise<Outcome<ChatMessage[]>>> =>
  async (dispatch) => {
    const found: ChatMessage[] = [];
    for (let page = 1; ; page += 1) {
      const path = `${CHATS}messages/?group=${group}&page=${page}`;
      const answer = await dispatch(lookUp(path, { take: pageOf<ChatMessage>, headquarter }));
      if (answer.status !== 'success') return answer;
      const { results, hasNextPage } = answer.data;
      // A server may go on with the same page for ever.
      const further = results.filter(({ id }) => !found.some((one) => sameId(one.id, id)));
      found.push(...further);
      const reachesIt = !further.length || results.some(({ id }) => Number(id) <= after);
      if (!hasNextPage || reachesIt) return success(found);
    }
  };

interface NewMessage {
  body: string;
  group: Id;
  /** Where it was written; now the user can be elsewhere. */
  headquarter?: Id | null;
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
  headquarter: message.headquarter,
  context: { temp_id: message.temp_id },
}));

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

/** The message has arrived, or need not do so any more. */
export const endTempMessage = (temp_id: string) => ({
  type: ActionTypes.CHATS_END_TEMP_MESSAGE,
  temp_id,
});

/** Nobody is sending the message any more. */
export const failTempMessage = (temp_id: string) => ({
  type: ActionTypes.CHATS_FAIL_TEMP_MESSAGE,
  temp_id,
});

export const silenceGroup = (group_id: Id) => ({
  type: ActionTypes.CHATS_SILENCE_GROUP,
  data: { group_id },
});
