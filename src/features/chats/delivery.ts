import { failure, isUnsure, type Outcome, success } from '@/core/server/request';
import type { CoreState, Step } from '@/core/store/store';
import { keptFiles } from '@/platform/keptFiles';
import { otherTabs } from '@/platform/otherTabs';
import { waitAtMost } from '@/platform/wait';

import { arrivedAs, copyIn } from './messages';
import {
  addMessageFromWS,
  addTempMessage,
  failTempMessage,
  getNewestMessages,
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

/** Whether a message has arrived although no answer told so; undefined when nobody can say. */
const hasArrived =
  ({ temp_id, group_chat, headquarter }: TempMessage): Step<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const newest = await dispatch(getNewestMessages(group_chat, headquarter));
    const copy = copyOf(getState(), temp_id);
    if (!copy) return true;
    if (newest.status !== 'success' || copy.after === undefined) return undefined;
    const arrived = arrivedAs(copy, newest.data.results);
    if (arrived) dispatch(addMessageFromWS({ ...arrived, temp_id }));
    return Boolean(arrived);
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
    // Whoever has signed out meanwhile sends nothing more.
    if (!copyOf(getState(), temp_id) || !(await isUnsent(temp_id))) return undefined;
    if (isAgain && (await dispatch(hasArrived(message)))) return ARRIVED;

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
    const arrived = await dispatch(hasArrived(message));
    if (arrived === undefined) return outcome;
    return arrived ? ARRIVED : { ...outcome, cause: undefined };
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
