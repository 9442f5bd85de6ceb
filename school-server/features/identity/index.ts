/*
 * Stands in for an outside sign-in platform, from the discovery document to the access token. The
 * authorize route shows either a consent page or a list of people, depending on the scope. Each
 * link in the list carries a code already stored in `school.identity.codes`, and `redeem`
 * exchanges such a code for a token in `school.identity.tokens`, which maps it to the user's id.
 */
import { createHash, randomUUID } from 'node:crypto';

import { anyone, type Answers, type Ask, file, Refusal, urlencoded } from '../../tools/table.ts';
import { escaped } from '../../tools/text.ts';

/**
 * What a sign-in fixed when its code was issued. The redemption must present the same client and
 * redirect, and a verifier that hashes to `challenge`.
 */
interface AuthorizationCode {
  userId: number;
  challenge: string;
  clientId: string;
  redirect: string;
}

export const seed = () => ({
  /** Its open codes and the owners of its tokens. */
  identity: { codes: new Map<string, AuthorizationCode>(), tokens: new Map<string, number>() },
});

/**
 * The outside identity platform, on addresses of the form /identity/TENANT/oauth2/v2.0/: the
 * authorisation-code flow, with PKCE where the app itself redeems the code.
 */
export const answers: Answers = {
  'GET /identity/:tenant/v2.0/.well-known/openid-configuration': anyone(({ origin, params }) => {
    const base = `${origin}/identity/${params.tenant}`;
    return {
      issuer: `${base}/v2.0`,
      authorization_endpoint: `${base}/oauth2/v2.0/authorize`,
      token_endpoint: `${base}/oauth2/v2.0/token`,
    };
  }),
  'GET /identity/:tenant/oauth2/v2.0/authorize?client_id&response_type&redirect_uri&scope&state&code_challenge?&code_challenge_method?&response_mode?&prompt?&nonce?':
    anyone((ask) => (isConsent(ask) ? consentPage(ask) : signInPage(ask))),
  'POST /identity/:tenant/oauth2/v2.0/token': anyone(
    urlencoded('grant_type', 'client_id', 'code', 'redirect_uri', 'code_verifier', 'scope?'),
    redeem,
  ),
};

function returnAddress(redirect: string, values: Record<string, string>) {
  // `new URL` throws when the address is not absolute.
  const address = new URL(redirect);
  // The address ends up in a link's `href`, where this scheme would run as script on a click.
  if (address.protocol === 'javascript:') throw new Refusal(400, 'Bad redirect_uri');
  // `set` replaces a parameter of the same name and keeps the others that the redirect already
  // had.
  for (const [name, value] of Object.entries(values)) address.searchParams.set(name, value);
  // Escaped because callers put the result straight into a quoted attribute; the & between
  // parameters needs it too.
  return escaped(address.href);
}

/**
 * Title and content go into the page as they are, so callers must escape whatever comes from data
 * or the query.
 */
const pageOf = (title: string, content: string) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width"><link rel="icon" href="data:,"><title>${title}</title>
<style>body{font:16px/1.4 system-ui,sans-serif;background:#eef2f6;margin:0;padding:24px}main{max-width:400px;margin:auto;background:#fff;border-radius:12px;padding:24px}ul{list-style:none;padding:0}a{display:block;padding:10px;border-radius:8px;color:#23395b;text-decoration:none}a:hover,a:focus{background:#e4ecf4}</style>
<main><h1>${title}</h1>${content}</main></html>`,
  );

const isConsent = ({ query }: Ask<undefined>) => query.scope?.includes('OnlineMeetings');

/** Asks whether the school may arrange meetings; the answer goes to the school's own server. */
function consentPage({ school: { settings }, params, query }: Ask<undefined>) {
  // The tenant, the client and the response type must all agree with the school's settings before
  // a link is offered.
  const isSchool =
    params.tenant === settings.tenant_teams &&
    query.client_id === settings.client_id_app_teams &&
    query.response_type === 'code';
  if (!isSchool) throw new Refusal(400, 'Unknown application');
  // This code is not entered in `identity.codes`; only the sign-in page fills that map.
  const answer = { code: randomUUID(), state: query.state ?? '' };
  const accept = returnAddress(query.redirect_uri ?? '', answer);
  return pageOf('El colegio quiere crear reuniones', `<a href="${accept}">Aceptar</a>`);
}

/** A page with one link for each person that can sign in; each leads back to the app. */
function signInPage({ school, query }: Ask<undefined>) {
  const { redirect_uri: redirect = '', state = '', client_id: clientId = '' } = query;
  const { code_challenge: challenge = '', scope = '' } = query;
  // Sorting makes the order of the scopes irrelevant. Capitals sort before small letters, so
  // 'openid profile User.Read' becomes 'User.Read openid profile', the form compared below.
  const scopes = scope.split(' ').sort().join(' ');
  if (query.response_type !== 'code' || query.code_challenge_method !== 'S256') {
    throw new Refusal(400, 'Only the code flow with S256 is offered');
  }
  if (scopes !== 'User.Read openid profile') throw new Refusal(400, `Unexpected scope "${scope}"`);

  // Accounts without a password are not offered.
  const people = school.accounts
    .filter(({ password }) => password)
    .map(({ profile: { id, first_name, last_name, email } }) => {
      // Each person needs a separate code before anyone clicks, since the link itself must carry
      // it and the code decides who signs in.
      const code = randomUUID();
      school.identity.codes.set(code, { userId: id, challenge, clientId, redirect });
      const name = escaped(`${first_name} ${last_name}`);
      return `<li><a href="${returnAddress(redirect, { code, state })}"><b>${name}</b><br>${escaped(email)}</a></li>`;
    });
  // Cancelling also returns to the app, with an error in place of the code and the same `state`,
  // so the app can match it to its request.
  const cancelled = returnAddress(redirect, { error: 'access_denied', state });
  return pageOf(
    'Elige una cuenta',
    `<ul>${people.join('')}</ul><a href="${cancelled}">Cancelar</a>`,
  );
}

function redeem({ school: { identity: platform }, json: body }: Ask<undefined>) {
  const name = String(body.code);
  const code = platform.codes.get(name);
  // The S256 method of PKCE: the SHA-256 of the verifier in base64url must equal the challenge
  // sent at sign-in.
  const challenge = createHash('sha256').update(String(body.code_verifier)).digest('base64url');
  // For an unknown code the first comparison sets undefined against a string and fails, so the
  // later ones never read a missing entry.
  const isGenuine =
    code?.challenge === challenge &&
    code.clientId === body.client_id &&
    code.redirect === body.redirect_uri &&
    body.grant_type === 'authorization_code';
  if (!code || !isGenuine) {
    const error = { error: 'invalid_grant', error_description: 'The code does not fit' };
    throw new Refusal(400, error.error_description, error);
  }
  // A code works once. A failed attempt throws before this point and leaves the code open.
  platform.codes.delete(name);
  const access_token = randomUUID();
  platform.tokens.set(access_token, code.userId);
  return {
    access_token,
    token_type: 'Bearer',
    expires_in: 3600,
    scope: 'openid profile User.Read',
  };
}
