import { useCallback, useRef } from 'react';

import { today } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useSight } from '@/ui/hooks/useSight';

/**
 * The profile says who has answered today, so it is asked for whenever the user sees the screen on a
 * day without a good answer, and when a questionnaire was sent. `learn` tells whether it is known,
 * and asks again where it is not.
 */
export function useFreshProfile() {
  const { getProfile } = useActions();
  const answeredOn = useRef('');
  const isKnown = () => answeredOn.current === today();

  const refresh = useCallback(async () => {
    const day = today();
    const { status } = await getProfile();
    if (status === 'success') answeredOn.current = day;
  }, [getProfile]);

  useSight(() => {
    if (!isKnown()) void refresh();
  });
  useBoardChanged(RouteNames.COVID_REPORT, () => {
    answeredOn.current = '';
    void refresh();
  });
  return {
    refresh,
    learn: async () => {
      if (!isKnown()) await refresh();
      return isKnown();
    },
  };
}
