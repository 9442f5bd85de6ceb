/*
 * Replaces both calls of `Linking`: `canOpenURL` says no throughout, so the result can follow only
 * from whether `openURL` resolves or rejects.
 */
import { Linking } from 'react-native';

import { openOutside } from './links';

test('every address is tried, as an iPhone knows only of some apps beforehand', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  expect(await openOutside('itms-apps://app')).toBe(true);
  open.mockRejectedValue(new Error('No app for it'));
  expect(await openOutside('itms-apps://app')).toBe(false);
});
