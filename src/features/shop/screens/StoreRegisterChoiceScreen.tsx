/*
 * Offers the ways to register, with each register button wired to the same handler, and a link
 * back for those who have an account. Two flags decide what stands at the end: one comes from the
 * route's params, the other from the school's part of the store.
 */
import { useSelector } from 'react-redux';

import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { GLOBAL_STRS } from '@/core/strings';
import { PillButton } from '@/ui/base/PillButton';

import { StoreEntrance } from '../components/StoreEntrance';
import { StoreTermsRow } from '../components/StoreTermsRow';
import { Ends, Heading, Line, Link } from '../components/texts';

const register = () => navigateTo(RouteNames.REGISTER_FORM_STORE);

/** How a customer makes an account; every way leads to the same form. */
export function StoreRegisterChoiceScreen() {
  const { from_public } = useParams(RouteNames.REGISTER_STORE);
  // Brings one more register button, and also the button back, even when `from_public` is not set.
  // With `from_public` alone there is the button back and no extra register button; with neither
  // flag both are left out.
  const show_register = useSelector(({ school }: CoreState) => school.show_register);
  return (
    <StoreEntrance>
      <Heading>{'Crea  tu cuenta'}</Heading>
      <PillButton icon="facebook" label="Facebook" color="#0270AD" onPress={register} />
      <PillButton icon="google" label="Google" color="#4285F4" onPress={register} />
      <PillButton label="REGISTRATE" onPress={register} />
      <Ends>
        <Line>¿Ya tienes una cuenta?</Line>
        <Link onPress={navigateToBack}>INGRESA AQUI</Link>
      </Ends>
      <StoreTermsRow text="Acepto los terminos y condiciones" />
      {show_register && <PillButton label={GLOBAL_STRS.REGISTER} onPress={register} />}
      {(from_public || show_register) && (
        <PillButton outlined label="VOLVER" onPress={navigateToBack} />
      )}
    </StoreEntrance>
  );
}
