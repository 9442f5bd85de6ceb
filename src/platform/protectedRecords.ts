import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

import { onAppState } from './appState';

const KEY_NAME = 'protected-records';
const KEY_SIZE = 32;

/** Key stores take only a few KB, so they hold a random key and the file is encrypted with it. */
async function encryptionKey() {
  const stored = await SecureStore.getItemAsync(KEY_NAME);
  if (stored) return stored;
  const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
  const key = Array.from(Crypto.getRandomBytes(KEY_SIZE), (byte) => alphabet[byte % 64]).join('');
  // A file that came back without its key, as from a backup, can never be read.
  deleteMMKV(KEY_NAME);
  // A notification can start the app while the device is locked. The key goes into no backup: on
  // another device it would open the session there.
  await SecureStore.setItemAsync(KEY_NAME, key, {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return key;
}

const openFile = async () =>
  createMMKV({
    id: KEY_NAME,
    encryptionKey: await encryptionKey(),
    encryptionType: 'AES-256',
  });

const inFront = () =>
  new Promise<void>((resolve) => {
    const end = onAppState((state) => {
      if (state !== 'active') return;
      end();
      resolve();
    });
  });

/**
 * Until the device is unlocked for the first time it gives out no key. An app that the system wakes
 * before that waits for its user: without the records it would take the session for ended, and write
 * that down later.
 */
async function openWhenUnlocked() {
  try {
    return await openFile();
  } catch (reason) {
    if (AppState.currentState === 'active') throw reason;
    await inFront();
    return openFile();
  }
}

let opened: Promise<MMKV> | undefined;

/** Opens the file once; what failed is tried again by the next who needs it. */
const open = () =>
  (opened ??= openWhenUnlocked().catch((reason) => {
    opened = undefined;
    throw reason;
  }));

const write = async (key: string, text: string) => (await open()).set(key, text);

/** Texts that hold secrets, such as the session. */
export const protectedRecords = {
  read: async (key: string) => (await open()).getString(key) ?? null,
  write,
  /** Writes the first record of a new session. In a browser the app's other tabs go on with it. */
  begin: write,
  /** Writes a record that is there, and none that has been removed meanwhile. */
  update: async (key: string, text: string) => {
    const records = await open();
    if (records.contains(key)) records.set(key, text);
  },
  /** The texts of all records whose names begin so. */
  readAll: async (beginning: string) => {
    const records = await open();
    const names = records.getAllKeys().filter((name) => name.startsWith(beginning));
    return names.map((name) => records.getString(name) ?? '');
  },
  remove: async (key: string) => void (await open()).remove(key),
  /** Removes all records but one. */
  clear: async (spared: string) => {
    const records = await open();
    const text = records.getString(spared);
    records.clearAll();
    if (text !== undefined) records.set(spared, text);
  },
};
