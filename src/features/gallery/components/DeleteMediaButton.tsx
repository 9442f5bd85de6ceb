import { askFirst } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import { useMay } from '@/ui/hooks/useMay';
import { MediaButton } from '@/ui/media/MediaFrame';

interface Props {
  busy: boolean;
  onDelete: () => void;
}

/** Deletes a photo or video once the user is sure. */
export function DeleteMediaButton({ busy, onDelete }: Props) {
  const mayDelete = useMay(GalleryPermissions.CAN_DELETE_MEDIA);
  const press = () =>
    askFirst('Media', '¿Esta seguro que desea eliminar este contenido?', onDelete);
  return mayDelete && <MediaButton label="Eliminar" icon="trash" busy={busy} onPress={press} />;
}
