import { protectedRecords } from '@/platform/protectedRecords';

import { createQueue } from '../queue';
import type { Id } from '../server/http';
import { sameId } from '../store/lists';
import { OUTLIVING, persistor } from '../store/persistence';
import type { StoreAction } from '../store/reducer';
import type { CoreState, Dispatch } from '../store/store';

import { isMember } from './permissions';

/** What a feature must not lose with a session that expires, as the actions that bring it back. */
type Keeper = (state: never) => StoreAction[];

interface Left {
  user: Id;
  actions: StoreAction[];
}

interface Store {
  getState(): unknown;
  subscribe(listener: () => void): void;
  dispatch: Dispatch;
}

const inTurn = createQueue((reason) => console.warn(`What a session left was lost: ${reason}`));

/** A storage that fails must keep nobody from signing out. */
const quietly = (work: () => Promise<void>) => inTurn(work).catch(() => {});

let keepers: Keeper[] = [];

/** Who is all the way in: after a sign-in that was broken off somebody else can still come. */
const memberIn = (state: CoreState) => (isMember(state) ? state.user.profile.id : undefined);

/** Notes on the device what the user shall find again after the next sign-in. */
export const keepForReturn = (state: CoreState) =>
  quietly(async () => {
    const user = memberIn(state);
    const actions = keepers.flatMap((keeper) => keeper(state as never));
    if (user === undefined || actions.length === 0) return;
    await protectedRecords.write(OUTLIVING, JSON.stringify({ user, actions } satisfies Left));
  });

/** Gives what an ended session has left back to its user; any other one's sign-in removes it. */
export function outliveExpiry({ getState, subscribe, dispatch }: Store, ...features: Keeper[]) {
  keepers = features;
  let member: Id | undefined;

  const giveBack = async () => {
    const text = await protectedRecords.read(OUTLIVING);
    if (text === null || member === undefined) return;
    const { user, actions } = JSON.parse(text) as Left;
    if (sameId(user, member)) actions.forEach((action) => dispatch(action));
    // The record goes only once the store's copy has it.
    await persistor.finish();
    await protectedRecords.remove(OUTLIVING);
  };
  const follow = () => {
    const before = member;
    member = memberIn(getState() as CoreState);
    if (member !== undefined && !sameId(member, before)) void quietly(giveBack);
  };
  follow();
  subscribe(follow);
}
