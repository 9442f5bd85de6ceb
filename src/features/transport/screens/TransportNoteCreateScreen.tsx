/*
 * Collects a child, a ride, a day and a text, and sends them as one note. The child is held by
 * useRider, the other fields by the screen itself. Pressing done runs the function given to
 * useSending: it checks the fields, builds the form, sends it through sendOnce, and after a
 * success shows a message whose closing leaves the page.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { today } from '@/core/dates';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { ChildField } from '@/ui/publishing/ChildField';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { RideField } from '../components/RideField';
import { isFiled } from '../isFiled';
import * as TransportActions from '../requests';
import type { TransportChildRoute } from '../types';
import { useRider } from '../useRider';

const TITLE = 'Notas';

const nameOf = ({ route }: TransportChildRoute) => route?.name;

/** Tells the staff of a route something about a child on one day. */
export function TransportNoteCreateScreen() {
  const { getTransportParentNote, postTransportNote } = useActions(TransportActions);
  const leave = useWayBack();
  const rider = useRider(TITLE);
  const [ride, setRide] = useState<TransportChildRoute>();
  const [date, setDate] = useState(today);
  const [note, setNote] = useState('');

  const pickChild = (child: Child) => {
    rider.field.onPick(child);
    // The rides on offer are those of the chosen child. Without this reset, a ride picked for one
    // child could be sent with the passenger_id of another.
    setRide(undefined);
  };

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // It is ride.route that is checked and not just ride, since a ride can come without its route.
    // The non-null assertions in the form below rely on this check.
    const isFilled = isComplete(TITLE, [
      [rider.id, 'Estudiante es requerido'],
      [ride?.route, 'Ruta es requerido'],
      [note !== '', 'Nota es requerido'],
    ]);
    if (!isFilled) return;
    // The route_id is the id of the route inside the ride; the ride has an id of its own, which is
    // not sent.
    const form = { note, date, passenger_id: rider.id!, route_id: ride!.route!.id };
    // Besides the sending itself, sendOnce gets the means to look for this note among those on the
    // server: ask fetches the list, and find picks the one that isFiled matches with the form, the
    // text and the day.
    const answer = await sendOnce({
      send: () => postTransportNote(form, signal),
      ask: () => getTransportParentNote(signal),
      find: (notes) => notes.find((one) => isFiled(one, form, [one.note, note], [one.date, date])),
    });
    if (succeeded(answer, TITLE, 'No se ha podido crear la nota'))
      showAlert(TITLE, 'Nota creada correctamente', leave);
  });

  return (
    <FormPage title="Nueva Nota" done="Hecho" onDone={sending.start} sending={sending}>
      <ChildField {...rider.field} onPick={pickChild} />
      <RideField rider={rider} chosen={ride} onPick={setRide} nameOf={nameOf} />
      <DayField label="Fecha" day={date} onPick={setDate} />
      <TextInputLabel multiline label="Nota" changeValue={setNote} />
    </FormPage>
  );
}
