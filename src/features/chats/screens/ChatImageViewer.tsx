/*
 * Shows a chat picture from the address in the route's parameters. The save action depends on the
 * download permission for images: without it, maySave is false and the page gets no button, while
 * the picture is shown all the same.
 */
import { ChatPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { download_document } from '@/core/server/download';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction } from '@/ui/media/MediaFrame';
import { MediaPage } from '@/ui/media/MediaPage';

/** The picture of a message. */
export function ChatImageViewer() {
  const { document } = useParams(RouteNames.IMAGE_VIEWR_CHAT);
  const maySave = useMay(ChatPermissions.CAN_DOWNLOAD_IMAGE_CHAT);
  const save = () => download_document(document, null, '', 'Se descargo el archivo');
  return (
    <MediaPage
      address={document.uri}
      actions={maySave && <MediaAction label="Guardar" onPress={save} />}
    />
  );
}
