import { failure, isUnsure, type Outcome, success } from '@/core/server/request';
import type { CoreState, Step } from '@/core/store/store';
import { keptFiles } from '@/platform/keptFiles';
import { otherTabs } from '@/platform/otherTabs';
import { waitAtMost } from '@/platform/wait';

import { arrivedAs, copyIn, newestIn } from './messages';
import {
  addMessageFromWS,
  addTempMessage,
  failTempMessage,
  getMessagesAfter,
  postChatsNewMessage,
} from './requests';
import type { StateWithChats } from './slice';
import type { TempMessage } from './types';
import { awaitOtherTab, isUnsent, written, sendingOf } from './unsent';

/** The messages that the server has still to answer, also after their conversation was left. */
const underWay = new Set<string>();

export const isUnderWay = (temp_id: string) => underWay.has(temp_id);

/** For how long a message may keep the next one back, in milliseconds. */
const PATIENCE = 30_000;

let turn: Promise<unknown> = Promise.resolve();

/** One after the other: they shall arrive in the order in which they were written. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = turn.then(work);
  const end = turn.then(() => waitAtMost(PATIENCE, result));
  // One that fails is told of by its own sending, and holds up no other.
  turn = end.catch(() => {});
  return result;
}

const copyOf = (state: CoreState, temp_id: string) =>
  copyIn((state as unknown as StateWithChats).chats.data_messages, temp_id);

/**
 * Whether a message has arrived although no answer told so. Where nobody knows yet what was there
 * before it, this notes that: later it could not be told from older ones.
 */
const lookFor =
  ({ temp_id, group_chat, headquarter }: TempMessage): Step<Promise<Outcome<boolean>>> =>
  async (dispatch, getState) => {
    const known = copyOf(getState(), temp_id)?.after;
    const answer = await dispatch(getMessagesAfter(group_chat, known, headquarter));
    const copy = copyOf(getState(), temp_id);
    if (!copy) return success(true);
    if (answer.status !== 'success') return answer;
    const arrived = arrivedAs(copy, answer.data);
    if (arrived) dispatch(addMessageFromWS({ ...arrived, temp_id }));
    else if (copy.after === undefined)
      dispatch(addTempMessage({ ...copy, after: newestIn(answer.data, group_chat) }));
    return success(Boolean(arrived));
  };

const ARRIVED = success(null);

/** Sends the message now; undefined when that is not to be done any more. */
const send =
  (
    message: TempMessage,
    { isAgain, required_response }: { isAgain: boolean; required_response: boolean },
  ): Step<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    const { temp_id, document_original: file } = message;
    const copy = copyOf(getState(), temp_id);
    // Whoever has signed out meanwhile sends nothing more.
    if (!copy || !(await isUnsent(temp_id))) return undefined;
    if (isAgain || copy.after === undefined) {
      const earlier = await dispatch(lookFor(message));
      if (earlier.status === 'success' && earlier.data) return ARRIVED;
      // Sent without knowing that, it could stand there twice.
      if (earlier.status !== 'success') {
        dispatch(failTempMessage(temp_id));
        return earlier;
      }
    }

    const outcome = await dispatch(
      postChatsNewMessage({
        body: message.body,
        group: message.group_chat,
        headquarter: message.headquarter,
        required_response,
        temp_id,
        reply_message: message.reply?.id,
        document: file && { ...file, uri: await keptFiles.find(temp_id, file.uri) },
        audio_time: message.audio_time,
      }),
    );
    if (outcome.status !== 'fail' || !isUnsure(outcome)) return outcome;
    const found = await dispatch(lookFor(message));
    if (found.status !== 'success') return outcome;
    return found.data ? ARRIVED : { ...outcome, cause: undefined };
  };

/**
 * Shows a message in its conversation and sends it, or sends it again. Nothing is sent twice: a name
 * is under way only once, in all tabs, and what may have arrived is looked for first. Undefined when
 * there was nothing to do.
 */
export const deliver =
  (message: TempMessage, required_response = false): Step<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    const { temp_id } = message;
    if (underWay.has(temp_id)) return undefined;
    const isAgain = Boolean(copyOf(getState(), temp_id));
    underWay.add(temp_id);
    dispatch(addTempMessage(message));
    try {
      const outcome = await otherTabs.alone(sendingOf(temp_id), async () => {
        const sent = await inTurn(() => dispatch(send(message, { isAgain, required_response })));
        // The next tab goes by the record.
        await written();
        return sent;
      });
      if (!outcome) await dispatch(awaitOtherTab(temp_id));
      return outcome;
    } catch (reason) {
      console.warn(`A message could not be sent: ${reason}`);
      dispatch(failTempMessage(temp_id));
      return failure(reason);
    } finally {
      underWay.delete(temp_id);
    }
  };
