import { useEffect } from 'react';

import { useParams } from '@/core/navigation';
import { useActions } from '@/core/store/actions';

import { WorkOfferForm } from '../components/WorkOfferForm';
import type { WorkOffer } from '../requests';

/** Writes an offer, or changes the one that it is opened with. */
export function WorkOfferCreateScreen() {
  const { newobject } = useParams<{ newobject: WorkOffer }>();
  const { getNewsCategories } = useActions();
  useEffect(() => void getNewsCategories(), [getNewsCategories]);
  return <WorkOfferForm key={newobject?.id} offer={newobject} />;
}
