/*
 * Collects the data of a new account, creates it on the server and, if it is active at once, signs
 * the user in with the same data. Saving runs in a fixed order: the form's mistakes, the consent,
 * the request, then report, which turns the answer into a message. Closing that message decides
 * what follows: signing in, the sign-in screen, or staying on the form. Both steps share one
 * loading state on the page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink, showAlert, succeeded } from '@/core/alerts';
import { navigateToBack, navigateToLogin } from '@/core/navigation';
import type { RegistrationAnswer } from '@/core/session/requests';
import { signInFailure } from '@/core/session/signInFailure';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBusy } from '@/ui/hooks/useBusy';

import { ConsentRows } from '../components/ConsentRows';
import { RegistrationFields } from '../components/RegistrationFields';
import * as EntrySteps from '../enterSession';
import { emptyRegistration, mistakeIn } from '../registration';
import { useConsent } from '../useConsent';

const TITLE = 'Crear Usuario';

/**
 * Without onClose, closing the message leaves the user on the form with the input kept.
 */
const alertUser = (message?: string, onClose?: () => void) => showAlert(TITLE, message, onClose);

/** Lets a new user make an account. */
export function RegisterScreen() {
  const link_tyc = useSelector(({ school }: CoreState) => school.link_tyc);
  const { postUserCreate, postLogin, enterNewAccount } = useActions(EntrySteps);
  const [form, setForm] = useState(emptyRegistration);
  // Both boxes start ticked here, so agree finds something missing only after the user has
  // unticked a box.
  const consent = useConsent(true);

  /** The account exists: what fails now is left to the sign-in screen. */
  const [entering, signIn] = useBusy(async () => {
    // The e-mail address is the user name of the new account, so nothing has to be typed again.
    const { email: username, password } = form;
    const session = await postLogin({ username, password });
    // enterNewAccount runs only after a successful login, as it needs the session. Either branch
    // leaves a text for the user, or nothing when all went well.
    const trouble =
      session.status === 'success'
        ? await enterNewAccount(username, consent.pyp)
        : signInFailure(session);
    if (!trouble) return;
    showAlert(LoginStrings.LOGIN_ALERT_TITLE, trouble);
    // Goes on at once, without waiting for the alert to be closed, unlike the moves that report
    // hands to its alerts.
    navigateToLogin();
  });

  // The activated case must come first, since the second test would match it too. An empty message
  // counts as none: success with activated false and message '' shows the text about verification,
  // and closing it leads to the sign-in screen.
  const report = ({ status, activated, message, detail }: RegistrationAnswer) => {
    if (status === 'success' && activated)
      alertUser(message || 'Tu cuenta ya se encuentra activada.', signIn);
    else if (status === 'success')
      alertUser(
        message ||
          'Tu cuenta esta en estado de verificación. Te estaremos informando a través de correo electronico tan pronto se haya activado.',
        navigateToLogin,
      );
    else if (status === 'cannot create user' && detail === 'username already exist')
      alertUser(
        'El nombre de usuario ya existe. Si no recuerdas la contraseña, puedes usar la opción ¿Has olvidado tu contraseña? para qué asignes una nueva y puedas ingresar.',
      );
    else if (status === 'invalid email' && detail === 'invalid email')
      alertUser(message || 'Introduzca una dirección de correo electrónico válida.');
    else alertUser(message || undefined);
  };

  const [saving, save] = useBusy(async () => {
    // The consent is asked only when the form has no mistake, because agree may need a request to
    // the server. Nothing is created while either one gives a message.
    const mistake = mistakeIn(form) ?? (await consent.agree()).missing;
    if (mistake) return alertUser(mistake);
    const answer = await postUserCreate(form);
    // The data is read only once succeeded has let the answer through; otherwise the form stays as
    // it is.
    if (succeeded(answer, TITLE)) report(answer.data);
  });

  return (
    <InnerPage
      title={TITLE}
      closes
      onPressLeft={navigateToBack}
      item_right="Enviar"
      onPressRight={save}
      loading={saving || entering}
    >
      <KeyboardScroll contentStyle={styles.content}>
        <RegistrationFields form={form} onChange={setForm} />
        <ConsentRows
          consent={consent}
          onReadTerms={() => link_tyc && void openLink(link_tyc)}
          showsPolicy
          onWhite
        />
      </KeyboardScroll>
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15, paddingBottom: 30 },
});
