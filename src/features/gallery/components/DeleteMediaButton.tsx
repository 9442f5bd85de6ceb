import { askFirst } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import type { Id } from '@/core/server/http';
import { useMay } from '@/ui/hooks/useMay';
import { useStable } from '@/ui/hooks/useStable';
import { MediaButton } from '@/ui/media/MediaFrame';

interface Props {
  /** The photo or video in view. */
  media: Id;
  busy: boolean;
  onDelete: (media: Id) => void;
}

/** Deletes a photo or video once the user is sure. */
export function DeleteMediaButton({ media, busy, onDelete }: Props) {
  const mayDelete = useMay(GalleryPermissions.CAN_DELETE_MEDIA);
  const inView = useStable(() => media);
  const ask = () => {
    const asked = inView();
    askFirst('Media', '¿Esta seguro que desea eliminar este contenido?', () => {
      // Behind the question the viewer can have come to another one, which the user did not mean.
      if (inView() === asked) onDelete(asked);
      else ask();
    });
  };
  return mayDelete && <MediaButton label="Eliminar" icon="trash" busy={busy} onPress={ask} />;
}
