import { APIRoutes } from '../server/config';
import type { CoreState } from '../store/store';

const idOf = (token: Record<string, unknown>) => (token.info as { id?: unknown } | undefined)?.id;

/** What the readers at the school's doors expect in the code; some schools have their own form. */
function qrText(token: Record<string, unknown>, school: number) {
  if (school !== 168 && school !== 186) return JSON.stringify(token);
  const id = idOf(token);
  if (!id) return '{}';
  return school === 186 ? `${id} **` : String(id);
}

/**
 * The picture of the user's access QR; null while the session has no token for it. Every screen that
 * shows it asks this address, so that one finds it in the cache when another has fetched it.
 */
export function accessQrPicture({ user: { qr_token, member } }: Pick<CoreState, 'user'>) {
  if (!qr_token || !Object.keys(qr_token).length) return null;
  const text = qrText(qr_token, Number(member?.headquarters?.school?.id));
  return `${APIRoutes.ROOT}${APIRoutes.QR_PROFILE}?text=${encodeURIComponent(text)}`;
}
