/*
 * Takes the form that the route carries through its last step, the choice of when to publish.
 * `useSchedule` holds that choice, and `useSending` runs the saving and supplies the signal that
 * is passed to the requests. For a new event the user's own attendance follows the saving, because
 * it needs the id from the answer.
 */
import { succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { PublishStep } from '@/ui/publishing/PublishStep';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import * as EventsActions from '../requests';
import { useEventSaving } from '../useEventSaving';

/** Publishes an event at once or schedules it; who has planned a new one attends it too. */
export function EventPublishScreen() {
  const { form, update } = useParams(RouteNames.EVENTS_CREATE_PUBLISH);
  const { name_plural } = useMenuNames(RouteNames.EVENTS);
  const { putEventsSendGuest } = useActions(EventsActions);
  const save = useEventSaving(name_plural);
  const backToBoard = useBackToBoard();
  const schedule = useSchedule(form.publication_date);

  const sending = useSending(async (signal) => {
    // Stops before anything is sent, and the page stays open.
    if (schedule.isOver(name_plural)) return;
    // The order matters: values from the schedule replace those of the same name in the form, and
    // the two flags replace both.
    const record = {
      ...form,
      ...schedule.values,
      post_on_facebook: true,
      post_on_twitter: false,
    };
    const answer = await save(form.id, record, signal);
    // An answer without success ends here too, so the form is not lost; after this check
    // `answer.data` can be read.
    if (!succeeded(answer, name_plural)) return;
    if (!update) {
      await putEventsSendGuest(answer.data.id, true, signal);
      // Only now the lists find the event with its first guest.
      emit('boardChanged', RouteNames.EVENTS);
    }
    backToBoard();
  });

  return <PublishStep schedule={schedule} sending={sending} />;
}
