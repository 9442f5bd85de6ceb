/*
 * Sends an upload through React Native's own XMLHttpRequest and lets the platform report a
 * time-out, to check that the promise rejects and does not stay open.
 */
import { DeviceEventEmitter } from 'react-native';

import { fetchWithProgress } from './progress';

const networking = require('react-native/Libraries/Network/RCTNetworking').default;
const PhoneRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;

test('an upload that the phone gives up has failed', async () => {
  const id = 1;
  globalThis.XMLHttpRequest = PhoneRequest;
  jest.spyOn(networking, 'sendRequest').mockImplementation((...given) => {
    // Looks for the callback by its type, whatever its position; it gives the request the id that
    // the event below must carry.
    const takeId = given.find((one) => typeof one === 'function') as (id: number) => void;
    takeId(id);
  });
  const upload = fetchWithProgress('https://school', { method: 'POST', headers: {} }, () => {});
  const isTimeout = true;
  DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, 'It took too long', isTimeout]);
  await expect(upload).rejects.toThrow('Network request failed');
});
