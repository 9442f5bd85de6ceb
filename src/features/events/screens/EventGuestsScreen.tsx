/*
 * Opens the guest list of the event named by the route. `useOpenedEvent` looks after the event
 * itself, and until there is one the connection view takes the list's place and offers `reload`
 * after a failure.
 */
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';

import { GuestList } from '../components/GuestList';
import { useOpenedEvent } from '../useOpenedEvent';

/** Who was invited to an event, what they have answered and who came. */
export function EventGuestsScreen() {
  const { event_id } = useParams(RouteNames.EVENTS_GUEST);
  const { name_plural } = useMenuNames(RouteNames.EVENTS);
  const { event, loading, failed, reload } = useOpenedEvent(event_id);
  // One function serves the header's arrow and the device's back button, so both leave in the same
  // way.
  const goBack = useWayBackWithRecents();
  useHardwareBack(goBack);
  // The key gives another event a fresh `GuestList`, without state left from the one before.
  return (
    <InnerPage title={name_plural} onPressLeft={goBack}>
      {event ? (
        <GuestList key={event_id} id={event_id} event={event} />
      ) : (
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
      )}
    </InnerPage>
  );
}
