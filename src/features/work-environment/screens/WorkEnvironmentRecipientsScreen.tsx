/*
 * Takes the audience of a new survey, posts the survey and then, if the form asks for one, its
 * reminder. That order is fixed, because the reminder is posted under the id in the server's
 * answer to the survey. `useSending` runs the whole sequence and gives the busy state to the
 * button. A failed reminder can be tried again or given up without posting the survey a second
 * time.
 */
import { asksAgain, showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { usernameOf } from '@/core/person';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { AudienceForm } from '@/ui/audience/AudienceForm';
import { useAudience } from '@/ui/audience/useAudience';
import { PillButton } from '@/ui/base/PillButton';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import { reminderForm, surveyForm } from '../draft';
import * as WorkEnvironmentActions from '../requests';

const { WORK_ENVIROEMNT, WORK_ENVIROEMNT_CREATE_FILTER } = RouteNames;

const NO_REMINDER = 'La encuesta fue creada, pero no se pudo guardar su recordatorio.';
const UNSURE_REMINDER =
  'La encuesta fue creada, pero no llegó la respuesta sobre su recordatorio. Puede que ya se haya guardado.';

/** The last step of a new survey: who answers it. */
export function WorkEnvironmentRecipientsScreen() {
  const { form } = useParams(WORK_ENVIROEMNT_CREATE_FILTER);
  const { name_plural } = useModuleNames(WORK_ENVIROEMNT);
  const { postWorkEnvironment, postReminder } = useActions(WorkEnvironmentActions);
  const audience = useAudience({ fewFreeGroups: true, withoutRoutes: true });
  const backToBoard = useBackToBoard();

  const remind = async (survey: Id) => {
    // Undefined means that no reminder is wanted or that it has no weekdays; then no request is
    // made.
    const reminder = reminderForm(form);
    if (!reminder) return;
    let answer = await postReminder(survey, reminder);
    // Each round asks the author before it posts again. When no answer has arrived, the reminder
    // may already be stored, so `isUnsure` picks the message that says so. Declining ends `remind`
    // normally, and the alert about the created survey still follows.
    while (answer.status !== 'success') {
      const message = isUnsure(answer) ? UNSURE_REMINDER : NO_REMINDER;
      if (!(await asksAgain(name_plural, message, 'Continuar sin recordatorio'))) return;
      answer = await postReminder(survey, reminder);
    }
  };
  const sending = useSending(async (signal) => {
    if (!isComplete(name_plural, [audience.requirement])) return;
    // `signal` goes to the survey's request only; those for the reminder do not get it.
    const answer = await postWorkEnvironment(surveyForm(form, audience.chosen), signal);
    if (!succeeded(answer, name_plural)) return;
    // Awaited so that the questions about the reminder are settled before the closing alert.
    // `backToBoard` is handed to that alert, not called here.
    await remind(answer.data.id);
    showAlert(name_plural, 'Encuesta creada exitosamente', backToBoard);
  });

  return (
    <FormPage title={name_plural} closes={false} sending={sending}>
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
      <PillButton label="SIGUIENTE" busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}
