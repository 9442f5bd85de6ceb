/*
 * Signs a user out with the platform's parts replaced by stubs, and checks a single order: the
 * socket closes before the persisted store is cleared.
 */
import { SocketClient } from '../server/socket';
import { persistor } from '../store/persistence';
import { signedIn } from '../testing';

import { endSession } from './logout';

jest.mock('@/platform/appCache', () => ({ clearAppCache: async () => {} }));
jest.mock('@/platform/push', () => ({ push: { clearShown: () => {} } }));

test('nothing more comes for the user while the storage is cleared', async () => {
  const steps: string[] = [];
  // Both spies write into one list, so it shows the order between them.
  jest.spyOn(SocketClient, 'close').mockImplementation(() => void steps.push('socket'));
  jest.spyOn(persistor, 'clear').mockImplementation(async () => void steps.push('storage'));
  await signedIn().dispatch(endSession());
  expect(steps).toEqual(['socket', 'storage']);
});
