/*
 * Shows one picture full page from the address in the route's parameters, with a download button
 * under two conditions: the picture comes from a daily report and the user has the permission.
 */
import { MessengerPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { download_document } from '@/core/server/download';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction } from '@/ui/media/MediaFrame';
import { MediaPage } from '@/ui/media/MediaPage';

/** A picture of another feature, such as a daily report. */
export function ImageViewerScreen() {
  const { document, is_from_daily_reports } = useParams(RouteNames.IMAGE_VIEWR);
  // Asked for before the origin of the picture is looked at, because a hook must run on each
  // render; the flag is combined with it below.
  const mayDownload = useMay(MessengerPermissions.CAN_DOWNLOAD_IMAGE_DAILY_REPORTS);
  const download = () => download_document(document, null, '', 'Se comenzo a descargar el archivo');
  return (
    <MediaPage
      address={document.uri}
      actions={
        is_from_daily_reports &&
        mayDownload && <MediaAction label="Descargar Archivo" onPress={download} />
      }
    />
  );
}
