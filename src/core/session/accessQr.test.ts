/*
 * Checks which text the access QR carries for each school id and token, and that an empty or
 * absent token gives no address.
 */
import { accessQrPicture } from './accessQr';
import type { UserState } from './slice';

const token = { status: 'ok', info: { id: 'a&b+1' } };

test.each([
  [129, token, JSON.stringify(token)],
  [undefined, token, JSON.stringify(token)],
  [168, token, 'a&b+1'],
  ['186', token, 'a&b+1 **'],
  [186, { status: 'ok' }, '{}'],
  [129, {}, null],
  [168, null, null],
])('the access QR of school %s holds the text that its readers know', (id, qr_token, text) => {
  const member = { headquarters: { school: { id } } };
  const address = accessQrPicture({ user: { qr_token, member } as unknown as UserState });
  // Without a token both sides are null, as `&&` passes it on.
  expect(address && new URL(address).search).toBe(text && `?text=${encodeURIComponent(text)}`);
});
