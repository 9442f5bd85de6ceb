/*
 * Fills a form from the menu in the route's parameters, sends it with a PUT request and, on
 * success, shows an alert that is given the way back to the board. The form is a copy made when
 * the inner component is built, so later changes to the menu elsewhere don't touch what is being
 * typed. The outer component keys it by id, so another menu starts with its own entries.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import { type CoffeeshopEntries, editedRequirements, entriesOf, momentOf } from '../coffeeshopForm';
import { CoffeeshopFields } from '../components/CoffeeshopFields';
import * as CoffeeshopsActions from '../requests';

/** Changes a published menu. */
export function CoffeeshopEditScreen() {
  const opened = useParams(RouteNames.COFFEESHOPS_EDIT);
  return <CoffeeshopEdit key={String(opened.id)} {...opened} />;
}

function CoffeeshopEdit({ id, menu }: ParamsOf<typeof RouteNames.COFFEESHOPS_EDIT>) {
  const { name_plural } = useModuleNames(RouteNames.COFFEESHOPS);
  const [form, setForm] = useState(() => entriesOf(menu));
  // The state has no setter because this screen offers no field for the moment of publication. It
  // is worked out once and sent with each save.
  const [publication_date] = useState(() => momentOf(menu));
  const change = (entries: Partial<CoffeeshopEntries>) =>
    setForm((now) => ({ ...now, ...entries }));
  const { putCoffeeshopsEdit } = useActions(CoffeeshopsActions);
  const backToBoard = useBackToBoard();

  // The check runs inside the sending task, so an incomplete form ends it before any request is
  // made. The signal is passed on to the request, through which it can be aborted.
  const sending = useSending(async (signal) => {
    if (!isComplete(name_plural, editedRequirements(form))) return;
    // These two values stand after the entries, so they win over entries of the same name.
    const record = { ...form, published: false, publication_date };
    const answer = await putCoffeeshopsEdit(id, record, signal);
    // Only a success leads back to the board; after a failure the entries stay in the form and can
    // be sent again.
    if (succeeded(answer, name_plural))
      showAlert(name_plural, 'Se ha actualizado correctamente', backToBoard);
  });

  return (
    <FormPage
      title={`Editar ${name_plural}`}
      done="Guardar"
      onDone={sending.start}
      sending={sending}
    >
      <DayField label="Fecha inicio" day={form.date} onPick={(date) => change({ date })} />
      <DayField label="Fecha fin" day={form.date_end} onPick={(date_end) => change({ date_end })} />
      <CoffeeshopFields form={form} box={AppConstants.IMAGE_DEFAULT_SIZE.banner} change={change} />
    </FormPage>
  );
}
