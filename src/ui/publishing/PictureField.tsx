import { type MediaFile, pickPicture } from '@/platform/gallery';

import { CachedImage } from '../base/CachedImage';

import { FileField } from './FileField';
import { usePick } from './usePick';

interface Props {
  label: string;
  /** Stands above a chosen picture; by default the label. */
  caption?: string;
  /** The chosen picture, or the one that the server has. */
  picture: { uri: string } | null;
  /** The size to which the picked picture is cut. */
  box: { width: number; height: number };
  onPick: (picture: MediaFile) => void;
}

export function PictureField({ label, caption, picture, box, onPick }: Props) {
  const pick = usePick(() => pickPicture(box), onPick);
  return (
    <FileField
      label={label}
      caption={caption}
      change="cambiar Imagen"
      icon="image"
      hint="Solo se permiten archivos en formato png, jpg, jpeg y gif con un peso máximo de 10 MB."
      onPress={pick}
    >
      {picture && (
        <CachedImage
          source={picture}
          resizeMode="contain"
          style={{ aspectRatio: box.width / box.height, maxHeight: 200 }}
        />
      )}
    </FileField>
  );
}
