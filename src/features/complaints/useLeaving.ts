import { useActions } from '@/core/store/actions';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as ComplaintsActions from './requests';

/** The way back to the list, which shows what has changed meanwhile. */
export function useLeaving() {
  const { getComplaints } = useActions(ComplaintsActions);
  const close = useWayBack();
  return () => {
    void getComplaints();
    close();
  };
}
