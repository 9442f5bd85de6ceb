/*
 * Makes and reads the tokens that tell who is asking. A token carries its own proof, a signature
 * over the user's id and a random nonce, so newToken stores nothing and accountOf finds the
 * account again from the text alone.
 */
import { createHmac, randomBytes } from 'node:crypto';

import type { School } from '../school.ts';

export const profileOf = (school: School, id: number | undefined) =>
  school.accounts.find(({ profile }) => profile.id === id)?.profile;

const signed = (text: string) =>
  createHmac('sha256', 'sample school').update(text).digest('base64url');

/** A token that still holds after this server was started anew. */
export function newToken(userId: number) {
  const text = `${userId}.${randomBytes(12).toString('hex')}`;
  return `${text}.${signed(text)}`;
}

export function accountOf(school: School, authorization: string | undefined) {
  const token = /^JWT (\S+)$/.exec(authorization ?? '')?.[1];
  if (!token) return undefined;
  const [id, nonce, signature] = token.split('.');
  if (signature !== signed(`${id}.${nonce}`)) return undefined;
  // An account that is not active yields undefined, even for a correctly signed token.
  return school.accounts.find(({ profile, active }) => active && String(profile.id) === id);
}
