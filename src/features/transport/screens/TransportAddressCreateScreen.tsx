/*
 * Takes a new address for one child and sends it to the server. The fields gather in one form
 * object; on sending, the required ones are checked first, then sendOnce gets the request along
 * with a way to find the address in the child's list. After a success an alert is shown, and
 * leaving the page is handed to it.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { sameText } from '@/core/text';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { SwitchRow } from '@/ui/publishing/SwitchRow';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import * as TransportActions from '../requests';

const TITLE = 'Transporte - Nueva dirección';

export function TransportAddressCreateScreen() {
  const { user } = useParams(RouteNames.TRANSPORT_CHILDRENS_ADDRESS_CREATE);
  // Another child gives another key, so React builds a new form and nothing typed for the first
  // child can be sent for the second.
  return <AddressForm key={user.id} user={user} />;
}

function AddressForm({ user }: { user: Child }) {
  const { getTransportChildrensAddress, postTransportChildrensAddress } =
    useActions(TransportActions);
  const leave = useWayBack();
  const [form, setForm] = useState({ name: '', address: '', description: '', default: false });
  // Merges into the newest state and not into the one of this render, so two changes in a row do
  // not overwrite each other.
  const change = (entry: Partial<typeof form>) => setForm((now) => ({ ...now, ...entry }));

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // Both texts start out empty, so an untouched field counts as missing. Description and the
    // switch may stay as they are.
    const isFilled = isComplete(TITLE, [
      [form.name !== '', 'Nombre es requerido'],
      [form.address !== '', 'Dirección es requerido'],
    ]);
    if (!isFilled) return;
    // An address counts as the one sent when name and address agree. Description and default are
    // not compared, so an earlier entry that differs just in those also matches.
    const answer = await sendOnce({
      send: () => postTransportChildrensAddress(user.id, form, signal),
      ask: () => getTransportChildrensAddress(user.id, signal),
      find: (addresses) =>
        addresses.find(
          ({ name, address }) => sameText(name, form.name) && sameText(address, form.address),
        ),
    });
    // Without a success the page stays open with the form as it was typed.
    if (succeeded(answer, TITLE)) showAlert(TITLE, 'Nueva dirección creada correctamente', leave);
  });

  return (
    <FormPage
      title={`${fullName(user)} - Nueva Dirección`}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
    >
      <TextInputLabel label="Nombre" changeValue={(name) => change({ name })} />
      <TextInputLabel label="Dirección" changeValue={(address) => change({ address })} />
      <TextInputLabel label="Descripción" changeValue={(description) => change({ description })} />
      <SwitchRow
        text="Dirección principal"
        on={form.default}
        onPress={() => change({ default: !form.default })}
      />
    </FormPage>
  );
}
