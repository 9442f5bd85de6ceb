/*
 * Shows the appointment named by the route's id and, below it, the buttons that `choicesIn` grants
 * the signed-in user. Cancelling, confirming and the short notices share one `send`, which holds
 * the busy flag, stops on a failure and shows an alert on success. After cancelling or confirming,
 * closing that alert leads to the agenda. The chat is opened separately, with a flag of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useOpenChat } from '@/ui/hooks/useOpenChat';

import { AppointmentPage } from './AppointmentPage';
import { CANCELLED, choicesIn, CONFIRMED, partsIn } from './attendance';
import * as AppointmentsActions from './requests';
import type { Appointment } from './requests';
import { AGENDA, useAppointment } from './useAppointment';
import { useOnward } from './useOnward';

const {
  DIRECTORY,
  DIRECTORY_APPOINTMENT_ABSTRACT,
  DIRECTORY_APPOINTMENT_ADD_ATTENDEES,
  DIRECTORY_APPOINTMENT_LIST,
} = RouteNames;

/** An appointment whose hours are settled, with what its participants need around it. */
export function AppointmentAbstractScreen() {
  const { appointment_id } = useParams(DIRECTORY_APPOINTMENT_ABSTRACT);
  const { appointment } = useAppointment(appointment_id);
  // The buttons need a loaded appointment. The key gives another appointment a fresh `Choices`, so
  // no busy state is carried over to it.
  return (
    <AppointmentPage appointment={appointment} between=" -" onBack={navigateToBack}>
      {appointment && <Choices key={appointment_id} appointment={appointment} />}
    </AppointmentPage>
  );
}

function Choices({ appointment }: { appointment: Appointment }) {
  const { id, attendees, appointment_dates } = appointment;
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const { name_plural } = useBoardNames(DIRECTORY);
  const { getAppointmentChat, getChat, postAssistance, postNotice } =
    useActions(AppointmentsActions);
  const onward = useOnward();
  const [opening, openChat] = useOpenChat();

  // `ask` is a function and not a promise, so the request starts when this body runs and not while
  // the arguments are being put together.
  const [busy, send] = useBusy(
    async (ask: () => Promise<Outcome>, done: string, onClose?: () => void) => {
      const answer = await ask();
      // On a failure neither the alert nor `onClose` is reached, so the user stays on this screen
      // and can press again.
      if (!succeeded(answer, name_plural)) return;
      showAlert(AGENDA, done, onClose);
    },
  );
  const toAgenda = () => onward(DIRECTORY_APPOINTMENT_LIST);
  // The id of the user's attendee record, which differs from the user's own id. It is undefined if
  // `partsIn` finds no part for this user.
  const ownRecord = partsIn(appointment, ownId).me?.id;
  const cancel = () =>
    send(() => postAssistance(id, ownRecord, CANCELLED), 'Cancelar Cita', toAgenda);
  // Hours are not chosen here: the first entry of `appointment_dates` is confirmed, and with an
  // empty list `slot` is undefined. AppointmentConfirmScreen makes the same call with a picked
  // slot and without `as`.
  const confirm = () =>
    send(
      () =>
        postAssistance(id, ownRecord, CONFIRMED, { slot: appointment_dates[0]?.id, as: 'user' }),
      'Se ha enviado tu confirmación de cita',
      toAgenda,
    );
  // Passes no `onClose`, so the screen stays open after a notice.
  const tell = (message: 'late' | 'ready') =>
    send(() => postNotice(id, message), 'Se ha enviado tu notificación');
  const talk = () =>
    openChat(() => {
      // Two attendees talk directly, more of them in the appointment's chat. For own id 7,
      // attendees 7 and 9 lead to `getChat(9)`, while 7, 9 and 12 lead to
      // `getAppointmentChat(id)`. That is also the way out when nobody but the user is found.
      const other = attendees.findLast(({ user }) => !sameId(user, ownId));
      return attendees.length === 2 && other ? getChat(other.user) : getAppointmentChat(id);
    });

  // `cancels` is read only inside `meets`, so by itself it shows no button. The other flags each
  // control a block of their own.
  const may = choicesIn(appointment, ownId);
  return (
    <>
      {may.addsPeople && (
        <PillButton
          outlined
          label="Agregar Participantes"
          onPress={() => navigateTo(DIRECTORY_APPOINTMENT_ADD_ATTENDEES, { appointment_id: id })}
        />
      )}
      {may.meets && (
        <>
          <PillButton label="Crear Chat de Cita" busy={busy || opening} onPress={talk} />
          <View style={styles.row}>
            <PillButton
              outlined
              label="Voy retrasado"
              onPress={() => tell('late')}
              style={styles.notice}
            />
            {may.cancels && (
              <PillButton
                outlined
                label="Cancelar"
                color={ThemeColors.red_2}
                onPress={cancel}
                style={styles.notice}
              />
            )}
            <PillButton
              outlined
              label="Estoy listo"
              onPress={() => tell('ready')}
              style={styles.notice}
            />
          </View>
        </>
      )}
      {may.answers && (
        <>
          <PillButton label="Confirmar Cita" busy={busy} onPress={confirm} />
          <PillButton outlined label="No puedo asistir" onPress={toAgenda} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  notice: { flex: 1, marginHorizontal: 4 },
});
