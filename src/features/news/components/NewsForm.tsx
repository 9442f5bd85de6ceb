/*
 * Keeps the entries of a news item in one state object that the fields change piece by piece,
 * while the audience lives in its own hook. Going on checks both against their requirements, then
 * joins them into the finished form and passes it as a route param to the publish step. This
 * component itself saves nothing.
 */
import { useState } from 'react';

import { NewsPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { TickRow } from '@/ui/fields/TickRow';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { BodyField } from '@/ui/publishing/BodyField';
import { DocumentField } from '@/ui/publishing/DocumentField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { PictureField } from '@/ui/publishing/PictureField';
import { VideoField } from '@/ui/publishing/VideoField';

import { entriesOf, finished, type NewsEntries, requirements } from '../newsForm';
import type { NewsItem } from '../requests';

/**
 * The cover and the thumbnail share this box.
 */
const PICTURE_SIZE = { width: 950, height: 500 };

interface Props {
  /** The item that is edited; none for a new one. */
  item?: NewsItem;
}

/** Writes a news item and hands it to the step that publishes it. */
export function NewsForm({ item }: Props) {
  const { name_plural, name_singular } = useBoardNames(RouteNames.NEWS);
  const name = name_singular.toLowerCase();
  // Without this permission the PDF field is not drawn, and `document2` stays the null that the
  // entries begin with.
  const mayAddPdf = useMay(NewsPermissions.CAN_ADD_PDF_IN_NEWS);
  // The initializer runs on the first render only, so an `item` that changes later does not
  // replace what has been typed.
  const [form, setForm] = useState(() => entriesOf(item));
  // Merges into the latest state, not into that of the render which made the callback; a pick that
  // ends late would otherwise undo what was typed meanwhile.
  const change = (entries: Partial<NewsEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  const goOn = () => {
    // With a requirement unmet there is no navigation, and the entries stay as they are.
    if (isComplete(name_plural, [...requirements(form, name), audience.requirement]))
      navigateTo(RouteNames.NEWS_CREATE_PUBLISH, {
        form: finished(form, audience.chosen),
        update: Boolean(item),
      });
  };

  // Picking a cover, video or thumbnail sets its `_add` flag together with the file. The entries
  // of an existing item begin with these flags false, which tells a new file from one that the
  // server already has.
  return (
    <FormPage title={`${item ? 'Modificar' : 'Crear'} ${name}`} done="Siguiente" onDone={goOn}>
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
        box={PICTURE_SIZE}
        onPick={(cover_image) => change({ cover_image, cover_image_add: true })}
      />
      <VideoField
        label="Video de portada"
        video={form.file}
        onPick={(file) => change({ file, file_video_add: true })}
      />
      <TextInputLabel
        label="Video embebed url"
        value={form.video_embebed}
        changeValue={(video_embebed) => change({ video_embebed })}
      />
      <PictureField
        label="Imagen miniatura"
        picture={form.thumbnail}
        box={PICTURE_SIZE}
        onPick={(thumbnail) => change({ thumbnail, thumbnail_add: true })}
      />
      <TextInputLabel
        label="Etiquetas"
        value={form.tags}
        changeValue={(tags) => change({ tags })}
      />
      <BodyField
        caption={name_singular}
        value={form.body}
        onChangeText={(body) => change({ body })}
        autoCorrect={false}
      />
      {mayAddPdf && (
        <DocumentField
          label="Archivo PDF"
          change="Cambiar archivo PDF"
          icon="upload"
          kind="pdf"
          document={form.document2}
          onPick={(document2) => change({ document2 })}
        />
      )}
      <TickRow
        label={`Anclar ${name} de primera`}
        checked={form.featured}
        onPress={() => change({ featured: !form.featured })}
      />
      <AudienceSection audience={audience} collaboratorsChooseGroups />
    </FormPage>
  );
}
