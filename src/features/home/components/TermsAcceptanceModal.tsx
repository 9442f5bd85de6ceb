import { getTermsAndConditions } from '@/core/school/legal';

import { AcceptanceWindow } from './AcceptanceWindow';

interface Props {
  is_visible: boolean;
  dismiss: () => void;
}

/** Asks the user to accept the school's new terms. */
export const TermsAcceptanceModal = (props: Props) => (
  <AcceptanceWindow
    {...props}
    notice="Hemos actualizado los términos y condiciones de la aplicación y debes aceptarlos para continuar navegando en la aplicación."
    reason="Debes aceptar los nuevos Términos y Condiciones para continuar navegando en la aplicación."
    title="Términos y condiciones"
    ask={getTermsAndConditions}
    accept="acceptTerms"
    button="Acepto Terminos y condiciones"
  />
);
