import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { pictureOf } from '@/core/addresses';
import { openLink, showAlert } from '@/core/alerts';
import { navigateTo, navigateToNewsAll, navigateToRegister, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import type { CoreState } from '@/core/store';
import { GLOBAL_STRS, LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { push } from '@/platform/push';
import { hideSplash } from '@/platform/splash';
import { BackgroundImage } from '@/ui/BackgroundImage';
import { FormLogin } from '@/ui/FormLogin';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { PillButton } from '@/ui/PillButton';
import { Tap } from '@/ui/Tap';

import { ConsentRow } from '../components/ConsentRow';
import { enterSession } from '../enterSession';
import { refusalMessage } from '../refusal';
import { getPrivacyPolicy } from '../requests';

const POLICY_TEXT =
  'Declaro que he leído y estoy de acuerdo con la política de privacidad y el tratamiento de mis datos personales';

const SignInActions = { enterSession };

const alertLogin = (message: string, title: string = LoginStrings.LOGIN_ALERT_TITLE) =>
  showAlert(title, message);

/** Signs a user in with user name and password. */
export function LoginScreen() {
  const school = useSelector((state: CoreState) => state.school);
  const { from_public } = useParams<{ from_public: boolean }>();
  const { postLogin, enterSession } = useActions(SignInActions);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [seePassword, setSeePassword] = useState(true);
  const [tyc, setTyc] = useState(false);
  const [pyp, setPyp] = useState(false);
  const [privacy, setPrivacy] = useState(false);
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    hideSplash();
    push.requireConsent(false);
    void getPrivacyPolicy().then(({ isError }) => setPrivacy(!isError));
  }, []);

  const hasConsent = () => {
    if (!tyc) alertLogin('Debes aceptar los términos y condiciones');
    else if (privacy && !pyp) alertLogin('Debes aceptar las políticas de privacidad');
    else return true;
    return false;
  };

  const signIn = async () => {
    if (loading || !hasConsent()) return;
    setLoading(true);
    const answer = await postLogin({ username, password });
    if (answer.status === 'success') {
      const trouble = await enterSession(username);
      // The form stays busy until the dashboard has taken its place.
      if (!trouble) return;
      alertLogin(trouble);
    } else {
      const { title, message } = refusalMessage(answer, school.id);
      showAlert(title, message);
    }
    setLoading(false);
  };

  const readTerms = () => {
    const accept_tyc = () => setTyc(true);
    if (school.has_terms_and_conditions)
      navigateTo(RouteNames.TERMS_AND_CONDITIONS, { accept_tyc });
    else if (school.link_tyc) void openLink(school.link_tyc);
  };

  const readPolicy = () =>
    navigateTo(RouteNames.TERMS_AND_CONDITIONS, { pyp: true, accept_pyp: () => setPyp(true) });

  return (
    <BackgroundImage img={pictureOf(school.cover_image)}>
      <KeyboardScroll contentStyle={styles.content}>
        <FormLogin
          username={username}
          password={password}
          seePassword={seePassword}
          updateUsername={setUsername}
          updatePassword={setPassword}
          setpassword={setSeePassword}
          onSubmit={signIn}
        />
        {loading && school.is_vorm_app && (
          <Text style={styles.text}>Estamos validando el ingreso por favor espere</Text>
        )}
        <PillButton label={GLOBAL_STRS.LOGIN_BUTTON} busy={loading} onPress={signIn} />
        <Tap
          role="link"
          onPress={() => navigateTo(RouteNames.FORGOTPASSWORD)}
          style={styles.forgotten}
        >
          <Text style={styles.text}>{GLOBAL_STRS.FORGET}</Text>
        </Tap>
        <ConsentRow
          text={GLOBAL_STRS.ACCEPT_TERMS}
          checked={tyc}
          onChange={setTyc}
          onRead={readTerms}
        />
        {privacy && (
          <ConsentRow text={POLICY_TEXT} checked={pyp} onChange={setPyp} onRead={readPolicy} />
        )}
        {school.show_register && (
          <PillButton
            label={GLOBAL_STRS.REGISTER}
            onPress={navigateToRegister}
            style={styles.next}
          />
        )}
        {(from_public || school.show_register) && (
          <PillButton label="VOLVER" onPress={navigateToNewsAll} style={styles.next} />
        )}
      </KeyboardScroll>
    </BackgroundImage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 15, paddingTop: 120 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  forgotten: { alignSelf: 'flex-end', padding: 10, marginVertical: 5 },
  next: { marginTop: 10 },
});
