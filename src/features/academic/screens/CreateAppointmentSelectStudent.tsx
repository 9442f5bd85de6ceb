/*
 * Shows the cards of the user's children and, once one is chosen, opens the choice of a teacher
 * with just that child's CodigoInscripcion and CodigoMatricula as route parameters.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import { ChildrenCards } from '../components/ChildrenCards';
import { PlatformPage } from '../components/PlatformPage';

/** Booking an appointment begins with the child that it is about. */
export function CreateAppointmentSelectStudent() {
  return (
    <PlatformPage title="Mis Hijos">
      <ChildrenCards
        onChoose={({ CodigoInscripcion, CodigoMatricula }) =>
          navigateTo(RouteNames.ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER, {
            CodigoInscripcion,
            CodigoMatricula,
          })
        }
      />
    </PlatformPage>
  );
}
