import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { showAlert } from '@/core/alerts';
import type { Outcome } from '@/core/request';
import { hasCorporateEmail, isCorporate } from '@/core/school/corporate';
import type { LoginAnswer } from '@/core/session/requests';
import type { CoreState } from '@/core/store';
import { LoginStrings } from '@/core/strings';

import { enterSession } from './enterSession';
import { authorizeAtMicrosoft } from './microsoft';
import { refusalMessage } from './refusal';
import { checkAttempt, checkUsername } from './requests';

const SignInActions = { enterSession, checkAttempt, checkUsername };

/** Long enough for the waiting window to be gone, since a phone shows no alert while it closes. */
const CLOSING = 500;

const alertLogin = (message?: string) => showAlert(LoginStrings.LOGIN_ALERT_TITLE, message);

/** The two ways into the app, with a password and with a Microsoft account. */
export function useSignIn(missingConsent: () => string | null) {
  const school = useSelector((state: CoreState) => state.school.id);
  const { postLogin, enterSession, checkAttempt, checkUsername } = useActions(SignInActions);
  const [loading, setLoading] = useState(false);
  const [waiting, setWaiting] = useState(false);
  const busy = useRef(false);

  /** What keeps the user out, if anything. At Microsoft no user name is typed: the server tells it. */
  const troubleWith = async (answer: Outcome<LoginAnswer>, typed?: string) => {
    if (answer.status !== 'success')
      return refusalMessage(answer, school, typed === undefined ? 'azure' : 'default');
    const message = await enterSession(typed ?? answer.data.username ?? '');
    return message === null ? null : { title: LoginStrings.LOGIN_ALERT_TITLE, message };
  };

  /** The company's server first says whether this user may try a password. */
  const passesCompanyChecks = async (username: string, password: string) => {
    if (hasCorporateEmail(username)) {
      alertLogin('Para ingresar debes hacerlo por el botón de Microsoft');
      return false;
    }
    for (const check of [() => checkUsername(username), () => checkAttempt(username, password)]) {
      const { data } = await check();
      if (data && !data.status) alertLogin(data.message || undefined);
      if (!data?.status) return false;
    }
    return true;
  };

  const signInWithPassword = async (username: string, password: string) => {
    if (isCorporate(school) && !(await passesCompanyChecks(username, password))) return;
    const missing = missingConsent();
    if (missing) return alertLogin(missing);
    setLoading(true);
    const trouble = await troubleWith(await postLogin({ username, password }), username);
    // The form stays busy until the dashboard has taken its place.
    if (!trouble) return;
    setLoading(false);
    showAlert(trouble.title, trouble.message);
  };

  const signIn = async (username: string, password: string) => {
    // The company's checks run before the button shows that it is busy.
    if (busy.current) return;
    busy.current = true;
    await signInWithPassword(username, password);
    busy.current = false;
  };

  const azureLogin = async () => {
    const missing = missingConsent();
    if (missing) return alertLogin(missing);
    const access_token = await authorizeAtMicrosoft();
    if (!access_token) return;
    setWaiting(true);
    const trouble = await troubleWith(await postLogin({ access_token }, 'azure'));
    if (!trouble) return;
    setWaiting(false);
    setTimeout(() => showAlert(trouble.title, trouble.message), CLOSING);
  };

  return { loading, waiting, signIn, azureLogin };
}
