import { useSelector } from 'react-redux';

import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useLikes } from '@/ui/publications/useLikes';
import { useWayBack } from '@/ui/publications/useWayBack';

import { offerTalk, useOfferNames } from '../offerTalk';
import type { StateWithWorkOffers } from '../slice';
import { useBackToOffers } from '../useBackToOffers';

/** The text of the open offer alone. */
export function WorkOfferZoomDetailScreen() {
  const offer = useSelector((state: StateWithWorkOffers) => state.workoffers.workoffer);
  const { name_plural } = useOfferNames();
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
