import { createQueue } from '@/core/queue';
import type { Id } from '@/core/server/http';
import { once, sameId } from '@/core/store/lists';
import type { CoreState, Step, Store } from '@/core/store/store';
import { keptFiles } from '@/platform/keptFiles';
import { otherTabs } from '@/platform/otherTabs';
import { protectedRecords } from '@/platform/protectedRecords';

import { copyIn, temporary } from './messages';
import { ownId } from './people';
import { addTempMessage, endTempMessage, failTempMessage } from './requests';
import type { ChatsState, StateWithChats } from './slice';
import { isTemporary, type ShownMessage, type TempMessage } from './types';

/*
 * Each message that has not arrived has a record of its own on the device. In the copy of the store it
 * would not be safe: every tab of a browser writes the whole of that, also one that has slept and
 * knows nothing of the message, or nothing of its arrival.
 */

const BEGINNING = 'message ';
const recordOf = (temp_id: string) => BEGINNING + temp_id;

const report = (reason: unknown) => console.warn(`A message could not be kept: ${reason}`);
const withRecords = createQueue(report);
const withFiles = createQueue(report);

/** The messages whose records this tab has read or written. */
const recorded = new Set<string>();

async function readUnsent(user?: Id) {
  const texts = await protectedRecords.readAll(BEGINNING);
  return texts
    .map((text) => JSON.parse(text) as TempMessage)
    .filter(({ created_by }) => sameId(created_by.id, user));
}

/** The chats as the user has left them, with what has not arrived. */
export async function withUnsent(chats: ChatsState, user?: Id): Promise<ChatsState> {
  try {
    const unsent = await readUnsent(user);
    unsent.forEach(({ temp_id }) => recorded.add(temp_id));
    const others = chats.data_messages.filter(({ temp_id = '' }) => !recorded.has(temp_id));
    return { ...chats, data_messages: [...others, ...unsent] };
  } catch (reason) {
    report(reason);
    return chats;
  }
}

function keep(message: TempMessage) {
  const { temp_id } = message;
  void withRecords(async () => {
    const text = JSON.stringify(message);
    if (recorded.has(temp_id)) return protectedRecords.update(recordOf(temp_id), text);
    await protectedRecords.write(recordOf(temp_id), text);
    recorded.add(temp_id);
  });
}

function keepFile({ temp_id, document_original }: TempMessage) {
  if (document_original) void withFiles(() => keptFiles.keep(temp_id, document_original.uri));
}

function drop({ temp_id }: TempMessage) {
  otherTabs.tell(endTempMessage(temp_id));
  void withFiles(() => keptFiles.drop(temp_id));
  void withRecords(async () => {
    await protectedRecords.remove(recordOf(temp_id));
    recorded.delete(temp_id);
  });
}

/** Once all that was noted before is written. */
export const written = () => withRecords(async () => {});

/** Whether a message still has to be sent: another tab can have done it, unheard by this one. */
export const isUnsent = (temp_id: string) =>
  withRecords(
    async () => !recorded.has(temp_id) || (await protectedRecords.read(recordOf(temp_id))) !== null,
  ).catch(() => true);

/** What only one tab at a time may do. */
export const sendingOf = (temp_id: string) => `sending ${temp_id}`;

/** Waits for the tab that sends a message, and then notes whether it has arrived. */
export const awaitOtherTab =
  (temp_id: string): Step<Promise<void>> =>
  async (dispatch) => {
    await otherTabs.ended(sendingOf(temp_id));
    dispatch((await isUnsent(temp_id)) ? failTempMessage(temp_id) : endTempMessage(temp_id));
  };

/** Keeps what has not arrived, with its files, for as long as the store holds it. */
export function followUnsent({ getState, subscribe, dispatch }: Store) {
  const held = () => (getState() as StateWithChats).chats.data_messages;
  const isKnown = (message: ShownMessage) => isTemporary(message) && recorded.has(message.temp_id);
  let before = held().filter(isKnown);

  const follow = () => {
    const now = held();
    if (now === before) return;
    const [were, are] = [temporary(before), temporary(now)];
    before = now;
    are.filter((message) => !were.includes(message)).forEach(keep);
    are.filter(({ temp_id }) => !copyIn(were, temp_id)).forEach(keepFile);
    were.filter(({ temp_id }) => !copyIn(are, temp_id)).forEach(drop);
  };
  follow();
  subscribe(follow);
  // Those that another tab is sending have not failed.
  temporary(held()).forEach(({ temp_id }) => void dispatch(awaitOtherTab(temp_id)));
}

/** Whoever has to sign in again finds the unsent words of all tabs again; files go with the session. */
export async function unsentTexts(state: CoreState & StateWithChats) {
  const kept = await withRecords(() => readUnsent(ownId(state))).catch(() => []);
  return once([...temporary(state.chats.data_messages), ...kept], ({ temp_id }) => temp_id)
    .filter((message) => !message.document)
    .map((message) => addTempMessage({ ...message, fail_send: true }));
}
