/*
 * Describes the requests for listing, sending and deleting threads and for replying, together with
 * plain actions for the selection and the open thread. Each `request` is a function from its
 * arguments to an address, the data to send and a `take` that reads the answer. The outcomes reach
 * the reducers of the slice as success actions, which is why ids are sent along where an answer
 * alone does not tell the thread. Replies go to the same address as new threads and differ by
 * their `main` part.
 */
import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { audienceParts, pickedPart, receiverParts } from '@/core/publications/requests';
import { itemOf, pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { type Outcome, request } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId } from '@/core/store/lists';
import type { CoreState, Step } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';

import type { StateWithMessages } from './slice';
import type { MessengerReply, MessengerThread } from './types';

const { MESSAGES } = APIRoutes;

export const toggleMessageSelecting = (selecting: boolean) => ({
  type: ActionTypes.MESSAGES_SELECTING,
  selecting,
});

export { enabledSearchMessage } from '@/core/store/messageSelection';

/**
 * Makes a thread of the list the open one; the replies of all threads are then read anew. No screen
 * calls it yet.
 */
export const messageResponseOpen =
  (thread: Id): Step<void> =>
  (dispatch, getState) => {
    const { messages } = getState() as CoreState & StateWithMessages;
    // A thread that is not in the loaded list gives undefined. The action is dispatched all the
    // same, and the reducer then stores null and drops the held replies.
    const message = messages.data.find(({ id }) => sameId(id, thread));
    dispatch({ type: ActionTypes.MESSAGES_OPEN, message });
  };

export const getMessages = request('MESSAGES', (page = 1) => ({
  get: `${MESSAGES}?page=${page}`,
  take: pageOf<MessengerThread>,
  latest: true,
}));

interface NewReply {
  /** The thread that it belongs to. */
  main: Id;
  title: string;
  body: string;
  document: MediaFile | null;
}

/**
 * Kept inside the file because the caller would have to supply the headquarter;
 * `postMessagesResponseNew` adds it. The `message_id` in the context travels with the success
 * action, and the reducer needs it to find the thread that the new reply joins.
 */
const postReply = request('MESSAGES_RESPONSE_NEW', (reply: NewReply, headquarter: Id | null) => ({
  post: MESSAGES,
  form: [
    ['body', reply.body],
    ['title', reply.title],
    ['main', reply.main],
    ...pickedPart('document', reply.document, true),
    ['headquarter', String(headquarter)],
  ],
  take: itemOf<MessengerReply>,
  context: { message_id: reply.main },
}));

/**
 * Reads the headquarter from the session at the moment of sending, so screens pass only the reply
 * itself.
 */
export const postMessagesResponseNew =
  (reply: NewReply): Step<Promise<Outcome<MessengerReply>>> =>
  (dispatch, getState) =>
    dispatch(postReply(reply, sessionOf(getState()).headquarter));

export const deleteMessage = request('MESSAGES_DELETE', (message_id: Id) => ({
  delete: `${MESSAGES}${message_id}/`,
  as: 'user',
  // Status 204 comes without a body, so the id is put into the result for the reducer, which
  // removes that thread from the list and the selection. With another status `take` gives
  // undefined and the thread stays listed.
  take: (response) => (response === 204 ? { response, message_id } : undefined),
}));

interface NewThread extends ReceiversForm {
  title: string;
  body: string;
  required_response: boolean;
  block_response: boolean;
  document: MediaFile | null;
}

/** Who of the receivers does not answer at this hour, beside the new thread. */
type SentThread = MessengerThread & { no_in_schedule?: string[] };

/**
 * The parts are written in a fixed order, which the tests check: receivers first, one part for
 * each, then the wider audience, the texts, the two switches and the document. For receivers 5 and
 * 6 there are two `receiver` parts. The optional signal lets the caller abort the sending.
 */
export const postMessagesNew = request(
  'MESSAGES_NEW',
  (thread: NewThread, signal?: AbortSignal) => ({
    post: MESSAGES,
    changes: RouteNames.MESSAGES,
    signal,
    form: [
      ...receiverParts(thread.receivers),
      ...audienceParts(thread),
      ['body', thread.body],
      ['title', thread.title],
      ['required_response', thread.required_response],
      ['block_response', thread.block_response],
      ...pickedPart('document', thread.document, true),
    ],
    take: itemOf<SentThread>,
  }),
);
