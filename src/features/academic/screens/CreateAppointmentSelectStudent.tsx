import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import { ChildrenCards } from '../components/ChildrenCards';
import { PlatformPage } from '../components/PlatformPage';

const { ZUNDA_CREATE_APPOINTMENT_SELECT_STUDENT, ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER } =
  RouteNames;

/** Booking an appointment begins with the child that it is about. */
export function CreateAppointmentSelectStudent() {
  const { reload_index } = useParams(ZUNDA_CREATE_APPOINTMENT_SELECT_STUDENT);
  return (
    <PlatformPage title="Mis Hijos">
      <ChildrenCards
        onChoose={({ CodigoInscripcion, CodigoMatricula }) =>
          navigateTo(ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER, {
            CodigoInscripcion,
            CodigoMatricula,
            reload_index,
          })
        }
      />
    </PlatformPage>
  );
}
