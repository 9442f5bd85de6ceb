import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { itemOf, listOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { fileName, mimeType, uploadOf } from '@/core/server/files';
import type { FormParts, Id } from '@/core/server/http';
import { request, when } from '@/core/server/request';

import type { ChatFile, ChatGroup } from './types';

const { CHATS } = APIRoutes;

/** A picked file has its own name; what was recorded or taken gets one. */
export const withName = (file: ChatFile, audio_time?: string): ChatFile =>
  file.name
    ? file
    : {
        ...file,
        type: mimeType(file.uri),
        name: audio_time ? `${audio_time}.aac` : fileName(file.uri),
      };

export function documentPart(file: ChatFile, audio_time?: string): FormParts {
  const { uri, type, name } = withName(file, audio_time);
  return [['document', { uri, type, name }]];
}

/** Its receivers are the ids of the users, and the groups as JSON texts. */
interface ChatForm extends Omit<ReceiversForm, 'receivers'> {
  receiver: Id[];
  title: string;
  /** A picture that was picked for the group. */
  avatar?: ChatFile;
}

export interface NewChat extends ChatForm {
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
export type CreatedChats = (ChatGroup | ChatGroup[] | { data: { results: ChatGroup[] } }) & {
  is_diffusion?: boolean | null;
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
    changes: RouteNames.CHATS,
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
    changes: RouteNames.CHATS,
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
