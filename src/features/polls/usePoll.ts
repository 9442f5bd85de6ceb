/*
 * Loads one poll for a screen and hands back the store's copy with the title and the way back.
 * useOpenItem gets load to fetch the poll and the slice's open poll as the held one. A poll that
 * is missing, already answered or past its reception date leads to the same alert, which is given
 * leave.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as PollsActions from './requests';
import type { OpenPoll } from './requests';
import type { StateWithPolls } from './slice';
import { takesAnswers } from './standing';

/** Loads a poll; one that the user cannot answer any more leads back. */
export function usePoll(id: Id) {
  const { name_plural, name_singular } = useMenuNames(RouteNames.POLLS);
  const { getPollsDetail } = useActions(PollsActions);
  const isStillHere = useStillHere();
  const leave = useWayBack();

  const refuse = useStable(() =>
    showAlert(name_plural, `Esta ${name_singular.toLowerCase()} no se encuentra disponible`, leave),
  );
  const load = useCallback(
    async (poll: Id) => {
      const answer = await getPollsDetail(poll);
      // An answered poll is over even when its date is still to come; one without a reception_date
      // is over only once answered. A failed request never counts as over.
      const isOver =
        answer.status === 'success' && (answer.data.user_answered || !takesAnswers(answer.data));
      // The user may have left during the await; without the check the alert would come up over
      // another screen.
      if (isOver && isStillHere()) refuse();
      return answer;
    },
    [getPollsDetail, isStillHere, refuse],
  );
  const { item, loading } = useOpenItem<OpenPoll>({
    id,
    held: useSelector(({ polls }: StateWithPolls) => polls.poll),
    load,
    receiver: 'poll',
    name_plural,
    onMissing: refuse,
  });
  return { poll: item, loading, name_plural, leave };
}
