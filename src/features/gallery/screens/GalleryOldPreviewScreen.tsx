/*
 * Shows media that other features pass in through the route. A document with an address is shown
 * alone, and anything else falls to the list that belongs to the id.
 */
import { GalleryPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { download_document } from '@/core/server/download';
import { isVideo } from '@/core/server/files';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction, MediaFrame } from '@/ui/media/MediaFrame';
import { MediaView } from '@/ui/media/MediaView';

import { PreviewList } from '../components/PreviewList';

/** Shows what another feature hands over: one picture or video, or a list of them. */
export function GalleryOldPreviewScreen() {
  const { document, id } = useParams(RouteNames.GALLERY_OLD_PREVIEW);
  // The keys differ by address or id, so new params mount a fresh preview.
  return document?.uri ? (
    <DocumentPreview key={document.uri} address={document.uri} />
  ) : (
    <PreviewList key={String(id)} />
  );
}

function DocumentPreview({ address }: { address: string }) {
  // Saving is offered only if three things hold together: the file comes from the daily reports,
  // the user has the permission, and the address is that of a video.
  const { is_from_daily_reports } = useParams(RouteNames.GALLERY_OLD_PREVIEW);
  const maySave = useMay(GalleryPermissions.CAN_DOWNLOAD_VIDEO_DAILY_REPORTS);
  const save = () => download_document({ uri: address }, null, '', 'El archivo fue descargado');
  return (
    <MediaFrame
      actions={
        is_from_daily_reports &&
        maySave &&
        isVideo(address) && <MediaAction label="Guardar" onPress={save} />
      }
    >
      {(toggleControls) => <MediaView address={address} onTap={toggleControls} />}
    </MediaFrame>
  );
}
