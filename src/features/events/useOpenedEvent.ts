import { useCallback, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useLoad } from '@/ui/hooks/useLoad';

import * as EventsActions from './requests';
import type { StateWithEvents } from './slice';

/** The event that the screen belongs to: mostly the one of the detail below, else it is loaded. */
export function useOpenedEvent(id: Id) {
  const { getState } = useStore<StateWithEvents>();
  const { getEventsDetail } = useActions(EventsActions);
  const load = useCallback(async () => {
    if (sameId(getState().events.event.id, id)) return true;
    return (await getEventsDetail(id)).status !== 'fail';
  }, [getEventsDetail, getState, id]);
  const { loading, failed, reload } = useLoad(load);

  // Another detail can take the event's place in the store while this screen lies below it.
  const open = useSelector(({ events }: StateWithEvents) => events.event);
  const [held, setHeld] = useState(open);
  if (open !== held && sameId(open.id, id)) setHeld(open);
  return { event: sameId(held.id, id) ? held : undefined, loading, failed, reload };
}
