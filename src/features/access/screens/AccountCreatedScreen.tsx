import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { useActions } from '@/core/actions';
import { pictureOf } from '@/core/addresses';
import { showAlert } from '@/core/alerts';
import { navigateToLogin } from '@/core/navigation';
import type { CoreState } from '@/core/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { push } from '@/platform/push';
import { hideSplash } from '@/platform/splash';
import { BackgroundImage } from '@/ui/BackgroundImage';
import { CachedImage } from '@/ui/CachedImage';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { NavbarInternal } from '@/ui/NavbarInternal';

import * as EntrySteps from '../enterSession';

/** Tells a new user that the school still has to check the account. */
export function AccountCreatedScreen() {
  const { cover_image, avatar } = useSelector(({ school }: CoreState) => school);
  const { getState } = useStore<CoreState>();
  const { resumeSession } = useActions(EntrySteps);

  useEffect(() => {
    hideSplash();
    push.requireConsent(true);
    const { logged, member } = getState().user;
    if (!logged || !member) return;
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
