/*
 * Hands `PlaceSearch` the last search held in the events state, and the action type that is to
 * follow it up.
 */
import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { PlaceSearch } from '@/ui/publications/PlaceSearch';

import type { StateWithEvents } from '../slice';

export function EventLocationScreen() {
  const last = useSelector(({ events }: StateWithEvents) => events.location_selected.search);
  return <PlaceSearch last={last} followUp={ActionTypes.EVENTS_LOCATION} />;
}
