/*
 * Asks for the username and password again and has the server check them before an account is
 * deleted. It deletes nothing itself: on success it navigates to DISABLE_USER with ok set, and
 * DisableUserScreen takes that as the signal to go on. A wrong name or a refused answer ends in an
 * alert, and the user can try again here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { signInFailure } from '@/core/session/signInFailure';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { FormLogin } from '@/ui/fields/FormLogin';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';

/** Makes sure that it is the user who deletes the account. */
export function DisableUserConfirmScreen() {
  // The name the typed one has to match. It is not filled in for the user, who must type both
  // values.
  const signedIn = useSelector(({ user }: CoreState) => user.profile.username);
  const { postLoginConfirmation } = useActions();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const mounted = useMounted();

  // The form's submit and the button share this one action, and loading shows on the button while
  // it runs.
  const [loading, confirm] = useBusy(async () => {
    const { LOGIN_ALERT_TITLE } = LoginStrings;
    // Compared exactly, so "Ana" does not match "ana". It comes before the request, so that valid
    // credentials of some other account do not confirm the deletion of this one.
    if (username !== signedIn)
      return showAlert(
        LOGIN_ALERT_TITLE,
        'El nombre de usuario ingresado es diferente al que ya se encuentra iniciado en la aplicación',
      );
    // The outcome is kept as a value because success and failure lead to different places, and
    // both wait for the check that the screen is still there.
    const answer = await postLoginConfirmation({ username, password });
    // Who has gone back meanwhile has thought better of it.
    if (!mounted.current) return;
    // Only the flag is handed over; the name and password stay in this screen's state.
    if (answer.status === 'success') navigateTo(RouteNames.DISABLE_USER, { ok: true });
    else showAlert(LOGIN_ALERT_TITLE, signInFailure(answer));
  });

  return (
    <InnerPage title="Volver" onPressLeft={navigateToBack}>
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
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
