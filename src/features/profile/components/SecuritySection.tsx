/*
 * Draws a heading and one button that leads to the screen where the present password is asked for.
 * For a corporate user the server is asked first whether a change is allowed; for others the
 * navigation follows at once.
 */
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import * as PasswordActions from '@/core/session/password';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { TITLE } from '../useProfileSaving';

/** The way to a new password. A company lets its people choose one once a day. */
export function SecuritySection({ corporate }: { corporate: boolean }) {
  const { mayChangePassword } = useActions(PasswordActions);
  const isStillHere = useStillHere();
  const [busy, validateUser] = useBusy(async () => {
    if (corporate) {
      const answer = await mayChangePassword();
      // Nothing further happens here after a failed request, or when the answer comes after the
      // user has left. Without the second check an alert or a new screen would turn up over
      // whatever is shown by then.
      if (answer.status !== 'success' || !isStillHere()) return;
      // Number() takes the status as a number or as text: 0, '0' and a missing status all count as
      // a refusal, while 1 or '1' goes on.
      if (!Number(answer.data.status))
        return showAlert(TITLE, 'Ya cambiaste la contraseña, vuelve a intentarlo en 24 horas');
    }
    navigateTo(RouteNames.PROFILE_VALIDATE);
  });
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        Seguridad y Privacidad
      </Text>
      <PillButton outlined label="Cambiar contraseña" busy={busy} onPress={validateUser} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
