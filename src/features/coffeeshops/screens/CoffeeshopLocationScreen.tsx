/*
 * Shows the place search with the last search from the coffee shops' state; its follow-up action
 * is the one that slice.ts answers with placeChosen.
 */
import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { PlaceSearch } from '@/ui/publications/PlaceSearch';

import type { StateWithCoffeeshops } from '../slice';

export function CoffeeshopLocationScreen() {
  const last = useSelector(
    ({ coffeeshops }: StateWithCoffeeshops) => coffeeshops.location_selected.search,
  );
  return <PlaceSearch last={last} followUp={ActionTypes.COFFEESHOPS_LOCATION} />;
}
