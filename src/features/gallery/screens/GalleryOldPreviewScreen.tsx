import { useEffect } from 'react';

import { GalleryPermissions } from '@/core/constants';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { download_document } from '@/core/server/download';
import { isVideo } from '@/core/server/files';
import { useMay } from '@/ui/hooks/useMay';
import { MediaAction } from '@/ui/media/MediaFrame';
import { MediaPage } from '@/ui/media/MediaPage';
import { VideoPage } from '@/ui/media/VideoPage';

/** Shows one picture or video that another feature hands over. */
export function GalleryOldPreviewScreen() {
  const { document, is_from_daily_reports } = useParams(RouteNames.GALLERY_OLD_PREVIEW);
  const maySave = useMay(GalleryPermissions.CAN_DOWNLOAD_VIDEO_DAILY_REPORTS);
  const address = document?.uri;

  useEffect(() => {
    if (!address) navigateToBack();
  }, [address]);

  if (!address) return null;
  if (!isVideo(address)) return <MediaPage key={address} fixed address={address} />;
  const save = () => download_document({ uri: address }, null, '', 'El archivo fue descargado');
  return (
    <VideoPage
      key={address}
      address={address}
      actions={is_from_daily_reports && maySave && <MediaAction label="Guardar" onPress={save} />}
    />
  );
}
