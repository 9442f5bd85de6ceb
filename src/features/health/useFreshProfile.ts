import { useCallback, useRef } from 'react';

import { today } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { useSight } from '@/ui/hooks/useSight';

/**
 * The profile says who has answered today, so it is asked for whenever the user sees the screen on a
 * day without a good answer. Gives the step that asks again.
 */
export function useFreshProfile() {
  const { getProfile } = useActions();
  const answeredOn = useRef('');

  const refresh = useCallback(async () => {
    const day = today();
    const { status } = await getProfile();
    if (status === 'success') answeredOn.current = day;
  }, [getProfile]);

  useSight(() => {
    if (answeredOn.current !== today()) void refresh();
  });
  return refresh;
}
