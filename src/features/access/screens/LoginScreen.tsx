/*
 * Shows the sign-in form and passes what is typed to useSignIn, which checks the consent, logs in
 * and enters the session. The consent state is shared: ConsentRows changes the ticks, and agree
 * reads them before any login request is sent. A terms page opened from here ticks the box through
 * a callback in its route parameters. Where the user may leave again depends on how the screen was
 * opened, on the school, and on whether a session already exists.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import {
  navigateTo,
  navigateToNewsAll,
  navigateToRegister,
  navigateToStart,
  useParams,
} from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { isCorporate } from '@/core/school/corporate';
import { pictureOf } from '@/core/server/addresses';
import { isMember } from '@/core/session/permissions';
import type { CoreState } from '@/core/store/store';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { push } from '@/platform/push';
import { hideSplash } from '@/platform/splash';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { FormLogin } from '@/ui/fields/FormLogin';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

import { ConsentRows } from '../components/ConsentRows';
import { MicrosoftSection } from '../components/MicrosoftSection';
import { useConsent } from '../useConsent';
import { useSignIn } from '../useSignIn';

/** Signs a user in. */
export function LoginScreen() {
  const school = useSelector((state: CoreState) => state.school);
  const { from_public } = useParams(RouteNames.LOGIN);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [seePassword, setSeePassword] = useState(true);
  // Both boxes start unticked, so agree answers with the message about the terms until the user
  // ticks that box.
  const consent = useConsent(false);

  // Runs once per mount, after the first render, so the splash gives way to a form that is already
  // there.
  useEffect(() => {
    hideSplash();
    push.requireConsent(false);
  }, []);

  // agree is made anew on each render and closes over the ticks of that render, so it is passed in
  // each time and not kept from the first one.
  const { loading, waiting, signIn, azureLogin } = useSignIn(consent.agree);
  const submit = () => signIn(username, password);

  // Either reason is enough: with from_public unset and show_register true, the way back is still
  // offered.
  const returns = from_public || school.show_register;
  // A sign-in that failed at its last steps leaves a session, which goes on as at the next start.
  const hasSession = useSelector(isMember);
  // With a session the hardware key gets the same target as VOLVER. Without one no handler is
  // passed here, while VOLVER leads to the news.
  useHardwareBack(returns && hasSession ? navigateToStart : undefined);

  // The school's own document goes before the link, and with neither of them a tap does nothing.
  // The callback only ever sets the tick, so accepting twice does no harm.
  const readTerms = () => {
    const accept_tyc = () => consent.setTyc(true);
    if (school.has_terms_and_conditions)
      navigateTo(RouteNames.TERMS_AND_CONDITIONS, { accept_tyc });
    else if (school.link_tyc) void openLink(school.link_tyc);
  };

  // The policy row waits for consent.privacy, which is false while the answer is unknown. If agree
  // then learns that there is a policy, the row appears as the user is told to accept it.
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
          onSubmit={submit}
        />
        {loading && school.is_vorm_app && (
          <Text style={styles.text}>Estamos validando el ingreso por favor espere</Text>
        )}
        <PillButton
          label={GLOBAL_STRS.LOGIN_BUTTON}
          busy={loading || consent.asking}
          onPress={submit}
        />
        <Tap
          role="link"
          onPress={() => navigateTo(RouteNames.FORGOTPASSWORD)}
          style={styles.forgotten}
        >
          <Text style={styles.text}>{GLOBAL_STRS.FORGET}</Text>
        </Tap>
        {isCorporate(school.id) && <MicrosoftSection onPress={azureLogin} waiting={waiting} />}
        <ConsentRows consent={consent} onReadTerms={readTerms} showsPolicy={consent.privacy} />
        {school.show_register && (
          <PillButton
            label={GLOBAL_STRS.REGISTER}
            onPress={navigateToRegister}
            style={styles.next}
          />
        )}
        {returns && (
          <PillButton
            label="VOLVER"
            onPress={hasSession ? navigateToStart : navigateToNewsAll}
            style={styles.next}
          />
        )}
      </KeyboardScroll>
    </BackgroundImage>
  );
}

/**
 * flexGrow with flex-end puts a short form at the bottom of the picture, while a taller one can
 * still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 15, paddingTop: 120 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  forgotten: { alignSelf: 'flex-end', padding: 10, marginVertical: 5 },
  next: { marginTop: 10 },
});
