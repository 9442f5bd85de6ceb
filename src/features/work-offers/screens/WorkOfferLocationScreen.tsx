/*
 * Opens the place search with the last search from the store; the slice answers its follow-up
 * action, WORKOFFERS_LOCATION, with placeChosen.
 */
import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { PlaceSearch } from '@/ui/publications/PlaceSearch';

import type { StateWithWorkOffers } from '../slice';

export function WorkOfferLocationScreen() {
  const last = useSelector(
    ({ workoffers }: StateWithWorkOffers) => workoffers.location_selected.search,
  );
  return <PlaceSearch last={last} followUp={ActionTypes.WORKOFFERS_LOCATION} />;
}
