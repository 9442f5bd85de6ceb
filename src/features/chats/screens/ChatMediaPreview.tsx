/*
 * Shows a chat video from the address in the route's parameters, with a save action for users who
 * hold the download permission for videos. Saving needs just the address, which is handed on to
 * the shared attachment download.
 */
import { ChatPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction } from '@/ui/media/MediaFrame';
import { MediaPage } from '@/ui/media/MediaPage';
import { downloadAttachment } from '@/ui/messages/attachments';

/** The video of a message. */
export function ChatMediaPreview() {
  const { document } = useParams(RouteNames.GALLERY_OLD_PREVIEW_CHAT);
  const maySave = useMay(ChatPermissions.CAN_DOWNLOAD_VIDEO_CHAT);
  const save = () => downloadAttachment(document.uri);
  return (
    <MediaPage
      address={document.uri}
      actions={maySave && <MediaAction label="Guardar" onPress={save} />}
    />
  );
}
