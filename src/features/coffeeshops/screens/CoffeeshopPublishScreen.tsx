/*
 * Takes the finished form from the route's parameters, adds the schedule and fixed sharing values,
 * and posts the menu to the user's board. A success shows an alert that is given the way back to
 * the board. After a failure the form is still there, so the same menu can be sent again.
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

import * as CoffeeshopsActions from '../requests';

/** Publishes a new menu at once or schedules it. */
export function CoffeeshopPublishScreen() {
  const { form } = useParams(RouteNames.COFFEESHOPS_CREATE_PUBLISH);
  const { name_plural } = useModuleNames(RouteNames.COFFEESHOPS);
  // The board is no part of the form; it is the one chosen in the user's state when this screen
  // sends.
  const coffeeshop_instance = useSelector(({ user }: CoreState) => user.coffeeshop_instance);
  const { postCoffeeshopsCreate } = useActions(CoffeeshopsActions);
  const backToBoard = useBackToBoard();
  const schedule = useSchedule();

  const sending = useSending(async (signal) => {
    // Later values win: the schedule replaces entries of the same name, and the three fixed flags
    // replace both.
    const record = {
      ...form,
      ...schedule.values,
      post_on_facebook: true,
      post_on_twitter: false,
      sent_notification: false,
    };
    const answer = await postCoffeeshopsCreate(record, coffeeshop_instance, signal);
    if (succeeded(answer, name_plural))
      showAlert(name_plural, 'Se ha creado correctamente', backToBoard);
  });

  return <PublishStep schedule={schedule} sending={sending} />;
}
