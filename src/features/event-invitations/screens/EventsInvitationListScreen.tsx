/*
 * Shows the invitation events as a list by day, narrowed by the view chosen in the menu. The rows
 * come from the `eventsInvitation` slice, which is filled when a request succeeds, while
 * `usePages` is given the request and looks after loading. The view is local state and only
 * filters the rows already held, so the slice keeps the whole list whatever is chosen.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { EventPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { CreateButton } from '@/ui/board/CreateButton';
import { DayList } from '@/ui/board/DayList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ViewMenu } from '@/ui/board/ViewMenu';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useMay } from '@/ui/hooks/useMay';
import { usePages } from '@/ui/hooks/usePages';

import { InvitationRow } from '../components/InvitationRow';
import * as InvitationActions from '../requests';
import type { StateWithInvitations } from '../slice';
import { dayOf, invitationsIn, type View, views } from '../views';

/** The events to which people are admitted by their codes. */
export function EventsInvitationListScreen() {
  const { getEventsInvitation } = useActions(InvitationActions);
  const [view, setView] = useState<View>('ALL');
  const mayCreate = useMay(EventPermissions.CAN_CREATE_EVENT);

  const { data } = useSelector(({ eventsInvitation }: StateWithInvitations) => eventsInvitation);
  // The server gives all of them at once.
  const ask = async () => {
    const answer = await getEventsInvitation();
    // Any answer but a success gives `undefined` instead of a page, so a failed request is not
    // taken for an empty list.
    return answer.status === 'success' ? onlyPage(answer.data) : undefined;
  };
  // The rows of the slice are laid over the fields of `emptyList`, so what the store already holds
  // is handed over from the first render on.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(RouteNames.EVENTS_INVITATION, pages);
  // This is the route of the events, not of this list: a change on that board is what makes the
  // rows here load again.
  useBoardChanged(RouteNames.EVENTS, pages.loadFirst);

  const create = () => {
    // A new event can be on a day that this view leaves out.
    setView('ALL');
    navigateTo(RouteNames.EVENTS_CREATE);
  };

  return (
    <ModuleFrame
      title="Invitaciones QR"
      actions={<ViewMenu views={views} chosen={view} onChoose={setView} />}
    >
      <DayList
        pages={pages}
        items={invitationsIn(view, data)}
        dayOf={dayOf}
        renderItem={(invitation) => <InvitationRow invitation={invitation} />}
        banner={<BoardBanner route={RouteNames.EVENTS_INVITATION} screen="events" />}
      />
      {mayCreate && <CreateButton label="Crear evento" onPress={create} />}
    </ModuleFrame>
  );
}
