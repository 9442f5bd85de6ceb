import { succeeded } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { dialog } from '@/platform/dialog';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { MediaButton } from '@/ui/media/MediaFrame';

import * as GalleryActions from '../requests';

/** Deletes a photo or video once the user is sure, and then leaves the viewer. */
export function DeleteMediaButton({ id }: { id: Id }) {
  const mayDelete = useMay(GalleryPermissions.CAN_DELETE_MEDIA);
  const { deleteMedia } = useActions(GalleryActions);
  const leave = useWayBack();
  const [busy, remove] = useBusy(async () => {
    if (succeeded(await deleteMedia(id), 'Media')) leave();
  });
  const ask = () =>
    dialog('Media', '¿Esta seguro que desea eliminar este contenido?', [
      { text: 'Cancel' },
      { text: 'OK', onPress: () => void remove() },
    ]);
  return mayDelete && <MediaButton label="Eliminar" icon="trash" busy={busy} onPress={ask} />;
}
