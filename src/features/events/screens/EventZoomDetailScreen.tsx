import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';

/** The text of the open event alone, which the reader can enlarge with two fingers. */
export function EventZoomDetailScreen() {
  const { title, event } = useParams(RouteNames.EVENTS_ZOOM_DETAIL);
  const goBack = useWayBackWithRecents();
  useHardwareBack(goBack);
  return (
    <DetailPage title={title.name_plural} onBack={goBack}>
      <HtmlDocument fills body={event.body ?? ''} title={event.title ?? ''} />
    </DetailPage>
  );
}
