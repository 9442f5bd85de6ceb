/*
 * Answers the app's questions about an account: whether terms and policy are accepted, whether a
 * password has to be changed, and whether a new one is good enough. The flags in user.due say what
 * is still open; some requests clear them and others report them. The password rules return a text
 * that is empty when nothing is wrong, and verdict turns that text into the status and message
 * sent back.
 */
import type { Account } from '../../people/people.ts';
import { type Answers, headquarter, token, tokenAnywhere, visitor } from '../../tools/table.ts';

/**
 * The limit itself is refused: 4 earlier requests give status true, 5 give false.
 */
const passwordRequestsADay = 5;

/** Why a new password is too simple, if it is. */
function weakness(password: string) {
  // The patterns need the g flag, as match otherwise gives just the first hit and a count of two
  // could not be reached.
  const count = (kind: RegExp) => (password.match(kind) ?? []).length;
  // The rules are tested in turn and the first one broken gives the message. "Clave@20_24" passes
  // them all: 11 characters, two special ones, four digits, a capital, and nothing three times in
  // a row.
  if (password.length < 10) return 'La contraseña debe ser mínimo de diez (10) caracteres.';
  // Only the characters listed count as special: an underscore does, an exclamation mark does not.
  if (count(/[\^*%.=~@_/:]/g) < 2) {
    return 'Incluye mínimo dos (2) caracteres especiales.';
  }
  if (count(/\d/g) < 2) return 'Incluye mínimo dos (2) números.';
  if (!count(/\p{Lu}/gu)) return 'Incluye mínimo una (1) mayúscula.';
  // The back reference finds a character three times in a row, so "aaa" is refused while "aa" or
  // "aba" is not.
  return /(.)\1\1/.test(password) ? 'No debes incluir tres (3) caracteres repetidos.' : '';
}

/**
 * An empty problem means success, so status is true exactly when there is no message.
 */
const verdict = (problem: string) => ({ status: !problem, message: problem });

const accept = (what: 'terms' | 'policy') =>
  tokenAnywhere(({ user }) => {
    // A flag in due is true while something is still to be done, so accepting sets it to false,
    // and isDone turns it round for its answer.
    user.due[what] = false;
    return { status: true };
  });

const isDone = (what: keyof Account['due']) =>
  headquarter(({ user }) => ({ status: !user.due[what] }));

/** What the app checks about an account before and after a sign-in. */
export const answers: Answers = {
  'GET /es/api/v1/accounts/accept_terms_and_conditions/?username': accept('terms'),
  'GET /es/api/v1/accounts/accept_policy_accept/?username': accept('policy'),
  'GET /es/api/v1/accounts/validate_terms_conditions/': isDone('terms'),
  'GET /es/api/v1/accounts/validate_policy_conditions/': isDone('policy'),
  'GET /es/api/v1/accounts/validate_user_login/?username': tokenAnywhere(() => ({ status: true })),
  'GET /es/api/v1/accounts/modal_validate_password/': headquarter(({ user }) => ({
    status: user.due.password ? 1 : 0,
  })),
  'GET /es/api/v1/accounts/login_validate_change_password_web/?username': token(({ user }) => {
    user.due.signInAgain = false;
    return { status: 0 };
  }),
  'GET /es/api/v1/accounts/validate_change_password_web/': headquarter(({ user }) => ({
    status: user.due.signInAgain ? 1 : 0,
  })),

  'GET /es/api/v1/accounts/validate_user_login_varnoth/?username': visitor(({ school, query }) =>
    verdict(
      school.accounts.some(({ profile }) => profile.username === query.username)
        ? ''
        : 'El usuario no existe.',
    ),
  ),
  'GET /es/api/v1/accounts/login_attempts/?username&password': visitor(() => verdict('')),
  'GET /es/api/v1/accounts/reset_password_five_validate/?username': visitor(
    ({ school, query }) => ({
      status: (school.passwordRequests.get(query.username ?? '') ?? 0) < passwordRequestsADay,
    }),
  ),

  'GET /es/api/v1/accounts/validate_password_characters_reset2/?new_password1': token(({ query }) =>
    verdict(weakness(query.new_password1 ?? '')),
  ),
  'GET /es/api/v1/accounts/validate_password_five/?new_password1': token(({ user, query }) =>
    verdict(query.new_password1 === user.password ? 'La contraseña ya fue usada.' : ''),
  ),
  'GET /es/api/v1/accounts/update_password_old/?password_old&new_password': headquarter(
    ({ user, query: { password_old, new_password = '' } }) => {
      // Both tests come before any change, so a refused request leaves the password and the flags
      // as they were.
      if (password_old !== user.password) {
        return { status: 0, message: 'La contraseña actual no es correcta.' };
      }
      if (new_password.length < 6) {
        return { status: 0, message: 'La contraseña debe ser mínimo de 6 caracteres.' };
      }
      user.password = new_password;
      // The change is no longer due, so modal_validate_password answers 0 from now on.
      user.due.password = false;
      return { status: 1, message: 'La contraseña fue modificada.' };
    },
  ),
};
