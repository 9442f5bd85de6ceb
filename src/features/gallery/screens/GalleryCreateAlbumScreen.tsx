/*
 * Collects a new album's name, pictures and audience, and passes them on as the params of the
 * publishing step; nothing is sent to the server from the form. The fields report partial changes
 * that are merged into one form state, while the audience is kept by its own hook and joined only
 * at the end. The page waits while the academic groups load, since they decide whether the
 * audience section offers levels.
 */
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useAudience } from '@/ui/audience/useAudience';
import { useLoad } from '@/ui/hooks/useLoad';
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
  // Merging into the latest state lets two changes in a row both count: picking a cover keeps the
  // name and the home image as they are.
  const change = (entries: Partial<AlbumEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();
  const groups = useAcademicGroups();

  // Both requirements, the name and the audience's own, must be met before the step opens. The
  // params then carry the finished entries and not the raw form.
  const goOn = () => {
    if (isComplete('Nuevo Álbum', [[form.name, 'Nombre es requerido'], audience.requirement]))
      navigateTo(RouteNames.GALLERY_CREATE_ALBUM_PUBLISH, {
        form: finished(form, audience.chosen),
      });
  };

  return (
    <FormPage title="Nuevo Álbum" done="Siguiente" onDone={goOn} waits={groups.loading}>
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
      <AudienceSection audience={audience} hasLevels={groups.exist} />
    </FormPage>
  );
}

/** Whether the school has groups among which an audience can be chosen. */
function useAcademicGroups() {
  const { getGroups } = useActions();
  const exist = useSelector(({ groups }: CoreState) => groups.data.length > 0);
  // Only the status 'fail' counts as a failed load. The callback keeps its identity while
  // getGroups does, so useLoad is not given a new loader on each render.
  const load = useCallback(async () => (await getGroups()).status !== 'fail', [getGroups]);
  const { loading, failed } = useLoad(load);
  // Shown from an effect, the alert appears when failed turns true and not again on every later
  // render.
  useEffect(() => {
    if (failed)
      showAlert(
        'Notificaciones',
        'Ha ocurrido un error cargando los grupos academicos de los usuarios',
      );
  }, [failed]);
  return { exist, loading };
}
