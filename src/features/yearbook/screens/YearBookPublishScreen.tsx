import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { PublishStep } from '@/ui/publishing/PublishStep';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import * as YearbookActions from '../requests';

const { YEARBOOK_ADD_MEDIA, YEARBOOK_CREATE_PUBLISH } = RouteNames;

/** Creates a yearbook, which appears at once or when its author wants, and leads to its photos. */
export function YearBookPublishScreen() {
  const { form } = useParams(YEARBOOK_CREATE_PUBLISH);
  const isStillHere = useStillHere();
  const { postYearBookCreate } = useActions(YearbookActions);
  const backToBoard = useBackToBoard();
  const schedule = useSchedule();

  const sending = useSending(async (signal) => {
    const record = { ...form, ...schedule.datedValues };
    const answer = await postYearBookCreate(record, signal);
    if (!succeeded(answer, 'Crear Anuario', GLOBAL_STRS.SERVER_ERROR)) return;
    const stays = isStillHere();
    // Whoever came back to the form would create the yearbook a second time.
    backToBoard();
    showAlert('Anuario', 'Anuario creado', () => {
      if (stays) navigateTo(YEARBOOK_ADD_MEDIA, { album_id: answer.data.id });
    });
  });

  return <PublishStep schedule={schedule} sending={sending} />;
}
