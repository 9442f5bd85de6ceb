import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import { EventForm } from '../components/EventForm';

/** Writes an event, or changes the one that it is opened with. */
export function EventCreateScreen() {
  const { event } = useParams(RouteNames.EVENTS_CREATE);
  return <EventForm key={event?.id} event={event} />;
}
