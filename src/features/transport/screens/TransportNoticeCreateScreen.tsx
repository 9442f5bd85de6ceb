/*
 * Collects a child, one of its addresses, a ride, a first and a last day and a text, and sends
 * them as one notice. The child is held by useRider; the address and the ride depend on it and are
 * emptied when a child is picked. Pressing done checks the fields, builds the notice and sends it
 * through sendOnce. After a success, closing the message leaves the page.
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

import { AddressField } from '../components/AddressField';
import { RideField } from '../components/RideField';
import { isFiled } from '../isFiled';
import * as TransportActions from '../requests';
import type { TransportAddress, TransportChildRoute } from '../types';
import { useRider } from '../useRider';

const TITLE = 'Novedades';

/**
 * Names a ride by its shift instead of its route's name. Only a truthy is_daymorning gives the
 * morning label; a ride without a route or without the flag is labelled as the afternoon.
 */
const shiftOf = ({ route }: TransportChildRoute) =>
  route?.is_daymorning ? 'Ruta Mañana' : 'Ruta Tarde';

/** Tells the staff of a route that a child uses another address for some days. */
export function TransportNoticeCreateScreen() {
  const { getTransportParentNotice, postTransportNotice } = useActions(TransportActions);
  const leave = useWayBack();
  const rider = useRider(TITLE);
  const [address, setAddress] = useState<TransportAddress>();
  const [ride, setRide] = useState<TransportChildRoute>();
  const [start, setStart] = useState(today);
  const [end, setEnd] = useState(today);
  const [description, setDescription] = useState('');

  // Address and ride both belong to the child picked before, so they go together. Keeping either
  // would let the notice join one child's passenger_id with another child's address or route.
  const pickChild = (child: Child) => {
    rider.field.onPick(child);
    setAddress(undefined);
    setRide(undefined);
  };

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    const isFilled = isComplete('Novedad', [
      [rider.id, 'Estudiante es requerido'],
      [address, 'Dirección es requerido'],
      [ride?.route, 'Ruta es requerido'],
      [description !== '', 'Novedad es requerido'],
    ]);
    // Past this point the child, the address and the route are known to be there, which the
    // non-null assertions below count on.
    if (!isFilled) return;
    // The fields hold bare days, and the times make them whole ones: with the same day D as start
    // and end, the notice runs from "D 00:00" to "D 23:59", not for a single moment.
    const notice = {
      description,
      date_start: `${start} 00:00`,
      date_end: `${end} 23:59`,
      address_id: address!.id,
      passenger_id: rider.id!,
      route_id: ride!.route!.id,
    };
    // To recognise the notice in the server's list, isFiled is given the bare days from the
    // fields, not the strings with a time that were put into the notice.
    const answer = await sendOnce({
      send: () => postTransportNotice(notice, signal),
      ask: () => getTransportParentNotice(signal),
      find: (notices) =>
        notices.find((one) =>
          isFiled(
            one,
            notice,
            [one.description, description],
            [one.date_start, start],
            [one.date_end, end],
          ),
        ),
    });
    if (succeeded(answer, TITLE, 'No se ha podido crear la novedad'))
      showAlert(TITLE, 'Novedad creada correctamente', leave);
  });

  return (
    <FormPage title="Novedad de transporte" done="Hecho" onDone={sending.start} sending={sending}>
      <ChildField {...rider.field} onPick={pickChild} />
      <AddressField rider={rider} chosen={address} onPick={setAddress} />
      <RideField rider={rider} chosen={ride} onPick={setRide} nameOf={shiftOf} />
      <DayField label="Fecha/Hora de Inicio" day={start} onPick={setStart} />
      <DayField label="Fecha/Hora Final" day={end} onPick={setEnd} />
      <TextInputLabel multiline label="Novedad" changeValue={setDescription} />
    </FormPage>
  );
}
