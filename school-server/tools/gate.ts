/*
 * Holds a request against the rules that its answer declares, and throws a Refusal at the first
 * breach. sessionOf settles the user and the headquarter from the headers; checkedBody settles
 * json and form from the body.
 */
import type { School } from '../school.ts';

import { accountOf } from './accounts.ts';
import { type Answer, type Ask, Form, type Part, Refusal } from './table.ts';

type Headers = Record<string, string | undefined>;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Who asks, and at which headquarter; headers too many are refused like headers too few. */
export function sessionOf(school: School, answer: Answer, headers: Headers) {
  const { authorization, headquarter: id } = headers;
  if (answer.token === 'no' && authorization) {
    throw new Refusal(400, 'This request is sent without Authorization');
  }
  const user = accountOf(school, authorization);
  // A token that fails is refused even where a token is optional; only a request without
  // Authorization can go on without a user.
  if (!user && (answer.token === 'yes' || authorization)) {
    const message = authorization ? 'The token is not valid' : 'Authorization is missing';
    throw new Refusal(401, message);
  }
  if (answer.headquarter === 'no' && id) {
    throw new Refusal(400, 'This request is sent without HEADQUARTER');
  }
  const memberships = user?.profile.member ?? [];
  // The header is text, hence the conversion. A visitor has no memberships, so naming a
  // headquarter ends in the 403 below.
  const headquarter = memberships.find(({ headquarters }) => String(headquarters.id) === id);
  if (id && !headquarter) throw new Refusal(403, `The user does not belong to headquarter ${id}`);
  // Visitors and users without memberships may leave the header out, as they have none to name.
  if (answer.headquarter === 'yes' && !id && memberships.length) {
    throw new Refusal(400, 'HEADQUARTER is missing');
  }
  return { user, headquarter: headquarter?.headquarters };
}

const contentTypes = {
  form: 'multipart/form-data',
  json: 'application/json',
  urlencoded: 'application/x-www-form-urlencoded',
};

/** The body, which has the kind and the members that the answer wants. */
export function checkedBody(
  { body: rule }: Answer,
  type = '',
  body: unknown,
  parts: Part[],
): Pick<Ask, 'json' | 'form'> {
  const received = { json: {}, form: new Form(parts) };
  if (!rule) return received;
  const expected = contentTypes[rule.kind];
  // Only the beginning is compared, so parameters may follow, as in "application/json;
  // charset=utf-8".
  if (!type.startsWith(expected)) throw new Refusal(400, `Expected ${expected}, got "${type}"`);
  if (rule.kind === 'urlencoded') {
    // Of a name sent twice, the last value stays.
    received.json = Object.fromEntries(new URLSearchParams(String(body)));
  }
  if (rule.kind === 'json') {
    if (!isRecord(body)) throw new Refusal(400, 'The body must be a JSON record');
    received.json = body;
  }
  // Must follow the steps above, since the rule checks the json that they fill in.
  rule.check(received);
  return received;
}
