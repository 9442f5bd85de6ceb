import { recordOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { lookUp } from '../server/request';

/** The server's verdict on a password: 1 or true is a yes. */
interface PasswordVerdict {
  status: number | boolean;
  message?: string;
}

const { ACCOUNTS } = APIRoutes;

/** Comes before the question whether a first password has to be changed. */
export const validateFirstLogin = (username: string) =>
  lookUp(`${ACCOUNTS}validate_user_login/?username=${encodeURIComponent(username)}`);

const check = (path: string) => (password: string) =>
  lookUp(`${ACCOUNTS}${path}/?new_password1=${encodeURIComponent(password)}`, {
    take: recordOf<PasswordVerdict>,
    as: 'user',
  });

/** Some schools let a password be changed once a day. */
export const mayChangePassword = () =>
  lookUp(`${ACCOUNTS}validate_password_reset/`, { take: recordOf<PasswordVerdict>, as: 'user' });

export const checkPasswordRules = check('validate_password_characters_reset2');
export const checkPasswordHistory = check('validate_password_five');

export const changePassword = (current: string, wanted: string) =>
  lookUp(
    `${ACCOUNTS}update_password_old/?password_old=${encodeURIComponent(current)}` +
      `&new_password=${encodeURIComponent(wanted)}`,
    { take: recordOf<PasswordVerdict>, acts: true },
  );
