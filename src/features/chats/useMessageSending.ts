import { useStore } from 'react-redux';

import { showAlert, tellFailure } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { deliver } from './delivery';
import { temporary } from './messages';
import { silenceGroup, withName } from './requests';
import type { StateWithChats } from './slice';
import type { ChatFile, ChatMessage, ShownMessage, TempMessage } from './types';
import { useUnsentFiles } from './useUnsentFiles';

const Sending = { deliver, silenceGroup };

export interface Draft {
  body: string;
  /** Each goes as a message of its own. */
  files?: ChatFile[];
  /** The length of a voice note, as "mm:ss". */
  audio_time?: string;
  reply?: ChatMessage;
  required_response?: boolean;
}

/** All devices of a user hear of a message by its number, so each begins with one of its own. */
let lastNumber = Date.now();

const numberOf = ({ temp_id }: TempMessage) => Number(temp_id.slice(temp_id.lastIndexOf('-') + 1));

/** The number after all that are in use, so that no unsent message is taken for another. */
const nextNumber = (messages: ShownMessage[]) =>
  (lastNumber = 1 + Math.max(lastNumber, ...temporary(messages).map(numberOf)));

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

/** How many sendings have begun, and how many had when the user last heard that one has failed. */
let begun = 0;
let toldAt = 0;

/** Sends messages; each stands in the conversation at once, and stays there when it fails. */
export function useMessageSending(group: Id) {
  const actions = useActions(Sending);
  const { getState } = useStore<CoreState & StateWithChats>();
  const isStillHere = useStillHere();
  const held = () => getState().chats.data_messages;

  const post = async (message: TempMessage, required_response?: boolean) => {
    const place = (begun += 1);
    const outcome = await actions.deliver(message, required_response);
    if (outcome?.status !== 'fail') return outcome;
    // The mark beside the message is seen only in its conversation, and does not say who must sign in.
    const isSeen = isStillHere() && outcome.cause !== 'expired';
    // One alert speaks for all that were on their way together.
    if (isSeen || place <= toldAt) return outcome;
    toldAt = begun;
    tellFailure(outcome, 'Chat', 'No se ha podido enviar tu mensaje');
    return outcome;
  };

  const send = async ({ body, files = [], required_response, ...draft }: Draft) => {
    const { id, first_name, last_name, profile } = getState().user.profile;
    const created_at = nextMoment(held());
    const outcomes = (files.length ? files : [undefined]).map((file) =>
      post(
        {
          ...draft,
          body,
          temp_id: `${id}-${nextNumber(held())}`,
          group_chat: group,
          headquarter: sessionOf(getState()).headquarter,
          created_at,
          created_by: { id: id!, first_name, last_name, profile: { avatar: profile?.avatar } },
          document: file?.uri,
          document_original: file && withName(file, draft.audio_time),
        },
        required_response,
      ),
    );
    if (!(await Promise.all(outcomes)).some(saysSilenced)) return;
    actions.silenceGroup(group);
    if (isStillHere()) showAlert('Chat', 'Estas silenciado en el grupo');
  };

  const resend = useStable((message: TempMessage) =>
    post({ ...message, fail_send: undefined, created_at: nextMoment(held()) }),
  );
  useUnsentFiles(group);

  return { send, resend };
}
