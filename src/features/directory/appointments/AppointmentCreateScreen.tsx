/*
 * Asks one invited person for an appointment in up to two requests: the appointment itself, then
 * any alternative hours, which need the host's record from the first answer. If the second fails,
 * `created` keeps the appointment, the fields give way to fixed facts, and the next press sends
 * only the alternatives. Once all is through, the appointment is selected in the store and its
 * detail screen opens.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { PillButton } from '@/ui/base/PillButton';
import { PersonCard } from '@/ui/cards/PersonCard';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { AppointmentFacts } from './AppointmentFacts';
import { partsIn } from './attendance';
import { ProposedSlots } from './ProposedSlots';
import { RequestFields } from './RequestFields';
import type { Appointment, AppointmentForm } from './requests';
import * as AppointmentsActions from './requests';
import { hasNewSlots, newSlot, type Slot } from './slots';
import { AGENDA } from './useAppointment';
import { useOnward } from './useOnward';

const { DIRECTORY, DIRECTORY_APPOINTMENT_CREATE, DIRECTORY_APPOINTMENT_DETAIL } = RouteNames;

/** Asks somebody for an appointment; another person gets a form of his own. */
export function AppointmentCreateScreen() {
  const opened = useParams(DIRECTORY_APPOINTMENT_CREATE);
  return <RequestForm key={opened.invited_user.user_id} {...opened} />;
}

/**
 * A function, so that `newSlot()` runs when a form mounts and not once when the module is loaded.
 */
const emptyForm = (): AppointmentForm => ({
  subject: '',
  slot: newSlot(),
  place: null,
  place_detail: '',
  create_zoom: false,
  create_meet: false,
});

function RequestForm(opened: ParamsOf<typeof DIRECTORY_APPOINTMENT_CREATE>) {
  const { invited_user, fromDirectory } = opened;
  const { name_plural } = useBoardNames(DIRECTORY);
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const {
    findAppointment,
    getAppointmentDetail,
    postAppointment,
    postProposal,
    selectAppointment,
  } = useActions(AppointmentsActions);
  const onward = useOnward();
  const isStillHere = useStillHere();
  const [form, setForm] = useState(emptyForm);
  const [others, setOthers] = useState<Slot[]>([]);
  /** It stands already, but the school has refused its alternatives: only those are sent again. */
  const [created, setCreated] = useState<Appointment>();

  const sendOnce = useSendOnce();
  const create = async (signal: AbortSignal) => {
    // Checked before anything is sent, so an empty subject causes no request.
    if (!form.subject) return showAlert(AGENDA, 'El asunto es requerido.');
    // When the answer to a new appointment is lost, its id is unknown. It is therefore looked up
    // by what the form says, and whatever turns up is the result itself, which is why `find` hands
    // it back unchanged.
    const answer = await sendOnce({
      send: () => postAppointment(ownId, invited_user.user_id, form, signal),
      ask: () => findAppointment(form, signal),
      find: (made) => made,
    });
    return succeeded(answer, name_plural) ? answer.data : undefined;
  };
  const sending = useSending(async (signal) => {
    // Keeps a second press from creating a second appointment. If the first press made it but its
    // alternatives failed, `created` is set, `create` is skipped and only `postProposal` runs.
    const appointment = created ?? (await create(signal));
    if (!appointment) return;
    if (others.length > 0) {
      // The proposal is made in the name of the host's attendee record, not of a user id.
      // `is_create` sets it apart from the later proposals of AppointmentConfirmScreen.
      const host = partsIn(appointment).host?.id;
      const answer = await sendOnce({
        send: () => postProposal(host, others, { is_create: true, signal }),
        ask: () => getAppointmentDetail(appointment.id),
        // Measured against the appointment as it was created, so any slot beyond that one shows
        // that the alternatives have arrived.
        find: (now) => hasNewSlots(now, appointment),
      });
      if (!succeeded(answer, name_plural)) return setCreated(appointment);
    }
    // Reached only when nothing is left to send. Selecting comes before navigating, so that the
    // store has been given the appointment when the detail screen opens.
    selectAppointment(appointment);
    // The summary says so to whoever has waited for it.
    if (!isStillHere()) showAlert(AGENDA, 'Se ha enviado la solicitud de cita.');
    onward(DIRECTORY_APPOINTMENT_DETAIL, { appointment_id: appointment.id, fromDirectory });
  });

  // Used in both branches below, with `others` kept above them, so the alternatives entered
  // survive the change from fields to facts and can still be edited before they are sent again.
  const alternatives = (
    <ProposedSlots caption="Otras opciones de Cita:" slots={others} onChange={setOthers} />
  );
  return (
    <FormPage title="Solicitud de Cita" sending={sending}>
      <PersonCard person={invited_user} />
      {created ? (
        <AppointmentFacts appointment={created}>{alternatives}</AppointmentFacts>
      ) : (
        <RequestFields form={form} onChange={setForm}>
          {alternatives}
        </RequestFields>
      )}
      <PillButton label="Solicitar Cita" busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}
