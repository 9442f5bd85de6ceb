/*
 * Gathers what a new bill consists of and checks it, but sends nothing itself: the schedule page
 * gets the entries together with the chosen audience and posts them. The entries stay in local
 * state here, so they are still there when the user comes back from that page. Once the bill is
 * created, that page calls onSent, and this form no longer counts as open.
 */
import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { usernameOf } from '@/core/person';
import { AudienceForm } from '@/ui/audience/AudienceForm';
import { useAudience } from '@/ui/audience/useAudience';
import { PillButton } from '@/ui/base/PillButton';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { BodyField } from '@/ui/publishing/BodyField';
import { DocumentField } from '@/ui/publishing/DocumentField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';

import { isAmount } from '../amount';
import type { InvoiceEntries } from '../requests';

const { PAYMENT_METHODS, PAYMENT_METHODS_CREATE_DATES } = RouteNames;

/** Writes a bill: what for, how much, and who pays it. */
export function InvoiceCreateScreen() {
  const { name_plural } = useModuleNames(PAYMENT_METHODS);
  const audience = useAudience({ fewFreeGroups: true, withoutRoutes: true });
  const [entries, setEntries] = useState<Omit<InvoiceEntries, 'audience'>>({
    title: '',
    description: '',
    value: '',
    document: null,
  });
  const { title, description, value, document } = entries;
  // Holds the very entries object that was sent, not a flag, so that a later edit makes the form
  // count as open again.
  const [sent, setSent] = useState<typeof entries>();
  // Builds on the newest state, so two changes in a row do not undo each other, and makes a new
  // object each time, on which the comparison with sent relies.
  const change = (entry: Partial<InvoiceEntries>) => setEntries((now) => ({ ...now, ...entry }));

  const goOn = () => {
    // Description and document are missing from this list because both may stay empty.
    const isWritten = isComplete(name_plural, [
      [title, 'El titulo del recibo es requerido'],
      [value, 'El valor del recibo es requerido'],
      audience.requirement,
    ]);
    if (!isWritten) return;
    // Comes after the check for missing entries, so an empty value has its own message and this
    // one is for text that is no amount.
    if (!isAmount(value)) return showAlert(name_plural, 'Ingrese un valor válido.');
    navigateTo(PAYMENT_METHODS_CREATE_DATES, {
      form: { ...entries, audience: audience.chosen },
      // Keeps the entries of this press. If the value was 100 then and is changed to 200 later,
      // the two objects differ and isOpen is true again.
      onSent: () => setSent(entries),
    });
  };

  return (
    <FormPage title={name_plural} closes={false} isOpen={entries !== sent}>
      <BodyField
        caption="Título del recibo"
        placeholder="Nombre del recibo"
        multiline={false}
        value={title}
        onChangeText={(text) => change({ title: text })}
      />
      <BodyField
        short
        caption="Descripción(opcional)"
        placeholder="Ecribe aquí"
        value={description}
        onChangeText={(text) => change({ description: text })}
      />
      <BodyField
        caption="Valor"
        placeholder="Ecribe aquí"
        multiline={false}
        value={value}
        onChangeText={(text) => change({ value: text })}
      />
      <AudienceForm
        audience={audience}
        openToAll
        title="Destinatarios"
        nameOf={usernameOf}
        multi
        show_parents
        fromMessages
        fromChat
        filter_accept_messages
      />
      <DocumentField
        caption="Adjuntar archivo"
        label="Agregar PDF"
        change="Cambiar PDF"
        kind="pdf"
        document={document}
        onPick={(picked) => change({ document: picked })}
      />
      <PillButton label="SIGUIENTE" onPress={goOn} />
    </FormPage>
  );
}
