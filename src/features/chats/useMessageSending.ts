import { useRef } from 'react';
import { useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { keptFiles } from '@/platform/keptFiles';
import { waitAtMost } from '@/platform/wait';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';

import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import {
  type ChatFile,
  type ChatMessage,
  isTemporary,
  type ShownMessage,
  type TempMessage,
} from './types';
import { keepFileOf, useUnsentFiles } from './useUnsentFiles';

export interface Draft {
  body: string;
  /** Each goes as a message of its own. */
  files?: ChatFile[];
  /** The length of a voice note, as "mm:ss". */
  audio_time?: string;
  reply?: ChatMessage;
  required_response?: boolean;
}

/** The messages that the server has still to answer, also after their conversation was left. */
const underWay = new Set<string>();
let turn: Promise<unknown> = Promise.resolve();

export const isUnderWay = (temp_id: string) => underWay.has(temp_id);

/** For how long a message may keep the next one back, in milliseconds. */
const PATIENCE = 30_000;

/** All devices of a user hear of a message by its number, so each begins with one of its own. */
const FIRST = Date.now();

const numberOf = (temp_id: string) => Number(temp_id.slice(temp_id.lastIndexOf('-') + 1));

/** The number after all that are in use, so that no unsent message is taken for another. */
const nextNumber = (counter: number, messages: ShownMessage[]) =>
  1 +
  Math.max(
    counter,
    ...[...messages.filter(isTemporary).map(({ temp_id }) => temp_id), ...underWay].map(numberOf),
  );

const SECOND = 1000;

/** Behind all that is there, also where this device's clock is slow. */
const nextMoment = (messages: ShownMessage[]) =>
  new Date(
    messages.reduce(
      (latest, { created_at }) => Math.max(latest, Date.parse(created_at) + SECOND),
      Date.now(),
    ),
  ).toISOString();

const saysSilenced = (outcome?: Outcome<unknown>) =>
  outcome?.status === 'fail' &&
  (outcome.error as { message?: string } | null)?.message === 'you are silenced in this group';

/** Sends messages; each stands in the conversation at once, and stays there when it fails. */
export function useMessageSending(group: Id) {
  const actions = useActions(ChatsActions);
  const { getState } = useStore<CoreState & StateWithChats>();
  const isStillHere = useStillHere();
  const counter = useRef(FIRST);
  const held = () => getState().chats.data_messages;

  /** One after the other: they shall arrive in the order in which they were written. */
  const post = (message: TempMessage, required_response = false) => {
    const { temp_id, body, group_chat, reply, document_original, audio_time } = message;
    underWay.add(temp_id);
    actions.addTempMessage(message);
    const arrival = turn.then(async () => {
      // Whoever has signed out meanwhile sends nothing more.
      const isHeld = held().some((one) => one.temp_id === temp_id);
      const outcome = isHeld
        ? await actions.postChatsNewMessage({
            body,
            group: group_chat,
            required_response,
            temp_id,
            reply_message: reply?.id,
            document: document_original,
            audio_time,
          })
        : undefined;
      if (outcome?.status === 'fail') await keepFileOf(message);
      underWay.delete(temp_id);
      // The mark beside the message is seen only in its conversation.
      if (outcome?.status === 'fail' && !isStillHere())
        showAlert('Chat', 'No se ha podido enviar tu mensaje');
      return outcome;
    });
    turn = turn.then(() => waitAtMost(PATIENCE, arrival));
    return arrival;
  };

  const send = async ({ body, files = [], required_response, ...draft }: Draft) => {
    const { id, first_name, last_name, profile } = getState().user.profile;
    const created_at = nextMoment(held());
    const outcomes = (files.length ? files : [undefined]).map((file) => {
      counter.current = nextNumber(counter.current, held());
      const message: TempMessage = {
        ...draft,
        body,
        temp_id: `${id}-${counter.current}`,
        group_chat: group,
        created_at,
        created_by: { id: id!, first_name, last_name, profile: { avatar: profile?.avatar } },
        document: file?.uri,
        document_original: file,
      };
      return post(message, required_response);
    });
    if (!(await Promise.all(outcomes)).some(saysSilenced)) return;
    actions.silenceGroup(group);
    if (isStillHere()) showAlert('Chat', 'Estas silenciado en el grupo');
  };

  const resend = useStable(async (message: TempMessage) => {
    const { temp_id } = message;
    if (underWay.has(temp_id)) return;
    const again = { ...message, fail_send: undefined, created_at: nextMoment(held()) };
    if ((await post(again))?.status === 'success') await keptFiles.drop(temp_id);
  });
  useUnsentFiles(group);

  return { send, resend };
}
