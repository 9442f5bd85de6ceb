/*
 * Sets up the form hook and puts the same form object into the page frame and the fields, so the
 * page's done button and the form's own button start the same send.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';

import { ComplaintForm } from '../components/ComplaintForm';
import { useComplaintForm } from '../useComplaintForm';

/** A new complaint on a page of its own. */
export function ComplaintCreateScreen() {
  const names = useModuleNames(RouteNames.COMPLAINTS);
  const leave = useWayBack();
  const form = useComplaintForm(names, leave);
  // `alone` turns the title and location fields into labelled inputs.
  return (
    <FormPage
      title={`Nueva ${names.name_singular}`}
      done="Guardar"
      onDone={() => void form.sending.start()}
      sending={form.sending}
      percent={form.percent}
    >
      <ComplaintForm alone form={form} names={names} />
    </FormPage>
  );
}
