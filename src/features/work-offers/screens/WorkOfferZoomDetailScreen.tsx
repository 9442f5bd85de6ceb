import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useLikes } from '@/ui/publications/useLikes';

import { offerTalk, useOfferNames } from '../offerTalk';

/** The text of an offer alone. */
export function WorkOfferZoomDetailScreen() {
  const { offer } = useParams(RouteNames.WORKOFFERS_ZOOM_DETAIL);
  const { name_plural } = useOfferNames();
  // They are not drawn here; this brings those in the store up to date.
  useLikes({ board: offerTalk, id: offer.id ?? '', name_plural });
  return (
    <DetailPage title={name_plural} onBack={useWayBack()}>
      <PublicationBody fills item={offer} />
    </DetailPage>
  );
}
