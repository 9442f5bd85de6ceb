/*
 * Takes the finished draft from the route, adds when it is to be sent, and posts it. The dates
 * object is shared: PublishPage and ScheduledDates work on it, and the sending step reads its
 * problem and then its values.
 */
import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { PublishPage } from '@/ui/publishing/PublishPage';
import { useSending } from '@/ui/publishing/useSending';

import { ScheduledDates } from '../components/ScheduledDates';
import * as NotificationsActions from '../requests';
import { useDates } from '../useDates';

const TITLE = 'Notificación';

/** Sends a notification at once or schedules it. */
export function NotificationPublishScreen() {
  const { form } = useParams(RouteNames.NOTIFICATIONS_CREATE_PUBLISH);
  const { postNotificationsCreate } = useActions(NotificationsActions);
  const backToBoard = useBackToBoard();
  const dates = useDates();

  // A problem with the dates ends the step before anything is posted. After a successful answer
  // backToBoard goes along with the message; after any other the user stays here with the draft
  // still in the parameters.
  const sending = useSending(async (signal) => {
    const problem = dates.problem();
    if (problem) return showAlert(TITLE, problem);
    // The draft type leaves out exactly the two date entries and the JSON flag, which are filled
    // in here.
    const answer = await postNotificationsCreate(
      { ...form, ...dates.values(), extra_parameters_json: true },
      signal,
    );
    if (succeeded(answer, TITLE)) showAlert(TITLE, 'Se ha creado correctamente', backToBoard);
  });

  return (
    <PublishPage choice={dates} sending={sending}>
      <ScheduledDates dates={dates} />
    </PublishPage>
  );
}
