/*
 * Lists events by day and lets the user change the view, open or highlight an event, or create
 * one. `usePages` asks for pages through `ask`, starting from what the store already holds, and
 * its search text serves as the chosen filter. The list shows items only when the store's filter
 * agrees with that view. Opening and creating lead to other screens.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { EventPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { CreateButton } from '@/ui/board/CreateButton';
import { DayList } from '@/ui/board/DayList';
import { useBoard, useBoardTab, useFreshBoard } from '@/ui/board/useBoard';
import { ViewMenu } from '@/ui/board/ViewMenu';
import { EventRow } from '@/ui/cards/EventRow';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as EventsActions from '../requests';
import type { EventFilter, EventItem } from '../requests';
import type { StateWithEvents } from '../slice';
import { eventsIn, views } from '../views';

const { EVENTS, EVENTS_CREATE, EVENTS_DETAIL } = RouteNames;

/** What happens at the school, day by day; it shows the last pages at once, and then the newest. */
export function EventsListScreen() {
  const { name_plural, name_singular } = useMenuNames(EVENTS);
  const { viewMenu, popup } = useBoard({ route: EVENTS, receiver: 'event', counter: 'event' });
  const mayCreate = useMay(EventPermissions.CAN_CREATE_EVENT);
  const tab = useBoardTab(EVENTS);

  const { getEvents, postInteractionSocialEvents } = useActions(EventsActions);
  // The view becomes the server's filter: "week" with page 2 asks for `?page=2&filter=week`, while
  // the empty view adds no filter. Without success the page is undefined. After a success
  // `viewMenu` is called but not awaited, so the page does not wait for it.
  const ask: AskPage<EventItem> = async (view, page) => {
    const answer = await getEvents(page, view as EventFilter);
    if (answer.status !== 'success') return undefined;
    void viewMenu();
    return answer.data;
  };
  const held = useSelector(({ events }: StateWithEvents) => events);
  const pages = usePages(ask, { autoload: true, held });
  const view = pages.search as EventFilter;
  useFreshBoard(EVENTS, pages);

  // `open` and `highlight` go to each row; `useStable` wraps them so that a new render of the
  // screen need not hand the rows new functions.
  const open = useStable((event_id: Id, go_to_comment?: boolean) =>
    navigateTo(EVENTS_DETAIL, { event_id, go_to_comment }),
  );
  const highlight = useStable(
    async (id: Id) =>
      void succeeded(await postInteractionSocialEvents(id, 'HIGHLIGHTED'), name_plural),
  );

  // From "today", for example, the view is first set back to the empty one, and then the form
  // opens; in the empty view nothing is asked for anew.
  const create = () => {
    // A new event can be on a day that this view leaves out.
    if (view) pages.change('');
    navigateTo(EVENTS_CREATE);
  };

  // Right after a change from "today" to "week" the store can still hold the pages of "today". The
  // filters then differ and the list gets no items, rather than events of the wrong view. An event
  // without a date falls under the empty day.
  return (
    <ModuleFrame
      title={name_plural}
      actions={<ViewMenu views={views} chosen={view} onChoose={(chosen) => pages.change(chosen)} />}
      tab={tab}
    >
      <DayList
        pages={pages}
        items={held.filter === view ? eventsIn(view, pages.items) : []}
        dayOf={({ date = '' }) => date}
        renderItem={(event) => (
          <EventRow event={event} module_name={name_plural} open={open} highlight={highlight} />
        )}
        banner={<BoardBanner route={EVENTS} screen="events" />}
      />
      {mayCreate && (
        <CreateButton label={`Crear ${name_singular.toLowerCase()}`} onPress={create} />
      )}
      {popup}
    </ModuleFrame>
  );
}
