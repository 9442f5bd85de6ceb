import { listOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { TimedApiClient } from '@/core/server/http';
import { lookUp, taken } from '@/core/server/request';

const { ACCOUNTS, HEADQUARTERS } = APIRoutes;

export const validateWebPassword = (username: string) =>
  lookUp(`${ACCOUNTS}login_validate_change_password_web/?username=${encodeURIComponent(username)}`);

/** A picture that fills the screen. */
export interface IntroSlideRecord {
  img: string;
  background_color: string;
}

export const getIntro = async () =>
  taken(await TimedApiClient.get(`${HEADQUARTERS}intro/`), listOf<IntroSlideRecord>);

interface EntryCheck {
  status: boolean;
  message?: string;
}

/** Whether a user of the corporate schools may sign in with a password. */
export const checkUsername = (username: string) =>
  lookUp(`${ACCOUNTS}validate_user_login_varnoth/?username=${encodeURIComponent(username)}`, {
    take: recordOf<EntryCheck>,
  });

export const checkAttempt = (username: string, password: string) =>
  lookUp(
    `${ACCOUNTS}login_attempts/?username=${encodeURIComponent(username)}` +
      `&password=${encodeURIComponent(password)}`,
    { take: recordOf<EntryCheck> },
  );

/** The server lets a user ask for a new password a few times a day. */
export const mayResetPassword = (username: string) =>
  lookUp(`${ACCOUNTS}reset_password_five_validate/?username=${encodeURIComponent(username)}`, {
    take: recordOf<{ status?: boolean }>,
    as: 'user',
  });

export const disableUser = () => lookUp(APIRoutes.DISABLE_USER, { acts: true });
