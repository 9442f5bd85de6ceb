/*
 * Opens the place search with the last search kept in the news state, and names `NEWS_LOCATION` as
 * its follow-up action.
 */
import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { PlaceSearch } from '@/ui/publications/PlaceSearch';

import type { StateWithNews } from '../slice';

export function NewsLocationScreen() {
  const last = useSelector(({ news }: StateWithNews) => news.location_selected.search);
  return <PlaceSearch last={last} followUp={ActionTypes.NEWS_LOCATION} />;
}
