/*
 * Shows one appointment by its id and lets it be cancelled while its hours are not over. The outer
 * component reads the route's parameters and hands them to the inner one, which loads the
 * appointment, sends the cancellation and decides where going back leads.
 */
import { showAlert, succeeded } from '@/core/alerts';
import { navigateToBackInit, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useBoardNames } from '@/ui/hooks/useModuleNames';

import { AppointmentPage } from './AppointmentPage';
import { CANCELLED, partsIn } from './attendance';
import * as AppointmentsActions from './requests';
import { isOver } from './slots';
import { AGENDA, useAppointment } from './useAppointment';
import { useOnward } from './useOnward';

const { DIRECTORY, DIRECTORY_APPOINTMENT_DETAIL, DIRECTORY_APPOINTMENT_LIST } = RouteNames;

/** What the host has asked for, until everybody has answered. */
export function AppointmentSummaryScreen() {
  // The id becomes the key, so opening another appointment mounts the inner component afresh
  // instead of carrying over its busy state. String makes 7 and '7' the same key.
  const opened = useParams(DIRECTORY_APPOINTMENT_DETAIL);
  return <AppointmentSummary key={String(opened.appointment_id)} {...opened} />;
}

function AppointmentSummary({
  appointment_id,
  fromDirectory,
}: ParamsOf<typeof DIRECTORY_APPOINTMENT_DETAIL>) {
  // Null until it is loaded, during which the page shows its loading view and no cancel button is
  // drawn.
  const { appointment } = useAppointment(appointment_id);
  const { name_plural } = useBoardNames(DIRECTORY);
  const { postAssistance } = useActions(AppointmentsActions);
  const backToDirectory = useBackToBoard();
  const onward = useOnward();
  const [cancelling, cancel] = useBusy(async () => {
    // No user id is passed, because only the host is read here and he is found by his flag.
    const host = appointment && partsIn(appointment).host;
    // The request wants the id of the host's attendee entry, not appointment.host, which is a
    // user's id.
    const answer = await postAssistance(appointment_id, host?.id, CANCELLED);
    if (!succeeded(answer, name_plural)) return;
    // Reached only after success; a failed answer returns earlier and leaves the user on the page,
    // where he can try again.
    showAlert(AGENDA, 'Cancelar Cita', backToDirectory);
  });
  return (
    <AppointmentPage
      appointment={appointment}
      onBack={() => (fromDirectory ? navigateToBackInit() : onward(DIRECTORY_APPOINTMENT_LIST))}
    >
      {appointment && !isOver(appointment) && (
        <PillButton
          label="Cancelar Cita"
          color={ThemeColors.red_2}
          busy={cancelling}
          onPress={cancel}
        />
      )}
    </AppointmentPage>
  );
}
