/*
 * Last step of writing a news item: it joins the form from the route with the chosen schedule,
 * then creates or updates the item. Success shows a message that leads back to the board;
 * otherwise this code leaves the user here.
 */
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { PublishStep } from '@/ui/publishing/PublishStep';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import * as NewsActions from '../requests';

/** Publishes a news item at once or schedules it. */
export function NewsPublishScreen() {
  const { form, update } = useParams(RouteNames.NEWS_CREATE_PUBLISH);
  const { name_plural } = useModuleNames(RouteNames.NEWS, null);
  // Needed only for a new item; an update sends no board.
  const news_instance = useSelector(({ user }: CoreState) => user.news_instance);
  const { postNewsCreate, putNewsCreate } = useActions(NewsActions);
  const backToBoard = useBackToBoard();
  const schedule = useSchedule(form.publication_date);

  const sending = useSending(async (signal) => {
    if (schedule.isOver(name_plural)) return;
    // The order matters: schedule values replace the form's own, and both social flags end up
    // false whatever the form held.
    const record = {
      ...form,
      ...schedule.values,
      post_on_facebook: false,
      post_on_twitter: false,
    };
    // `update` must come with a form that has an id; the `!` only silences the compiler.
    const answer = update
      ? await putNewsCreate(form.id!, record, signal)
      : await postNewsCreate(record, news_instance, signal);
    if (succeeded(answer, name_plural))
      showAlert(
        name_plural,
        update ? 'Se ha modificado correctamente' : 'Se ha creado correctamente',
        backToBoard,
      );
  });

  return <PublishStep schedule={schedule} sending={sending} />;
}
