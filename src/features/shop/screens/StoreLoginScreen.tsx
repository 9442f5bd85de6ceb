/*
 * Shows the sign-in form and, on a press, waits, requests the sample customer and opens the
 * store's home. The two inputs pass their text nowhere, so it has no part in the result.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { staysFor } from '@/core/navigation/staysFor';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';

import { StoreEntrance } from '../components/StoreEntrance';
import { StoreInput } from '../components/StoreInput';
import { StoreTermsRow } from '../components/StoreTermsRow';
import { Ends, Line, Link } from '../components/texts';
import * as StoreActions from '../requests';

const { REGISTER_STORE, STORE_HOME } = RouteNames;

const SIGN_IN = 1000;

/** Signs the sample customer in, whatever is typed. */
export function StoreLoginScreen() {
  const { getStoreUser } = useActions(StoreActions);
  const [busy, signIn] = useBusy(async () => {
    // On a false answer it stops here, with no customer requested and no navigation.
    if (!(await staysFor(SIGN_IN))) return;
    // Not awaited: the home opens at once and may still show its invitation until the request's
    // own delay has passed.
    void getStoreUser();
    navigateTo(STORE_HOME);
  });
  return (
    <StoreEntrance>
      <StoreInput inside label="Usuario" />
      <StoreInput masked inside label="Contraseña" />
      <PillButton label={GLOBAL_STRS.LOGIN_BUTTON} busy={busy} onPress={signIn} />
      <Ends>
        <Line>¿No tienes una cuenta?</Line>
        <Link onPress={() => navigateTo(REGISTER_STORE)}>CREAR TU CUENTA</Link>
      </Ends>
      <StoreTermsRow text="Acepto los términos y condiciones" />
    </StoreEntrance>
  );
}
