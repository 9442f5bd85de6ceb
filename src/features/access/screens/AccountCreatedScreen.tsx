/*
 * Shows a notice to a user whose account waits for approval and, when it opens, tries to take the
 * user further. If the store already counts the user as a member, resumeSession loads the menu and
 * the settings and opens the dashboard over this notice. Otherwise the notice stays until the user
 * closes it, which leads to the login.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateToLogin } from '@/core/navigation';
import { pictureOf } from '@/core/server/addresses';
import { isMember } from '@/core/session/permissions';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { push } from '@/platform/push';
import { hideSplash } from '@/platform/splash';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';

import * as EntrySteps from '../enterSession';

/** Tells a new user that the school still has to check the account. */
export function AccountCreatedScreen() {
  const { cover_image, avatar } = useSelector(({ school }: CoreState) => school);
  const { getState } = useStore<CoreState>();
  const { resumeSession } = useActions(EntrySteps);

  // The dependencies are functions, not the state, so a change in the store does not by itself
  // start another attempt.
  useEffect(() => {
    // Comes before the membership check, because a user who is no member has to see the notice
    // too.
    hideSplash();
    // openDashboard makes this same call, but a user who is not yet a member does not get that
    // far.
    push.requireConsent(true);
    if (!isMember(getState())) return;
    // The promise gives null once the dashboard was opened, so only a real message reaches the
    // alert. After a failure, such as a menu that did not load, the notice remains.
    void resumeSession().then(
      (trouble) => trouble && showAlert(LoginStrings.LOGIN_ALERT_TITLE, trouble),
    );
  }, [getState, resumeSession]);

  return (
    <BackgroundImage img={pictureOf(cover_image)}>
      <NavbarInternal
        title="Usuario en estado de verificación"
        closes
        onPressLeft={navigateToLogin}
      />
      <KeyboardScroll contentStyle={styles.content}>
        <View style={styles.panel}>
          {Boolean(avatar) && (
            <CachedImage source={pictureOf(avatar)} resizeMode="contain" style={styles.logo} />
          )}
          <Text style={styles.text}>Tu cuenta esta en estado de verificación.</Text>
          <Text style={styles.text}>
            Te estaremos informando a través de correo electronico tan pronto se haya activado.
          </Text>
        </View>
      </KeyboardScroll>
    </BackgroundImage>
  );
}

/**
 * flexGrow lets the content fill the screen, so the panel sits in the middle, and still lets it
 * grow and scroll when it is taller.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 15 },
  panel: {
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: ThemeColors.black30,
  },
  logo: { width: 120, height: 135 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.white,
  },
});
