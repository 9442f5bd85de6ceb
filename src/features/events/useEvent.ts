/*
 * Joins the loading of one event, its guests, the user's reply, its deletion and the way out for a
 * detail screen. The event comes out of the store through `useOpenItem`, which runs `load`; a
 * successful load then starts the request for the guests. Replying reloads the event, and deletion
 * ends in the caller's `leave`. Results that arrive after the screen is gone must not raise
 * messages, which is why the requests check whether it is still there.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as EventsActions from './requests';
import type { EventItem } from './requests';
import type { StateWithEvents } from './slice';

interface Options {
  names: ModuleDisplayName;
  /** Loads the list that opened the event. */
  reload_index?: () => void;
  leave: () => void;
  /** Only the guests of private events are shown. */
  onlyPrivate?: boolean;
}

/** The event of a detail with its guests, what the user says to it, and the way out. */
export function useEvent(
  id: Id | undefined,
  { names: { name_plural, name_singular }, reload_index, leave, onlyPrivate = false }: Options,
) {
  const {
    getEventsDetail,
    getGuest,
    putEventsSendGuest,
    postInteractionSocialEvents,
    deleteEvents,
  } = useActions(EventsActions);
  const mounted = useMounted();
  const isStillHere = useStillHere();

  // Runs beside the detail and does not hold it up. The result of `succeeded` is dropped, as the
  // call serves to report a failure; that is skipped once the screen is unmounted.
  const loadGuests = useStable(async (event: EventItem) => {
    if (onlyPrivate && !event.private) return;
    const answer = await getGuest(RouteNames.EVENTS, `${APIRoutes.EVENTS}${event.id}/guest/`);
    if (mounted.current)
      succeeded(answer, name_plural, 'No se ha podido cargar los usuarios invitados');
  });
  const load = useCallback(
    async (event: Id) => {
      const answer = await getEventsDetail(event);
      // The guests are asked for with the loaded event rather than the held one, because the
      // `private` flag and the id must belong to this answer.
      if (answer.status === 'success' && mounted.current) void loadGuests(answer.data);
      return answer;
    },
    [getEventsDetail, loadGuests, mounted],
  );

  const { item, loading, reload, mark } = useOpenItem({
    id,
    held: useSelector(({ events }: StateWithEvents) => events.event),
    load,
    receiver: 'event',
    name_plural,
    onMarked: reload_index,
    // `leave` is passed to the alert instead of being called here, so the user can read why the
    // event closes.
    onMissing: () =>
      showAlert(
        name_plural,
        `Este ${name_singular.toLowerCase()} ya no se encuentra disponible`,
        leave,
      ),
  });

  const [answering, answer] = useBusy(async (attends: boolean) => {
    if (item.id === undefined) return;
    const outcome = await putEventsSendGuest(item.id, attends);
    const isTaken = succeeded(outcome, name_plural);
    // The message and the reload belong to this screen, so both are dropped when the user has
    // moved on during the request.
    if (!isStillHere()) return;
    // An unsure outcome may have been recorded by the server, so the event is loaded again to show
    // what it holds. The confirmation below still needs a definite success.
    if (isTaken || isUnsure(outcome)) void reload();
    if (isTaken)
      showAlert(
        '¡Respuesta Confirmada!',
        attends ? 'Asistirás al evento' : 'No asistirás al evento',
      );
  });

  const [deleting, remove] = useBusy(async () => {
    // The screen is left after a confirmed deletion; after a failure it stays open with the event.
    if (item.id !== undefined && succeeded(await deleteEvents(item.id), name_plural)) leave();
  });
  // Going back is blocked while the deletion runs, since its success calls `leave` itself and the
  // screen would otherwise be left twice. The device's back button gets the same guard.
  const goBack = () => {
    if (!deleting) leave();
  };
  useHardwareBack(goBack);

  return {
    event: item,
    isHost: useSelector(({ user }: CoreState) => sameId(item.created_by, user.profile.id)),
    loading,
    reload,
    answering,
    answer,
    deleting,
    remove,
    goBack,
    // `mark` supplies the item that the interaction is sent for.
    highlight: () => mark((marked) => postInteractionSocialEvents(marked, 'HIGHLIGHTED')),
  };
}
