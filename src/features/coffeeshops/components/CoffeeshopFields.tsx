/*
 * Draws the inputs for a menu's title, short description, cover, document and body. It holds no
 * state: values come from the form, and each input reports just the entries it changed, which the
 * owner has to merge. Picking a file also sets its _add flag, without which the request would
 * leave the file out.
 */
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { BodyField } from '@/ui/publishing/BodyField';
import { DocumentField } from '@/ui/publishing/DocumentField';
import { PictureField } from '@/ui/publishing/PictureField';

import type { CoffeeshopEntries } from '../coffeeshopForm';

interface Props {
  form: CoffeeshopEntries;
  /** The size to which the cover is cut. */
  box: { width: number; height: number };
  /**
   * Receives a part of the entries, such as { image, image_add: true }; the remaining ones must be
   * kept by the caller.
   */
  change: (entries: Partial<CoffeeshopEntries>) => void;
}

/** What a menu says and shows. */
export const CoffeeshopFields = ({ form, box, change }: Props) => (
  <>
    <TextInputLabel label="Título" value={form.title} changeValue={(title) => change({ title })} />
    <TextInputLabel
      multiline
      label="Descripción corta"
      value={form.description}
      changeValue={(description) => change({ description })}
    />
    <PictureField
      label="Imagen de portada"
      picture={form.image}
      box={box}
      onPick={(image) => change({ image, image_add: true })}
    />
    <DocumentField
      label="Documento"
      change="cambiar documento"
      kind="any"
      document={form.document}
      onPick={(document) => change({ document, document_add: true })}
    />
    <BodyField
      caption="Descripcion del menu"
      value={form.body}
      onChangeText={(body) => change({ body })}
    />
  </>
);
