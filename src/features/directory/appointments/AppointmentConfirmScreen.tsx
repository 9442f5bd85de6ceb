/*
 * Answers the hours proposed for an appointment, either by confirming one of them or by proposing
 * new ones; each of the two blocks the other. The outer screen mounts `Answer` only when the
 * appointment is loaded, and `Answer` keeps the pressed slot and the new hours. Having at least
 * one new slot decides whether the button runs `propose` or `confirm`. Both end in `finish`, which
 * leads to the summary once its alert is closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId, withItem } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { AppointmentFacts, SlotLine } from './AppointmentFacts';
import { CONFIRMED, partsIn } from './attendance';
import { AttendeeCard } from './AttendeeCard';
import { ProposedSlots } from './ProposedSlots';
import type { Appointment } from './requests';
import * as AppointmentsActions from './requests';
import { hasNewSlots, isOver, type Slot } from './slots';
import { AGENDA, useAppointment } from './useAppointment';
import { useOnward } from './useOnward';

const {
  DIRECTORY,
  DIRECTORY_APPOINTMENT_ABSTRACT,
  DIRECTORY_APPOINTMENT_CONFIRM,
  DIRECTORY_APPOINTMENT_LIST,
} = RouteNames;

const TITLE = 'Confirmar Cita';
const ALREADY_CHOSEN =
  'No puedes agregar una nueva propuesta de horario porque ya confirmaste uno. ' +
  'Elimina la confirmación y haz una nueva propuesta.';

/** Takes one of the hours that somebody proposes, or proposes others. */
export function AppointmentConfirmScreen() {
  const { appointment_id } = useParams(DIRECTORY_APPOINTMENT_CONFIRM);
  // While `loading` is true `Answer` is not rendered, so after a reload its pressed slot and new
  // hours start out empty.
  const { appointment, loading, renew } = useAppointment(appointment_id);
  useSavedElsewhere(DIRECTORY_APPOINTMENT_LIST, renew);
  // The hours that can be chosen are those that the school has now.
  if (appointment && !loading) return <Answer key={appointment_id} appointment={appointment} />;
  return (
    <InnerPage title={TITLE} onPressLeft={navigateToBack}>
      <ConnectionErrorView loading />
    </InnerPage>
  );
}

function Answer({ appointment }: { appointment: Appointment }) {
  const { id, attendees, appointment_dates } = appointment;
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const { name_plural } = useBoardNames(DIRECTORY);
  const { getAppointmentDetail, postAssistance, postProposal, selectAppointment } =
    useActions(AppointmentsActions);
  const onward = useOnward();
  // Just the last press. The rest of the code goes by `chosen`, which is looked up anew on each
  // render: if 12 was pressed and the appointment now offers 15 and 18, nothing is chosen.
  const [pressed, setChosen] = useState<Id>();
  // Only as long as it is offered.
  const chosen = appointment_dates.find(({ id: slot }) => slot === pressed)?.id;
  const [proposed, setProposed] = useState<Slot[]>([]);
  const programmed = appointment_dates.find(({ programed }) => programed);
  // The first attendee who is not the user. In a larger group the rest get no card of their own.
  const other = attendees.find(({ user }) => !sameId(user, ownId));
  const ownRecord = partsIn(appointment, ownId).me?.id;

  const finish = (message: string) =>
    showAlert(AGENDA, message, () =>
      onward(DIRECTORY_APPOINTMENT_ABSTRACT, { appointment_id: id }),
    );
  const confirm = async (signal: AbortSignal) => {
    // Compared with undefined and not tested for truth, so that an id of 0 would still count as a
    // choice.
    if (chosen === undefined) return showAlert(AGENDA, 'Debe seleccionar un horario');
    const answer = await postAssistance(id, ownRecord, CONFIRMED, { slot: chosen, signal });
    if (!succeeded(answer, name_plural)) return;
    // The answer brings only the new status, so it is merged into the user's own record and the
    // rest is kept. Without this the selected appointment would go on showing the earlier status.
    const answered = withItem(attendees, ownRecord, { last_status: answer.data });
    selectAppointment({ ...appointment, attendees: answered });
    finish('Se ha enviado tu confirmación de cita');
  };
  // Stays as it was at mounting, since `useState` ignores later values. `hasNewSlots` needs this
  // fixed starting point: against an appointment renewed in the meantime, hours that had already
  // arrived would no longer look new.
  const [atFirst] = useState(appointment);
  const sendOnce = useSendOnce();
  const propose = async (signal: AbortSignal) => {
    // Besides the request, `sendOnce` gets a way to fetch the appointment as it is now and a test
    // for whether the proposal is already in it, so that hours that did arrive need not be posted
    // a second time.
    const answer = await sendOnce({
      send: () => postProposal(ownRecord, proposed, { signal }),
      ask: () => getAppointmentDetail(id),
      find: (now) => hasNewSlots(now, atFirst),
    });
    if (!succeeded(answer, name_plural)) return;
    finish('Se ha enviado la nueva propuesta de horario.');
  };
  const proposes = proposed.length > 0;
  const sending = useSending(proposes ? propose : confirm);

  // `slot` is undefined when no date is programmed. The first test is needed then, because with
  // nothing chosen `chosen === slot` would compare undefined with undefined and mark the button.
  // Pressing works as a toggle: with 12 chosen, 12 clears it and 15 replaces it.
  const choiceOf = (slot?: Id) => ({
    chosen: slot !== undefined && chosen === slot,
    disabled: proposes,
    onPress: () => setChosen(chosen === slot ? undefined : slot),
  });
  // Returns true only while no offered slot is chosen. Otherwise it explains the refusal itself,
  // so the caller needs no message.
  const mayAdd = () => {
    if (chosen !== undefined) showAlert(AGENDA, ALREADY_CHOSEN);
    return chosen === undefined;
  };

  // The form counts as open only with something to send, a choice or a proposal, and only until
  // the appointment is over. From then on the button is not shown either.
  return (
    <FormPage
      title={TITLE}
      sending={sending}
      isOpen={(proposes || chosen !== undefined) && !isOver(appointment)}
    >
      {other && <AttendeeCard attendee={other} />}
      <AppointmentFacts appointment={appointment}>
        <SlotChoice {...choiceOf(programmed?.id)} />
        <View style={styles.options}>
          <FieldCaption>Otras opciones de cita:</FieldCaption>
          {appointment_dates.slice(1).map((slot) => (
            <View key={slot.id} style={styles.option}>
              <SlotLine slot={slot} />
              <SlotChoice {...choiceOf(slot.id)} />
            </View>
          ))}
        </View>
        <ProposedSlots
          caption="Nueva propuesta de horario:"
          slots={proposed}
          onChange={setProposed}
          mayAdd={mayAdd}
        />
      </AppointmentFacts>
      {!isOver(appointment) && (
        <PillButton
          label={proposes ? 'Nueva propuesta de horario' : TITLE}
          busy={sending.busy}
          onPress={sending.start}
        />
      )}
    </FormPage>
  );
}

interface SlotChoiceProps {
  chosen: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `chosen` is taken out of the props because the button knows it as `checked`; `disabled` and
 * `onPress` pass through unchanged.
 */
const SlotChoice = ({ chosen, ...press }: SlotChoiceProps) => (
  <PillButton
    {...press}
    label="Seleccionar horario"
    checked={chosen}
    color={chosen ? ThemeColors.green_dark : ThemeColors.grayDark7}
  />
);

const styles = StyleSheet.create({ options: { gap: 15 }, option: { gap: 8 } });
