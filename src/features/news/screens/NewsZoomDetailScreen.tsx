import { NewsPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useMay } from '@/ui/hooks/useMay';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useTextSize } from '@/ui/publications/useTextSize';

import { useNewsEditing } from '../useNewsEditing';

/** How much one step enlarges the text of a page. */
const STEP = 0.1;

/** The text of the open news item alone, as large as the reader wants it. */
export function NewsZoomDetailScreen() {
  const { title: names, item } = useParams(RouteNames.NEWS_ZOOM_DETAIL);
  const { extra, textSizeButtons } = useTextSize();
  const goBack = useWayBack();
  const { options } = useNewsEditing(item, names, goBack);
  const mayEdit = useMay(NewsPermissions.CAN_EDIT_ALL_NEWS);
  return (
    <DetailPage
      title={names.name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      options={mayEdit ? options : []}
    >
      <PublicationBody fills item={item} rendered="news" scale={1 + extra * STEP} />
    </DetailPage>
  );
}
