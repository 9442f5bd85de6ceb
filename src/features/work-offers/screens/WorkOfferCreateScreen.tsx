import { useEffect } from 'react';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';

import { WorkOfferForm } from '../components/WorkOfferForm';

/** Writes an offer, or changes the one that it is opened with. */
export function WorkOfferCreateScreen() {
  const { newobject } = useParams(RouteNames.WORKOFFERS_CREATE);
  const { getNewsCategories } = useActions();
  useEffect(() => void getNewsCategories(), [getNewsCategories]);
  return <WorkOfferForm key={newobject?.id} offer={newobject} />;
}
