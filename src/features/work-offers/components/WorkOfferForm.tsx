/*
 * Edits the entries of an offer and hands the finished form to the publish route. `entriesOf`
 * fills the state from the given offer or with blanks, the fields write into it through `change`,
 * and `goOn` checks the requirements before `finished` joins the entries with the chosen audience.
 * This component posts nothing itself: the flags and lists about new and removed files travel with
 * the form.
 */
import { useState } from 'react';

import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { BodyField } from '@/ui/publishing/BodyField';
import { DocumentField } from '@/ui/publishing/DocumentField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { PictureField } from '@/ui/publishing/PictureField';

import { entriesOf, finished, type OfferEntries, requirements, withoutPicture } from '../offerForm';
import type { WorkOffer } from '../requests';

import { PictureGrid } from './PictureGrid';

/**
 * The cover is 950 / 500 = 1.9 times as wide as high, and the thumbnail is square.
 */
const COVER_SIZE = { width: 950, height: 500 };
const THUMBNAIL_SIZE = { width: 450, height: 450 };
const { can_be_rector, can_be_collaborator } = AppConstants.PERMISSIONS_GLOBAL;

/** Writes an offer, or changes the given one, and hands it to the step that publishes it. */
export function WorkOfferForm({ offer }: { offer?: WorkOffer }) {
  const { name_plural, name_singular } = useBoardNames(RouteNames.WORKOFFERS);
  const name = name_singular.toLowerCase();
  // Both hooks have to run at each render. With `||` the second would be skipped whenever the
  // first gave true, which breaks React's fixed order of hooks. One of the two permissions is
  // enough.
  const choosesAudience = [useMay(can_be_rector), useMay(can_be_collaborator)].includes(true);
  // Runs for the first render only, so an `offer` that changes later does not overwrite what has
  // been typed.
  const [form, setForm] = useState(() => entriesOf(offer));
  // Builds on the latest state, so two changes before the next render both survive. The pickers
  // set the file and its `_add` flag in one call; the flag starts as false, which tells a file
  // picked here from one the offer already had.
  const change = (entries: Partial<OfferEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  // The audience's requirement counts even when its section is hidden. `finished` splits the tags
  // at the commas, so 'a,b' goes on as two tags. A stored picture with id 7 that was removed is no
  // longer in `media`, but 7 is in `mediaDelete`; a picked file without a known id just leaves
  // `media`.
  const goOn = () => {
    if (isComplete(name_plural, [...requirements(form, name), audience.requirement]))
      navigateTo(RouteNames.WORKOFFERS_CREATE_PUBLISH, { form: finished(form, audience.chosen) });
  };

  return (
    <FormPage title={`${offer ? 'Modificar' : 'Nueva'} ${name}`} done="Siguiente" onDone={goOn}>
      <TextInputLabel
        label={`Título de la ${name}`}
        value={form.title}
        changeValue={(title) => change({ title })}
      />
      <TextInputLabel
        label={`Descripción de la ${name}`}
        value={form.description}
        changeValue={(description) => change({ description })}
      />
      <PictureField
        label="Imagen de portada"
        picture={form.cover_image}
        box={COVER_SIZE}
        onPick={(cover_image) => change({ cover_image, cover_image_add: true })}
      />
      <PictureField
        label="Imagen miniatura"
        picture={form.thumbnail}
        box={THUMBNAIL_SIZE}
        onPick={(thumbnail) => change({ thumbnail, thumbnail_add: true })}
      />
      <DocumentField
        label="Adjuntar Documento"
        change="cambiar Documento"
        kind="pdf"
        document={form.document}
        onPick={(document) => change({ document, document_add: true })}
      />
      {offer && (
        <PictureGrid
          pictures={form.media}
          title={name_singular}
          onAdd={(added) => setForm((now) => ({ ...now, media: [...now.media, ...added] }))}
          onRemove={(picture) => setForm((now) => withoutPicture(now, picture))}
        />
      )}
      <TextInputLabel
        label="Etiquetas"
        value={form.tags}
        changeValue={(tags) => change({ tags })}
      />
      <BodyField
        caption={name_singular}
        placeholder={`Escribe tu ${name}...`}
        value={form.body}
        onChangeText={(body) => change({ body })}
      />
      {choosesAudience && <AudienceSection audience={audience} />}
    </FormPage>
  );
}
