/*
 * Signs users in and out and disables accounts. Signing in by password or by the identity
 * platform's token differs only in how the account is found; both ways end in `opened`, which
 * checks that the account is active and hands out the token. Refusals share one form.
 */
import type { Account } from '../../people/people.ts';
import type { School } from '../../school.ts';
import { newToken } from '../../tools/accounts.ts';
import {
  anyone,
  type Answers,
  Denial,
  headquarter,
  json,
  tokenAnywhere,
} from '../../tools/table.ts';

const refused = (text: string) => new Denial(400, text, { non_field_errors: [text] });

function signIn(school: School, username: unknown, password: unknown) {
  // One field takes the username, the email or the identification number, and the first account
  // that matches is used.
  const account = school.accounts.find(({ profile }) =>
    [profile.username, profile.email, profile.identification_id].includes(String(username)),
  );
  // An unknown user, an account without a password and a wrong password get the same answer. The
  // first test also stops an empty password from matching an empty one.
  if (!account?.password || account.password !== password) {
    throw refused('No puede iniciar sesión con las credenciales proporcionadas.');
  }
  return opened(account);
}

function opened({ active, profile }: Account) {
  if (!active) throw refused('Cuenta de usuario está deshabilitada.');
  return { token: newToken(profile.id), username: profile.username };
}

export const answers: Answers = {
  'POST /es/api/v1/api-token-auth/': anyone(
    json('username', 'password'),
    ({ school, json: body }) => signIn(school, body.username, body.password),
  ),
  'POST /es/api/v1/accounts/auth_azure/': anyone(json('access_token'), ({ school, json: body }) => {
    // An unknown token gives no id, so no account matches and the refusal follows.
    const id = school.identity.tokens.get(String(body.access_token));
    const account = school.accounts.find(({ profile }) => profile.id === id);
    if (!account) throw refused('El usuario no existe.');
    return opened(account);
  }),
  'POST /es/api/v1/accounts/logout/': headquarter(json('ostoken'), ({ school, json: body }) => {
    school.devices.delete(String(body.ostoken));
    return { status: 'success' };
  }),
  'GET /es/api/v1/accounts/last_login_app/': tokenAnywhere(({ user: { profile } }) => {
    // A first sign-in stays one until the user has chosen interests.
    if (profile.last_login) profile.last_login = new Date().toISOString();
    return { status: 'success', last_login: profile.last_login };
  }),
  'GET /es/api/v1/accounts/disable_user/': headquarter(({ user }) => {
    // `opened` reads this flag, so the next sign-in is refused.
    user.active = false;
    return { status: 'success' };
  }),
};
