/*
 * Asks for the current password and a new one, and holds the user in a `MandatoryWindow` until the
 * server has confirmed the change. A press runs the company rules where the school is corporate,
 * then the checks of the form, then the request; the first step that fails ends it. `dismiss` is
 * called from one place only, the closing of the success alert. A try whose outcome is unsure is
 * remembered, because it changes what a later refusal may mean.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { isCorporate } from '@/core/school/corporate';
import { isUnsure } from '@/core/server/request';
import * as PasswordActions from '@/core/session/password';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { PillButton } from '../base/PillButton';
import { CaptionInput } from '../fields/CaptionInput';
import { EyeButton } from '../fields/EyeButton';
import { PasswordRules } from '../fields/PasswordRules';
import { useBusy } from '../hooks/useBusy';
import { useCompanyRules } from '../hooks/useCompanyRules';

import { MandatoryWindow } from './MandatoryWindow';

interface Props {
  is_visible: boolean;
  dismiss: () => void;
}

/**
 * Its keys are also those in `FIELDS`, which ties each input to its value; a new field has to be
 * added to both.
 */
const emptyForm = { password_current: '', password_new: '', password_new_confirm: '' };
type Form = typeof emptyForm;

const FIELDS = [
  ['password_current', 'Escribe la contraseña actual'],
  ['password_new', 'Escribe la nueva contraseña '],
  ['password_new_confirm', 'Confirma la nueva contraseña'],
] as const;

const UPDATE = 'Actualización de contraseña';

const alertUpdate = (message?: string, onClose?: () => void) => showAlert(UPDATE, message, onClose);

/** What is wrong with the fields, if anything. */
function mistakeIn({ password_current, password_new, password_new_confirm }: Form) {
  // Gives the first mistake only, from top to bottom, and `null` when there is none. The
  // comparison comes last, so two empty new passwords are reported as missing and not accepted as
  // equal.
  if (!password_current) return 'Debes escribir la contraseña actual';
  if (!password_new) return 'Debes escribir la nueva contraseña';
  if (!password_new_confirm) return 'Debes confirmar la nueva contraseña';
  return password_new === password_new_confirm
    ? null
    : 'Nueva contraseña y confirmar contraseña debe ser iguales';
}

/** After a lost answer the school can refuse the password that was the current one until then. */
const MAYBE_CHANGED =
  'Puede que el cambio anterior ya se haya guardado: en ese caso, tu contraseña actual es la que escribiste como nueva.';

const TITLE = 'Política de manejo de contraseña';

/** Stays over the app until the user has changed the password. */
export function PasswordPolicyModal({ is_visible, dismiss }: Props) {
  // Decides two things: which rules are listed above the fields, and whether a press goes through
  // the company checks.
  const corporate = useSelector(({ user }: CoreState) =>
    isCorporate(user.member?.headquarters?.school?.id),
  );
  const { changePassword } = useActions(PasswordActions);
  const { hasAllowedCharacters, isAccepted } = useCompanyRules();
  const [form, setForm] = useState(emptyForm);
  // True means hidden, as it goes straight into `secureTextEntry`. The three fields share it, so
  // any of the eye buttons shows or hides them all.
  const [seePassword, setSeePassword] = useState(true);
  // A ref, since nothing on the screen depends on it, yet it must last from one press to the next.
  // Once true it stays so while the component is mounted.
  const isLost = useRef(false);

  const passesCompanyRules = async () => {
    // The checks from `useCompanyRules` show their own alert when they refuse, so here `false`
    // only has to end the press.
    if (!hasAllowedCharacters(form.password_new)) return false;
    // `isAccepted` asks the server, so it is left until every field is filled.
    if (Object.values(form).every(Boolean)) return isAccepted(form.password_new);
    alertUpdate('Por favor llenar todos lo campos');
    return false;
  };

  const [busy, update] = useBusy(async () => {
    // As this comes first, a corporate user with empty fields gets the one general message and
    // never reaches the separate ones of `mistakeIn`. Two different new passwords are noticed only
    // after the company checks.
    if (corporate && !(await passesCompanyRules())) return;
    const mistake = mistakeIn(form);
    if (mistake) return alertUpdate(mistake);
    const answer = await changePassword(form.password_current, form.password_new);
    // Has to stand before the next line, which leaves the function for any answer that is not a
    // success.
    if (isUnsure(answer)) isLost.current = true;
    if (!succeeded(answer, UPDATE)) return;
    const { status, message } = answer.data;
    // An answer that arrived can still be a refusal; its `status` tells. `Number` lets `1`, `'1'`
    // and `true` all count as done. `dismiss` goes along as the alert's `onClose`, so the window
    // stays until the message has been read.
    if (Number(status) === 1) return alertUpdate('La contraseña fue modificada con exito', dismiss);
    // Suppose the first press got no answer and the second is refused with "No cumple.": the user
    // reads that text followed by the hint. With no message from the server the hint is left out
    // too, as there is nothing to add it to.
    alertUpdate(isLost.current && message ? `${message} ${MAYBE_CHANGED}` : message);
  });

  return (
    <MandatoryWindow
      label={TITLE}
      visible={is_visible}
      reason="Debes cambiar la contraseña para continuar navegando en la aplicación."
    >
      <KeyboardScroll>
        <Text accessibilityRole="header" style={styles.title}>
          {TITLE}
        </Text>
        <PasswordRules corporate={corporate} />
        {FIELDS.map(([key, caption]) => (
          <CaptionInput
            key={key}
            caption={caption}
            value={form[key]}
            onChangeText={(text) => setForm((now) => ({ ...now, [key]: text }))}
            secureTextEntry={seePassword}
            autoComplete={key === 'password_current' ? 'current-password' : 'new-password'}
            textContentType={key === 'password_current' ? 'password' : 'newPassword'}
            right={<EyeButton hidden={seePassword} onChange={setSeePassword} />}
          />
        ))}
        <PillButton label="Actualizar Contraseña" busy={busy} onPress={update} />
      </KeyboardScroll>
    </MandatoryWindow>
  );
}

const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginBottom: 10,
    color: ThemeColors.grayDark2,
  },
});
