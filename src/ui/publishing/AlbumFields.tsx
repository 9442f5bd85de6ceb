/*
 * Draws the text inputs of an album and holds no state of its own. Each input reports an object
 * with just its own key, so the caller has to merge it into the entries it already has, or the
 * other ones are lost.
 */
import type { AlbumEntries } from '@/core/media/albumForm';

import { TextInputLabel } from '../fields/TextInputLabel';

interface Props {
  onChange: (entries: Partial<AlbumEntries>) => void;
}

/** What is written about an album. */
export const AlbumFields = ({ onChange }: Props) => (
  <>
    <TextInputLabel label="Título del  álbum" changeValue={(name) => onChange({ name })} />
    <TextInputLabel
      label="Descripción"
      multiline
      changeValue={(description) => onChange({ description })}
    />
    <TextInputLabel label="Lugar" changeValue={(location) => onChange({ location })} />
    <TextInputLabel label="Etiquetas" changeValue={(tags) => onChange({ tags })} />
  </>
);
