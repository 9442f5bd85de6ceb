import { getPrivacyPolicy } from '@/core/school/legal';

import { AcceptanceWindow } from './AcceptanceWindow';

interface Props {
  is_visible: boolean;
  dismiss: () => void;
}

/** Asks the user to accept the school's new privacy policy. */
export const PrivacyPolicyPopup = (props: Props) => (
  <AcceptanceWindow
    {...props}
    notice="Hemos actualizado las politicas de privacidad de la aplicación y debes aceptarlos para continuar navegando en la aplicación."
    reason="Debes aceptar las nuevas Politicas de privacidad para continuar navegando en la aplicación."
    title="Política de privacidad"
    ask={getPrivacyPolicy}
    accept="acceptPolicy"
    button="Acepto Politicas de Privacidad"
  />
);
