/*
 * Collects the title, cover and audience of a new yearbook without sending anything. Field changes
 * gather in local state while the audience hook keeps the receivers. The done button checks both
 * and then passes one combined form to the publishing step as a route parameter.
 */
import { useState } from 'react';

import { receiversForm } from '@/core/audience';
import { AppConstants } from '@/core/constants';
import { type AlbumEntries, draftOf, noEntries } from '@/core/media/albumForm';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { AlbumFields } from '@/ui/publishing/AlbumFields';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { PictureField } from '@/ui/publishing/PictureField';

const TITLE = 'Nuevo Anuario';

/** Writes a yearbook and hands it to the step that publishes it. */
export function YearBookCreateScreen() {
  const [form, setForm] = useState(noEntries);
  // Merges into the latest state, so a caller passes just the fields it changes and two changes in
  // a row do not overwrite each other.
  const change = (entries: Partial<AlbumEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience({ fewFreeGroups: true, alertTitle: 'Filtros' });

  const goOn = () => {
    // Each pair holds a value and the message for when it is missing; the audience brings its own
    // pair.
    if (!isComplete(TITLE, [[form.name, 'Titulo es requerido'], audience.requirement])) return;
    const { globals, groups, routes_transport, groups_free_asociation } = receiversForm(
      audience.chosen,
    );
    // Two lists change their names on the way: groups becomes groups_receiver, and
    // groups_free_asociation becomes groups_free_asociation_receiver. The other receivers keep
    // theirs.
    navigateTo(RouteNames.YEARBOOK_CREATE_PUBLISH, {
      form: {
        ...draftOf(form),
        globals,
        groups_receiver: groups,
        routes_transport,
        groups_free_asociation_receiver: groups_free_asociation,
      },
    });
  };

  return (
    <FormPage title={TITLE} done="Siguiente" onDone={goOn}>
      <AlbumFields onChange={change} />
      <PictureField
        label="Imagen de portada"
        picture={form.cover_image}
        box={AppConstants.IMAGE_DEFAULT_SIZE}
        onPick={(cover_image) => change({ cover_image })}
      />
      <AudienceSection audience={audience} hasLevels withoutUsers />
    </FormPage>
  );
}
