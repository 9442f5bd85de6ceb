import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { showAlert } from '@/core/alerts';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import type { CoreState } from '@/core/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { FormLogin } from '@/ui/FormLogin';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { NavbarInternal } from '@/ui/NavbarInternal';
import { PillButton } from '@/ui/PillButton';
import { useBusy } from '@/ui/useBusy';
import { useMounted } from '@/ui/useMounted';

/** Makes sure that it is the user who deletes the account. */
export function DisableUserConfirmScreen() {
  const signedIn = useSelector(({ user }: CoreState) => user.profile.username);
  const { postLoginConfirmation } = useActions();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const mounted = useMounted();

  const [loading, confirm] = useBusy(async () => {
    const { LOGIN_ALERT_TITLE, LOGIN_ALERT_FAIL } = LoginStrings;
    if (username !== signedIn)
      return showAlert(
        LOGIN_ALERT_TITLE,
        'El nombre de usuario ingresado es diferente al que ya se encuentra iniciado en la aplicación',
      );
    const { status } = await postLoginConfirmation({ username, password });
    // Who has gone back meanwhile has thought better of it.
    if (!mounted.current) return;
    if (status === 'success') navigateTo(RouteNames.DISABLE_USER, { ok: true });
    else showAlert(LOGIN_ALERT_TITLE, LOGIN_ALERT_FAIL);
  });

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal title="Volver" onPressLeft={navigateToBack} />
      <KeyboardScroll contentStyle={styles.content}>
        <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
          Seguridad
        </Text>
        <View style={GlobalStyles.hr_xs} />
        <Text style={styles.text}>
          Para eliminar tu usuario, debes volver a ingresar tu nombre de usuario y contraseña.
        </Text>
        <FormLogin
          username={username}
          password={password}
          updateUsername={setUsername}
          updatePassword={setPassword}
          onSubmit={confirm}
        />
        <PillButton label="CONTINUAR" busy={loading} onPress={confirm} />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
