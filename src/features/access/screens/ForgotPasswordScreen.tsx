/*
 * Lets a user request a mail for changing the password. The work is split in two: ask runs the
 * checks and the request and turns every way out into a Report, and recover shows that report in a
 * single alert. The checks run in order and the first that applies decides the message, so the
 * request for the mail goes out only after all of them have passed.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateToBack } from '@/core/navigation';
import { hasCorporateEmail, isCorporate } from '@/core/school/corporate';
import { pictureOf } from '@/core/server/addresses';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';

import * as AccessRequests from '../requests';

const TITLE = 'Recordar contraseña';

/**
 * Both parts are optional: an empty report stands for a failure without words of its own, and the
 * alert is then called with the title alone.
 */
interface Report {
  message?: string;
  /**
   * Handed to showAlert together with the message; left out where the user should stay and try
   * again.
   */
  onClose?: () => void;
}

/**
 * Keyed by the status word inside the server's answer, which is not the status of the request
 * itself. A word that is not listed here finds undefined and ends as an empty report.
 */
const OUTCOMES: Record<string, Report> = {
  success: {
    message: 'Solicitud de cambio de contraseña completa. Por favor, revisa tu correo electrónico',
    onClose: navigateToBack,
  },
  user_not_found: { message: 'Este nombre de usuario no existe.', onClose: navigateToBack },
};

/** Asks the school to mail a way to a new password. */
export function ForgotPasswordScreen() {
  const school = useSelector((state: CoreState) => state.school);
  const { mayResetPassword, postForgotPassword } = useActions(AccessRequests);
  const [username, setUsername] = useState('');
  const mounted = useMounted();

  // Gives back what to say instead of saying it, so that the check for a closed screen is needed
  // in just one place.
  const ask = async (): Promise<Report> => {
    const allowed = await mayResetPassword(username);
    // Failing to learn whether the user may ask counts as a failure, not as permission.
    if (allowed.status !== 'success') return {};
    // The field is optional in the answer, so a missing status refuses just as false does.
    if (!allowed.data.status)
      return {
        message:
          'Has agotado los intentos para recuperar la contraseña, intentalo nuevamente en 24 horas.',
      };
    // Both conditions must hold: at a corporate school, a username that hasCorporateEmail does not
    // recognise still goes on to the request.
    if (isCorporate(school.id) && hasCorporateEmail(username))
      return { message: 'Para recuperar tu contraseña debes hacerlo a través de Microsoft' };
    if (!username) return { message: 'Usuario es requerido' };
    const answer = await postForgotPassword({ username });
    // Has to come before the next line, where whatever is not a success turns into an empty report
    // and this message would be lost.
    if (isUnsure(answer)) return { message: GLOBAL_STRS.UNSURE };
    // A successful request with the word "user_not_found" gives that entry of OUTCOMES; an
    // unlisted word gives undefined and a failed request gives false, and both become an empty
    // report.
    return (answer.status === 'success' && OUTCOMES[answer.data.status]) || {};
  };

  const [loading, recover] = useBusy(async () => {
    const { message, onClose } = await ask();
    // Without this check the alert would come up over another screen, and its navigateToBack would
    // take the user away from there.
    if (mounted.current) showAlert(TITLE, message, onClose);
  });

  // A school without a cover gets no picture at all, and pictureOf is not asked for one.
  return (
    <BackgroundImage img={school.cover_image ? pictureOf(school.cover_image) : undefined}>
      <NavbarInternal title={TITLE} onPressLeft={navigateToBack} />
      <KeyboardScroll contentStyle={styles.content}>
        <View style={styles.panel}>
          <Text accessibilityRole="header" style={styles.heading}>
            ¿Olvidó su contraseña?
          </Text>
          <Text style={styles.text}>
            Escribe tu correo electrónico para enviarte un mensaje con las indicaciones para cambiar
            tu contraseña.
          </Text>
          <TextInput
            value={username}
            onChangeText={setUsername}
            onSubmitEditing={recover}
            placeholder="Ingresar correo"
            placeholderTextColor={ThemeColors.grayDark7}
            accessibilityLabel="Ingresar correo"
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="username"
            textContentType="username"
            keyboardType="email-address"
            style={styles.input}
          />
          <PillButton label={GLOBAL_STRS.RECOVER} busy={loading} onPress={recover} />
        </View>
      </KeyboardScroll>
    </BackgroundImage>
  );
}

/**
 * In the input style the background stands after the spread styles, so it wins over any they
 * bring.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 15 },
  panel: { gap: 15, padding: 15, borderRadius: 10, backgroundColor: ThemeColors.black30 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_18,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.white,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.white,
  },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.input,
    ...GlobalStyles.input_round,
    backgroundColor: ThemeColors.white,
  },
});
