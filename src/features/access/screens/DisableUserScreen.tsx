/*
 * Leads the user through the deletion of the account: a warning, the confirmation on another
 * screen, then the request and the end of the session. Control leaves at confirm and comes back as
 * the route parameter ok, which the effect picks up. The pending ref ties the two halves together,
 * so ok counts only after a yes given on this screen. The session ends only once the server has
 * reported success.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { succeeded } from '@/core/alerts';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { staysFor } from '@/core/navigation/staysFor';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { InnerPage } from '@/ui/frame/InnerPage';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import * as AccessRequests from '../requests';

/** Let the user see the window or the screen close. */
const TO_CONFIRMATION = 100;
/**
 * Longer than the other pause, and spent before the notice opens and the request goes out.
 */
const TO_DELETION = 500;

/** Lets the user delete the own account. */
export function DisableUserScreen() {
  const { ok } = useParams(RouteNames.DISABLE_USER);
  const { disableUser, endSession } = useActions(AccessRequests);
  const [asks, setAsks] = useState(false);
  const [informs, setInforms] = useState(false);
  /** The user has said yes and is typing the password. */
  const pending = useRef(false);

  // Works as a one-time signal: ok arrives as true, is set back to undefined, and the run which
  // that change causes stops at the first check. If ok stayed true, a second confirmation would
  // change no dependency and start nothing.
  useEffect(() => {
    if (!ok) return;
    // Each deletion needs a confirmation of its own.
    navigateTo(RouteNames.DISABLE_USER, { ok: undefined });
    // An ok that follows no yes on this screen is used up without deleting anything.
    if (!pending.current) return;
    // Cleared before the waiting starts, so that another run of the effect cannot begin a second
    // deletion from the same yes.
    pending.current = false;

    const deleteAccount = async () => {
      // A false answer drops the deletion before anything is sent. Because pending is already
      // cleared, the user then has to start again from the warning.
      if (!(await staysFor(TO_DELETION))) return;
      setInforms(true);
      // The session must still be open here, so endSession comes after the answer; when the
      // request fails the user stays signed in.
      const answer = await disableUser();
      if (!succeeded(answer, 'error al deshabilitar usuario')) return;
      await endSession();
    };
    void deleteAccount();
  }, [ok, disableUser, endSession]);

  const confirm = async () => {
    setAsks(false);
    // A ref and not state, since nothing on the screen shows it. It is set before navigating, so
    // it is in place when ok comes back.
    pending.current = true;
    if (await staysFor(TO_CONFIRMATION)) navigateTo(RouteNames.DISABLE_USER_CONFIRM);
  };

  return (
    <InnerPage title="Volver" onPressLeft={navigateToBack}>
      <KeyboardScroll contentStyle={styles.content}>
        <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
          Acerca del App
        </Text>
        <View style={GlobalStyles.hr_xs} />
        <Text style={styles.text}>Versión del App:</Text>
        <Text style={styles.text}>
          Si eliminas tu usuario, se cierra sesión y no podrás volver a ingresar al app.
        </Text>
        <PillButton label="ELIMINAR USUARIO" onPress={() => setAsks(true)} />
      </KeyboardScroll>
      <NoticeWindow
        visible={asks}
        icon="warning"
        title="¿Estás seguro?"
        text="Al aceptar esta petición, se eliminará toda la información del usuario."
        buttons={[
          { text: 'CERRAR', onPress: () => setAsks(false) },
          { text: 'ACEPTAR', onPress: confirm },
        ]}
      />
      <NoticeWindow
        visible={informs}
        title="Perfil"
        text="Un momento por favor, estamos eliminando el usuario."
        buttons={[{ text: 'CERRAR', onPress: () => setInforms(false) }]}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
