import { useState } from 'react';

import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { AlbumFields } from '@/ui/publishing/AlbumFields';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { PictureField } from '@/ui/publishing/PictureField';

import { type AlbumEntries, finished, noEntries } from '../albumForm';

const { gallery, gallery_home_image } = AppConstants.IMAGE_DEFAULT_SIZE;

/** Writes an album and hands it to the step that publishes it. */
export function GalleryCreateAlbumScreen() {
  const [form, setForm] = useState(noEntries);
  const change = (entries: Partial<AlbumEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  const goOn = () => {
    if (isComplete('Nuevo Álbum', [[form.name, 'Nombre es requerido']]))
      navigateTo(RouteNames.GALLERY_CREATE_ALBUM_PUBLISH, {
        form: finished(form, audience.chosen),
      });
  };

  return (
    <FormPage title="Nuevo Álbum" done="Siguiente" onDone={goOn}>
      <AlbumFields onChange={change} />
      <PictureField
        label="Imagen de Inicio"
        caption="Imagen de inicio"
        picture={form.home_image}
        box={gallery_home_image}
        onPick={(home_image) => change({ home_image })}
      />
      <PictureField
        label="Imagen de portada"
        caption="Imagen en miniatura"
        picture={form.cover_image}
        box={gallery}
        onPick={(cover_image) => change({ cover_image })}
      />
      <AudienceSection audience={audience} />
    </FormPage>
  );
}
