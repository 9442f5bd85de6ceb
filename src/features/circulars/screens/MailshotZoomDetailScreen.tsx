/*
 * Shows the name and body it gets from the route and asks the server for nothing itself. The
 * header has the shortened name, while the body component receives the full one.
 */
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { shorten } from '@/core/text';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';

import { TITLE_LENGTH } from '../titles';

/** The text of a circular alone, with room to enlarge it. */
export function MailshotZoomDetailScreen() {
  const { body, name } = useParams(RouteNames.MAILSHOTS_ZOOM_DETAIL);
  return (
    <DetailPage title={shorten(name, TITLE_LENGTH)} onBack={navigateToBack}>
      <PublicationBody fills item={{ title: name, body }} />
    </DetailPage>
  );
}
