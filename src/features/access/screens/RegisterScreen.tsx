import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { openLink, showAlert } from '@/core/alerts';
import { navigateToBack, navigateToLogin } from '@/core/navigation';
import type { RegistrationAnswer } from '@/core/session/requests';
import type { CoreState } from '@/core/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { NavbarInternal } from '@/ui/NavbarInternal';

import { ConsentRows } from '../components/ConsentRows';
import { RegistrationFields } from '../components/RegistrationFields';
import { enterNewAccount } from '../enterSession';
import { emptyRegistration, mistakeIn } from '../registration';
import { useConsent } from '../useConsent';

const RegisterActions = { enterNewAccount };

const alertUser = (message?: string, onClose?: () => void) =>
  showAlert('Crear Usuario', message, onClose);

/** Lets a new user make an account. */
export function RegisterScreen() {
  const link_tyc = useSelector(({ school }: CoreState) => school.link_tyc);
  const { postUserCreate, postLogin, enterNewAccount } = useActions(RegisterActions);
  const [form, setForm] = useState(emptyRegistration);
  const [loading, setLoading] = useState(false);
  const consent = useConsent(true);

  /** The account exists: what fails now is left to the sign-in screen. */
  const signIn = async () => {
    setLoading(true);
    const { email: username, password } = form;
    const session = await postLogin({ username, password });
    const trouble =
      session.status === 'success'
        ? await enterNewAccount(username)
        : LoginStrings.LOGIN_ALERT_FAIL;
    if (!trouble) return;
    setLoading(false);
    showAlert(LoginStrings.LOGIN_ALERT_TITLE, trouble);
    navigateToLogin();
  };

  const report = ({ status, activated, message, detail }: Partial<RegistrationAnswer>) => {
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

  const save = async () => {
    const mistake = mistakeIn(form) ?? consent.missing();
    if (mistake) return alertUser(mistake);
    setLoading(true);
    const answer = await postUserCreate(form);
    setLoading(false);
    report(answer.status === 'success' ? answer.data : {});
  };

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title="Crear Usuario"
        item_left={<FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />}
        leftLabel="Cerrar"
        onPressLeft={navigateToBack}
        item_right={<Text style={styles.send}>Enviar</Text>}
        onPressRight={save}
        loading={loading}
      />
      <KeyboardScroll contentStyle={styles.content}>
        <RegistrationFields form={form} onChange={setForm} />
        <ConsentRows
          consent={consent}
          onReadTerms={() => link_tyc && void openLink(link_tyc)}
          showsPolicy
          onWhite
        />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15, paddingBottom: 30 },
  send: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.green,
  },
});
