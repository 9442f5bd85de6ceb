import { useEffect, useState } from 'react';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as StatusActions from './requests';
import { useStatusLike } from './useStatusLike';

/** The heart matters less than what the board asks for when it opens. */
const LIKE_PAUSE = 3000;

/** The user's status of the last day, and whether the user likes it. */
export function useOwnStatus() {
  const { getCurrentStatus } = useActions(StatusActions);
  const { data, loading, failed, reload } = useAnswer(getCurrentStatus);
  const status = data?.[0];
  const { liked, ask, like } = useStatusLike(status?.id, () => void reload());

  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), LIKE_PAUSE);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue, ask]);

  // Elsewhere it is edited, and liked.
  useBoardChanged(RouteNames.HOME_STATE, () => {
    void reload();
    void ask();
  });

  return { status, loading: loading && !data, failed: failed && !status, reload, liked, like };
}

export type OwnStatusState = ReturnType<typeof useOwnStatus>;
