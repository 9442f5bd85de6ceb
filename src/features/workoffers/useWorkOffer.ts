/*
 * Gives a detail its offer and the two ways to mark it. Loading is left to useOpenItem, while the
 * marks are sent from here and their outcome goes to succeeded together with the plural name of
 * the offers.
 */
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { succeeded } from '@/core/alerts';
import type { Id } from '@/core/http';
import type { CoreState } from '@/core/store';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as WorkOffersActions from './requests';
import type { StateWithWorkOffers } from './slice';

/** The offer of a detail, and its marks. */
export function useWorkOffer(id: Id | undefined, name_plural: string) {
  const { getWorkOffersDetail, postInteractionSocialWorkOffer, likeNews } =
    useActions(WorkOffersActions);
  const { item: offer, loading } = useOpenItem({
    id,
    held: useSelector((state: StateWithWorkOffers) => state.workoffers.workoffer),
    load: getWorkOffersDetail,
    receiver: 'news',
    counts: useSelector(({ user }: CoreState) => user.logged),
  });
  // Both marks need an offer with an id. Until there is one, like gives false and highlight simply
  // ends, and neither asks the server.
  return {
    offer,
    loading,
    /** Tells whether it worked. */
    like: async () => offer.id !== undefined && succeeded(await likeNews(offer.id), name_plural),
    highlight: async () => {
      if (offer.id === undefined) return;
      succeeded(await postInteractionSocialWorkOffer(offer.id, 'HIGHLIGHTED'), name_plural);
    },
  };
}
