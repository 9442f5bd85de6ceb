/*
 * Lists the user's appointments as cards, each of which opens the detail screen with the whole
 * appointment as its parameter. One load feeds the page: its reload serves the pull to refresh,
 * the retry after a failure and the news of a change. Parents also get a button that begins a new
 * booking.
 */
import { ZundaPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Spinner } from '@/ui/base/Spinner';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';

import { AppointmentCard } from '../components/AppointmentCard';
import { PlatformPage } from '../components/PlatformPage';
import * as ZundaActions from '../requests';

const { ZUNDA_CITATIONS_DETAIL, ZUNDA_CITATIONS_NEWS, ZUNDA_CREATE_APPOINTMENT_SELECT_STUDENT } =
  RouteNames;

/** The appointments between teachers and parents that concern the user. */
export function AppointmentList() {
  const { getCitationsTeacher } = useActions(ZundaActions);
  const isParent = useMay(ZundaPermissions.CAN_BE_PARENT);
  // Until there is data the list is empty, which is why the spinner and the "none" text also look
  // at loading and failed. A pull to refresh during a load starts no second one, because loading
  // short-circuits the call.
  const { data: appointments = [], loading, failed, reload } = useAnswer(getCitationsTeacher);
  useBoardChanged(ZUNDA_CITATIONS_NEWS, reload);

  return (
    <PlatformPage
      title="Citas"
      onRefresh={async () => loading || reload()}
      foot={
        isParent && (
          <RoundedButton
            bold
            label="Reservar Cita Nueva"
            handleClick={() => navigateTo(ZUNDA_CREATE_APPOINTMENT_SELECT_STUDENT)}
          />
        )
      }
    >
      <ConnectionErrorView show={failed} action={reload} />
      {appointments.map((cita) => (
        <AppointmentCard
          key={cita.CodigoCita}
          appointment={cita}
          onPress={() => navigateTo(ZUNDA_CITATIONS_DETAIL, { cita })}
        />
      ))}
      {loading && appointments.length === 0 && <Spinner />}
      {!loading && !failed && appointments.length === 0 && <NoContent text="No tiene Citas" />}
    </PlatformPage>
  );
}
