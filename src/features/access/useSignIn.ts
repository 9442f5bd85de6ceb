import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { staysFor } from '@/core/navigation/staysFor';
import { hasCorporateEmail, isCorporate } from '@/core/school/corporate';
import type { Outcome } from '@/core/server/request';
import type { LoginAnswer } from '@/core/session/requests';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { useBusy } from '@/ui/hooks/useBusy';

import * as EntrySteps from './enterSession';
import { authorizeAtMicrosoft } from './microsoft';
import { refusalMessage } from './refusal';
import * as AccessRequests from './requests';
import type { Consent } from './useConsent';

/** Lets the user see the waiting window go. */
const CLOSING = 500;

const alertLogin = (message?: string) => showAlert(LoginStrings.LOGIN_ALERT_TITLE, message);

/** The two ways into the app, with a password and with a Microsoft account. */
export function useSignIn(agree: Consent['agree']) {
  const school = useSelector((state: CoreState) => state.school.id);
  const { enterSession } = useActions(EntrySteps);
  const { postLogin, checkAttempt, checkUsername } = useActions(AccessRequests);
  const [waiting, setWaiting] = useState(false);

  /** What keeps the user out, if anything. At Microsoft no user name is typed: the server tells it. */
  const troubleWith = async (answer: Outcome<LoginAnswer>, withPolicy: boolean, typed?: string) => {
    if (answer.status !== 'success')
      return refusalMessage(answer, school, typed === undefined ? 'azure' : 'default');
    const message = await enterSession(typed ?? answer.data.username ?? '', withPolicy);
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

  const [loading, enter] = useBusy(
    async (username: string, password: string, withPolicy: boolean) => {
      const answer = await postLogin({ username, password });
      const trouble = await troubleWith(answer, withPolicy, username);
      if (trouble) showAlert(trouble.title, trouble.message);
    },
  );

  // The company's checks do not show in the form, but they too are made once at a time.
  const [, signIn] = useBusy(async (username: string, password: string) => {
    if (isCorporate(school) && !(await passesCompanyChecks(username, password))) return;
    const agreed = await agree();
    if (agreed.missing !== undefined) return alertLogin(agreed.missing);
    await enter(username, password, agreed.withPolicy);
  });

  const [, azureLogin] = useBusy(async () => {
    const agreed = await agree();
    if (agreed.missing !== undefined) return alertLogin(agreed.missing);
    const access_token = await authorizeAtMicrosoft();
    if (!access_token) return;
    setWaiting(true);
    const trouble = await troubleWith(
      await postLogin({ access_token }, 'azure'),
      agreed.withPolicy,
    );
    if (!trouble) return;
    setWaiting(false);
    if (await staysFor(CLOSING)) showAlert(trouble.title, trouble.message);
  });

  return { loading, waiting, signIn, azureLogin };
}
