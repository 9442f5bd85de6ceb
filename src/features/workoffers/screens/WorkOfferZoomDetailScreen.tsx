/*
 * Shows the body of one offer on a page of its own. The offer is taken from the navigation and not
 * from the store, and its likes go to the address where the server keeps news.
 */
import { useParams } from '@/core/navigation';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useLikes } from '@/ui/publications/useLikes';
import { useWayBack } from '@/ui/publications/useWayBack';

import { offerTalk, useOfferNames } from '../offerTalk';
import type { OpenWorkOffer } from '../slice';
import { useBackToOffers } from '../useBackToOffers';

/** The text of an offer alone. */
export function WorkOfferZoomDetailScreen() {
  // The store can hold another one by now.
  const { offer = {} } = useParams<{ offer: OpenWorkOffer }>();
  const { name_plural } = useOfferNames();
  // This handles the hardware button; the arrow of the page gets its own way back from useWayBack.
  useBackToOffers();
  // The detail below draws them.
  useLikes({
    id: offer.id ?? '',
    screen: offerTalk.likes,
    path: `${offerTalk.base}${offer.id}/like/`,
    type: offerTalk.type,
    name_plural,
    go_back: () => {},
  });
  return (
    <DetailPage title={name_plural} onBack={useWayBack()}>
      <PublicationBody fills item={offer} />
    </DetailPage>
  );
}
