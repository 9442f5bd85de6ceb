/*
 * Collects the entries of a new menu and its audience, then passes both on as one form; the menu
 * itself is not posted from here. The entries live in this screen's state and the audience in its
 * own hook until goOn joins them. The next step opens only when isComplete accepts the
 * requirements of both.
 */
import { useState } from 'react';

import { receiversForm } from '@/core/audience';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';

import { type CoffeeshopEntries, newEntries, newRequirements } from '../coffeeshopForm';
import { CoffeeshopFields } from '../components/CoffeeshopFields';

const COVER = { width: 950, height: 280 };

/** Writes a menu and hands it to the step that publishes it. */
export function CoffeeshopCreateScreen() {
  const { name_plural } = useMenuNames(RouteNames.COFFEESHOPS);
  const [form, setForm] = useState(newEntries);
  // Merges into the state as it is when the update runs, so two changes in a row don't undo each
  // other.
  const change = (entries: Partial<CoffeeshopEntries>) =>
    setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  // The entries and the audience are checked in one call, before anything is opened. The receivers
  // are spread last, so they win over an entry of the same name.
  const goOn = () => {
    if (isComplete(name_plural, [...newRequirements(form), audience.requirement]))
      navigateTo(RouteNames.COFFEESHOPS_CREATE_PUBLISH, {
        form: { ...form, ...receiversForm(audience.chosen) },
      });
  };

  return (
    <FormPage title={`Crear ${name_plural}`} done="Siguiente" onDone={goOn}>
      <DayField label="Fecha fin" day={form.date_end} onPick={(date_end) => change({ date_end })} />
      <CoffeeshopFields form={form} box={COVER} change={change} />
      <AudienceSection audience={audience} collaboratorsChooseGroups />
    </FormPage>
  );
}
