/*
 * Signs in to the academic platform as soon as the screen opens, without a press, and goes on to
 * the home that the user's permissions allow. The permissions are looked at only after a
 * successful sign-in. If he stays here, the screen offers another try and the way to his profile,
 * where the credentials are changed. Under one of the menu layouts it also carries the tab bar.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { ZundaPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { getMenuId, menuLayout } from '@/core/school/menu';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Separator } from '@/ui/base/Separator';
import { Spinner } from '@/ui/base/Spinner';
import { TabMenu } from '@/ui/frame/TabMenu';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { Container } from '../components/Container';
import * as SignInActions from '../signIn';
import { usePlatformNames } from '../usePlatformNames';

const { PROFILE, ZUNDA, ZUNDA_PARENT, ZUNDA_TEACHER } = RouteNames;
const { CAN_BE_PARENT, CAN_BE_STUDENT, CAN_BE_TEACHER } = ZundaPermissions;

const WRONG_ACCOUNT =
  'Credenciales de acceso incorrectas, porfa ingresa a tu perfil y verifica nuevamente';

/** Signs the user in to the academic platform and leads to the home of his role. */
export function Login() {
  const { name_singular, name_plural } = usePlatformNames();
  const { signInToPlatform, userHasPermission } = useActions(SignInActions);
  const isStillHere = useStillHere();

  // The order decides for users with several roles: one who may be both teacher and parent goes to
  // the teacher's home. Parents and students share a home, and a user with none of the three
  // permissions stays here with an alert.
  const openHome = () => {
    if (userHasPermission(CAN_BE_TEACHER)) navigateTo(ZUNDA_TEACHER);
    else if (userHasPermission(CAN_BE_PARENT) || userHasPermission(CAN_BE_STUDENT))
      navigateTo(ZUNDA_PARENT);
    else showAlert(name_singular, 'Usuario no tiene rol asignado');
  };
  const [busy, signIn] = useBusy(async () => {
    const outcome = await signInToPlatform();
    // Who has gone on to another module is not called back.
    if (!isStillHere()) return;
    // An outcome other than these two ends without an alert or a move from here; the button for
    // another try comes back as soon as the screen is no longer busy.
    if (outcome === 'refused') showAlert(name_singular, WRONG_ACCOUNT);
    if (outcome === 'success') openHome();
  });
  // Lets the effect call the present `signIn` without listing it as a dependency. As a dependency,
  // a new function from a later render would start another sign-in.
  const begin = useEffectEvent(signIn);
  useEffect(() => void begin(), []);

  return (
    <Container opensMenu label={name_singular} foot={<Tabs />}>
      {busy && <Spinner size="large" style={styles.spinner} />}
      <Text style={styles.text}>
        {'Si no ingresas automaticamente por favor verifica tus credenciales en perfil  ->  ' +
          `editar perfil  ->  usuario y contraseña ${name_plural}`}
      </Text>
      <Separator height={20} />
      {!busy && <RoundedButton label="Reingresar" handleClick={signIn} />}
      <Separator height={20} />
      <RoundedButton label="Ir a Perfil" handleClick={() => navigateTo(PROFILE)} />
    </Container>
  );
}

function Tabs() {
  const tabs = useSelector((state: CoreState) => state.menu_tab_availables);
  const layout = useSelector(menuLayout);
  // Both selectors run before this test, since hooks may not depend on a condition. In other
  // layouts the result is `false`, for which React draws nothing.
  return layout === '3' && <TabMenu key_tabs={getMenuId(tabs, ZUNDA, null)} />;
}

const styles = StyleSheet.create({
  spinner: { marginTop: 20 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    marginTop: 20,
    lineHeight: normalizeSize(20),
    color: ThemeColors.grayDark2,
  },
});
