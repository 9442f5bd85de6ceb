import { protectedRecords } from '@/platform/protectedRecords';

import { createQueue } from '../queue';
import { SCHOOL_SECRETS } from '../school/slice';
import { SchoolBuildConfig } from '../server/config';
import { isMember } from '../session/permissions';

import { singleFetchStatuses } from './fetchStatus';
import type { CoreState, Store } from './store';

type State = Record<string, unknown>;

const COPY = `${SchoolBuildConfig.school.key}root4`;
const PAUSE = 300;

/** The only record that stays when a session ends: what it has left for its user's next one. */
export const OUTLIVING = 'outliving';

/** Slices that start anew at every start of the app. */
const NOT_KEPT = [
  'navigationData',
  'FS',
  ...Object.keys(singleFetchStatuses),
  'news',
  'news_home',
  'news_categories',
  'coffeeshops',
  'home',
  'workoffers',
  'begun_comments',
  'gallery',
  'preview',
];

const isRecord = (value: unknown): value is State =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The stored value, with the initial one for each part that lacks its lists and records: a damaged
 * part must not cost the session beside it.
 */
function mended(stored: unknown, initial: unknown): unknown {
  if (stored == null || initial == null) return stored;
  if (!isRecord(initial))
    return Array.isArray(stored) === Array.isArray(initial) && !isRecord(stored) ? stored : initial;
  if (!isRecord(stored)) return initial;
  const parts = Object.entries(stored).map(([key, value]) => [key, mended(value, initial[key])]);
  return Object.fromEntries(parts);
}

/** What the user was about to do in a list; other lists share it, and could not end it. */
const BEGUN = ['selecting', 'selected', 'search'];

/** Members of the other slices that are left out. */
const LEFT_OUT: Record<string, readonly string[]> = {
  school: SCHOOL_SECRETS,
  user: ['expired'],
  notifications_count: ['last_notification_count'],
  notifications: BEGUN,
  messages: BEGUN,
  chats: BEGUN,
  notes: ['search'],
  awards: ['search'],
};

const without = (record: State, names: readonly string[]): State =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));

function kept(state: State): State {
  const copy = without(state, NOT_KEPT);
  for (const [slice, names] of Object.entries(LEFT_OUT)) {
    const value = copy[slice];
    if (isRecord(value)) copy[slice] = without(value, names);
  }
  return copy;
}

/** Makes a slice shorter than it is in use. */
type Shorten = Record<string, (slice: never) => unknown>;

const shortened = (state: State, shorten: Shorten): State => {
  const parts = Object.entries(shorten).map(([slice, cut]) => [slice, cut(state[slice] as never)]);
  return { ...state, ...Object.fromEntries(parts) };
};

/** The token of a user who is all the way in; without one a start leads to the sign-in. */
const sessionIn = (state: State) => {
  const { user } = state as unknown as CoreState;
  return isMember({ user }) ? user.token : '';
};

/** The session that the device's copy holds. */
let session = '';

let timer: ReturnType<typeof setTimeout> | undefined;
let write = () => {};

/** One storage operation at a time, so that a write never lands after a later clear. */
const inTurn = createQueue((reason) => console.warn(`The session could not be stored: ${reason}`));

/** The copy of the store on the device, from which the app continues at its next start. */
export const persistor = {
  /** The stored slices; a copy that cannot be read, or parts that do not fit, count as missing. */
  async restore(initial: State): Promise<State> {
    try {
      const stored: unknown = JSON.parse((await protectedRecords.read(COPY)) ?? '{}');
      if (!isRecord(stored)) return initial;
      const restored = { ...initial };
      for (const [slice, value] of Object.entries(kept(stored)))
        if (slice in initial && value != null) {
          const part = mended(value, initial[slice]);
          restored[slice] = isRecord(part) ? { ...(initial[slice] as State), ...part } : part;
        }
      session = sessionIn(restored);
      return restored;
    } catch (reason) {
      console.warn(`The stored session could not be read: ${reason}`);
      return initial;
    }
  },

  /** Writes the store's changes from now on, a moment after each. */
  follow(store: Omit<Store, 'dispatch'>, shorten: Shorten = {}) {
    write = () => {
      clearTimeout(timer);
      timer = undefined;
      void inTurn(async () => {
        const state = shortened(store.getState() as State, shorten);
        const text = JSON.stringify(kept(state));
        const now = sessionIn(state);
        if (now && now !== session) await protectedRecords.begin(COPY, text);
        else await protectedRecords.write(COPY, text);
        session = now;
      });
    };
    store.subscribe(() => {
      timer ??= setTimeout(write, PAUSE);
    });
  },

  /** Writes at once what would follow a moment later: for an app that is about to start anew. */
  async finish() {
    if (timer) write();
    await inTurn(async () => {});
  },

  clear() {
    clearTimeout(timer);
    timer = undefined;
    return inTurn(async () => {
      await protectedRecords.clear(OUTLIVING);
      session = '';
    });
  },
};
