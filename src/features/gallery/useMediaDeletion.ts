/*
 * Puts a question before the deletion of a photo or video, and leaves the screen only if the
 * request succeeded. The dialog's second button starts the request; the first has no handler, so
 * nothing is sent.
 */
import { succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { dialog } from '@/platform/dialog';
import { useBusy } from '@/ui/hooks/useBusy';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as GalleryActions from './requests';

/** Deletes a photo or video once the user is sure, and then leaves the viewer. */
export function useMediaDeletion() {
  const { deleteMedia } = useActions(GalleryActions);
  const leave = useWayBack();
  const [deleting, remove] = useBusy(async (id: Id) => {
    if (succeeded(await deleteMedia(id), 'Media')) leave();
  });
  const ask = (id: Id) =>
    dialog('Media', '¿Esta seguro que desea eliminar este contenido?', [
      { text: 'Cancel' },
      { text: 'OK', onPress: () => void remove(id) },
    ]);
  // Without `as const` this would be an array of mixed types instead of a pair.
  return [deleting, ask] as const;
}
