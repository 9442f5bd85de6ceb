/*
 * Lays out the heading and body inputs shared by creating and editing a note. It keeps no state:
 * the parent owns the note and receives a complete new one on each change.
 */
import type { ComponentProps } from 'react';

import { BodyField } from '@/ui/publishing/BodyField';
import { HeadingFields } from '@/ui/publishing/HeadingFields';

import type { NoteForm } from '../requests';

interface Props extends Pick<ComponentProps<typeof HeadingFields>, 'pattern' | 'control'> {
  note: NoteForm;
  /**
   * Replaces the whole note, which is why both inputs spread the current one first; otherwise
   * typing a title would drop the body.
   */
  change: (note: NoteForm) => void;
}

/** What can be written in a note. */
export const NoteFields = ({ note, change, ...heading }: Props) => (
  <>
    <HeadingFields
      {...heading}
      heading={note}
      change={(written) => change({ ...note, ...written })}
    />
    <BodyField
      caption="Nota"
      placeholder="Empieza a escribir..."
      autoCapitalize="sentences"
      value={note.body}
      onChangeText={(body) => change({ ...note, body })}
    />
  </>
);
