import { APIRoutes } from '../server/config';
import type { CoreState } from '../store/store';

type Token = Record<string, unknown>;

const idOf = (token: Token) => (token.info as { id?: unknown } | undefined)?.id;

/** The picture of a code with a text made of the user's token; null while the session has none. */
const codeWith =
  (textOf: (token: Token, school: number) => string) =>
  ({ user: { qr_token, member } }: Pick<CoreState, 'user'>) => {
    if (!qr_token || !Object.keys(qr_token).length) return null;
    const text = textOf(qr_token, Number(member?.headquarters?.school?.id));
    return `${APIRoutes.ROOT}${APIRoutes.QR_PROFILE}?text=${encodeURIComponent(text)}`;
  };

const wholeToken = (token: Token) => JSON.stringify(token);

/** Some schools know their people by the plain id. */
const ownText = (token: Token, school: number) =>
  school === 168 || school === 186 ? String(idOf(token) || '{}') : wholeToken(token);

/** The code that the user shows to others in the app. */
export const profileQrPicture = codeWith(wholeToken);

/** The code of the identity card. */
export const cardQrPicture = codeWith(ownText);

/**
 * The user's access QR, as the readers at the school's doors want it. Every screen that shows it asks
 * this address, so that one finds it in the cache when another has fetched it.
 */
export const accessQrPicture = codeWith((token, school) =>
  school === 186 && idOf(token) ? `${idOf(token)} **` : ownText(token, school),
);
