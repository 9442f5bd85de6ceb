/*
 * Asks for the present password, sends it with the username from the store to be confirmed and on
 * success opens the edit screen with ok set, which makes that screen offer the fields for a new
 * password. Any other answer gives an alert and leaves the typed text in place, so the user can
 * correct it and try again.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { signInFailure } from '@/core/session/signInFailure';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { EyeButton } from '@/ui/fields/EyeButton';
import { ConfirmPage } from '@/ui/frame/ConfirmPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { useHomeOnBack } from '../useHomeOnBack';

/** Makes sure that it is the user who wants another password. */
export function ProfileValidateScreen() {
  const username = useSelector(({ user }: CoreState) => user.profile.username ?? '');
  const { postLoginConfirmation } = useActions();
  const [password, setPassword] = useState('');
  // Despite the name, true means that the password is hidden: the value goes to secureTextEntry
  // and to the hidden prop of the eye button. It starts as true, so the text is masked until the
  // user asks to see it.
  const [seePassword, setSeePassword] = useState(true);
  const isStillHere = useStillHere();
  useHomeOnBack();

  // The page's confirm button and the submit key of the keyboard both run this, so a rule added
  // here holds for either way.
  const [loading, confirm] = useBusy(async () => {
    const answer = await postLoginConfirmation({ username, password });
    // The user may have left while the request was running. Without this check a late answer would
    // pull him to the edit screen or show him an alert somewhere else.
    if (!isStillHere()) return;
    // Only the flag travels on to the edit screen; the password itself is not among the route's
    // parameters.
    if (answer.status === 'success') navigateTo(RouteNames.PROFILE_EDIT, { ok: true });
    else showAlert(LoginStrings.LOGIN_ALERT_TITLE, signInFailure(answer, 'Contraseña incorrecta'));
  });

  return (
    <ConfirmPage
      text="Por tu seguridad, debes ingresar tu contraseña actual para crear una nueva."
      busy={loading}
      onConfirm={confirm}
    >
      <View style={styles.field}>
        <TextInput
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={confirm}
          placeholder="Contraseña"
          placeholderTextColor={ThemeColors.grayDark7}
          accessibilityLabel="Contraseña"
          secureTextEntry={seePassword}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          textContentType="password"
          style={styles.input}
        />
        <EyeButton hidden={seePassword} onChange={setSeePassword} />
      </View>
    </ConfirmPage>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 10,
    paddingLeft: 15,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 25,
  },
  input: GlobalStyles.input_line,
});
