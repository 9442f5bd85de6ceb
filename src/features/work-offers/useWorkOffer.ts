/*
 * Joins the offer that the store holds open with the request that loads it, and hands a detail its
 * offer, its loading state and two ways to mark it. Both marks run through the one mark function
 * of useOpenItem, which is given the request to make and not its answer.
 */
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as WorkOffersActions from './requests';
import type { StateWithWorkOffers } from './slice';

/** The offer of a detail, and its marks. */
export function useWorkOffer(id: Id | undefined, name_plural: string) {
  const { getWorkOffersDetail, postInteractionSocialWorkOffer, likeWorkOffer } =
    useActions(WorkOffersActions);
  const { item, loading, mark } = useOpenItem({
    id,
    held: useSelector((state: StateWithWorkOffers) => state.workoffers.workoffer),
    load: getWorkOffersDetail,
    receiver: 'news',
    counts: useSelector(({ user }: CoreState) => user.logged),
    name_plural,
  });
  return {
    offer: item,
    loading,
    like: () => mark(likeWorkOffer),
    // This request needs the kind of mark besides the id, so it is wrapped; the like request fits
    // as it is.
    highlight: () => mark((marked) => postInteractionSocialWorkOffer(marked, 'HIGHLIGHTED')),
  };
}
