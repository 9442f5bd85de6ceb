import { protectedRecords } from '@/platform/protectedRecords';

import { createQueue } from '../queue';
import type { Id } from '../server/http';
import { sameId } from '../store/lists';
import { OUTLIVING, persistor } from '../store/persistence';
import type { StoreAction } from '../store/reducer';
import type { CoreState, Store } from '../store/store';

import { isMember } from './permissions';

/** What a feature must not lose with a session that expires, as the actions that bring it back. */
type Keeper = (state: never) => StoreAction[] | Promise<StoreAction[]>;

interface Left {
  user: Id;
  actions: StoreAction[];
}

const inTurn = createQueue((reason) => console.warn(`What a session left was lost: ${reason}`));

/** A storage that fails must keep nobody from signing out. */
const quietly = (work: () => Promise<void>) => inTurn(work).catch(() => {});

let keepers: Keeper[] = [];

const memberIn = (state: CoreState) => (isMember(state) ? state.user.profile.id : undefined);

/** Notes on the device what the user shall find again after the next sign-in. */
export const keepForReturn = (state: CoreState) =>
  quietly(async () => {
    const user = memberIn(state);
    const actions = (await Promise.all(keepers.map((keeper) => keeper(state as never)))).flat();
    if (user === undefined || actions.length === 0) return;
    await protectedRecords.write(OUTLIVING, JSON.stringify({ user, actions } satisfies Left));
  });

/** Gives what an ended session has left back to its user; any other one's sign-in removes it. */
export function outliveExpiry({ getState, subscribe, dispatch }: Store, ...features: Keeper[]) {
  keepers = features;
  let last: CoreState | undefined;

  const giveBack = async () => {
    const text = await protectedRecords.read(OUTLIVING);
    const member = memberIn(getState() as CoreState);
    if (text === null || member === undefined) return;
    const { user, actions } = JSON.parse(text) as Left;
    if (sameId(user, member)) actions.forEach((action) => dispatch(action));
    // The record goes only once the store's copy has it.
    await persistor.finish();
    await protectedRecords.remove(OUTLIVING);
  };
  const follow = () => {
    const [before, now] = [last, getState() as CoreState];
    last = now;
    if (before && memberIn(before) === memberIn(now)) return;
    if (memberIn(now) !== undefined) void quietly(giveBack);
    // A sign-in has failed at its last step, and nobody knows yet whose the next one is.
    else if (before && now.user.token) void keepForReturn(before);
  };
  follow();
  subscribe(follow);
}
