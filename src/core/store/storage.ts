import { keptFiles } from '@/platform/keptFiles';
import { protectedRecords } from '@/platform/protectedRecords';
import { records } from '@/platform/records';

import { AppConstants } from '../constants';

import { ActionTypes } from './actionTypes';
import { persistor } from './persistence';
import type { Step } from './store';

export const storeHalls = { AUTH: 'auth' } as const;

/** The session's record holds its secrets; the others are plain. */
const homeOf = (record: string) => (record === storeHalls.AUTH ? protectedRecords : records);

/** Does the work and, when the device's storage refuses, writes that down and goes on. */
async function quietly<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (reason) {
    console.warn(`The device's storage failed: ${reason}`);
    return undefined;
  }
}

const keyOf = (record: string) => AppConstants.LOCAL_STORAGE + record;

/** Named records on the device. A missing one reads as null, an unreadable one as nothing. */
export const LocalStore = {
  getItems: (record: string) =>
    quietly(async () => {
      const text = await homeOf(record).read(keyOf(record));
      return text === null ? null : (JSON.parse(text) as unknown);
    }),
  write: (record: string, value: unknown) =>
    quietly(() => homeOf(record).write(keyOf(record), JSON.stringify(value))),
  deleteAll: async () => {
    await quietly(() => persistor.clear());
    await quietly(() => keptFiles.clear());
    await quietly(() => records.clear());
  },
};

export const writeAuth =
  (session: unknown): Step<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: ActionTypes.WRITE_LOGIN });
    await LocalStore.write(storeHalls.AUTH, session);
  };

/** Ends the session: every slice but the school's starts anew, and the device forgets the user. */
export const deleteDataSession = (): Step<Promise<void>> => async (dispatch) => {
  dispatch({ type: ActionTypes.DELETE_DATA_SESSION });
  await LocalStore.deleteAll();
};
