/*
 * Runs the phone's protected records over a map in place of the encrypted file, with a key store
 * whose answers each test sets. The order of the tests counts: the module keeps the file once it
 * is open, so a locked device can be tried only before the first success.
 */
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';
import { createMMKV } from 'react-native-mmkv';

import { protectedRecords } from './protectedRecords';

jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn() }));

const file = new Map<string, string>();
jest.mocked(createMMKV).mockReturnValue({
  getString: (name: string) => file.get(name),
  set: (name: string, text: string) => file.set(name, text),
  clearAll: () => file.clear(),
} as never);

const keyOfDevice = jest.mocked(SecureStore.getItemAsync);

test('a device that gives out no key yet costs nobody the session', async () => {
  file.set('copy', 'session');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const locked = new Error('User interaction is not allowed');

  // In front of the user it is a fault, which the next reader need not meet.
  AppState.currentState = 'active';
  keyOfDevice.mockRejectedValueOnce(locked);
  await expect(protectedRecords.read('copy')).rejects.toBe(locked);

  // A notification has woken the app.
  AppState.currentState = 'background';
  keyOfDevice.mockRejectedValueOnce(locked).mockResolvedValue('key');
  const reading = protectedRecords.read('copy');
  // A timer fires after the pending promises have run, so by now the key has been refused and the
  // reader waits for the app to come to the front.
  await new Promise((resolve) => setTimeout(resolve));
  expect(createMMKV).not.toHaveBeenCalled();
  // Plays the user's return through the listener registered last; the second request for the key
  // then succeeds.
  listen.mock.lastCall?.[1]('active');
  expect(await reading).toBe('session');
});

test('the end of a session spares one record, and no other', async () => {
  keyOfDevice.mockResolvedValue('key');
  file.set('copy', 'session').set('left', 'payments');
  await protectedRecords.clear('left');
  expect([...file]).toEqual([['left', 'payments']]);
});
