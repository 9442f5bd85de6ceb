import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { uploadOf } from '@/core/server/files';
import type { FormParts } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import type { LocalFile } from '@/platform/upload';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { ChoiceRow } from './ChoiceRow';
import { FieldCaption } from './FieldCaption';
import { FileSources } from './FileSources';

/** Room for the files of a form: each place is empty or holds one. */
export type Slots = readonly (LocalFile | null)[];

export const NO_FILES: Slots = [null];

export const filesIn = (slots: Slots) => slots.filter((file) => file !== null);

/** The files as parts of a form, in their order. */
export const slotParts = (name: string, slots: Slots): FormParts =>
  filesIn(slots).map(({ uri, type }) => [name, uploadOf(uri, type)]);

interface Props {
  caption: string;
  slots: Slots;
  /** Which documents can be chosen. */
  documents?: 'pdf' | 'any';
  /** How large a picture of the gallery stays. */
  box?: { width: number; height: number };
  disabled?: boolean;
  /** Tells that a file is being chosen and made ready, and that this is over. */
  onPicking?: (isPicking: boolean) => void;
  onChange: (update: (slots: Slots) => Slots) => void;
}

/** Several files of a form. The first place adds another one; the others can be removed. */
export function AttachmentSlots({ caption, slots, disabled, onChange, ...sources }: Props) {
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState(0);
  // Of several pictures that were picked together the last one fills the place.
  const fill = (...files: LocalFile[]) =>
    onChange((now) => now.map((file, index) => (index === place ? (files.at(-1) ?? file) : file)));
  const remove = (gone: number) => onChange((now) => now.filter((_, index) => index !== gone));

  return (
    <View ref={field} collapsable={false} style={styles.slots}>
      <FieldCaption>{caption}</FieldCaption>
      {slots.map((file, index) => (
        <View key={index} style={styles.slot}>
          <ChoiceRow
            text={file ? 'Adjuntado' : 'Adjuntar'}
            label={file ? `Adjuntado: ${file.name}` : 'Adjuntar'}
            icon={<FontAwesome name="paperclip" size={20} color={ThemeColors.green} />}
            disabled={disabled}
            onPress={() => {
              setPlace(index);
              setOpen(true);
            }}
            style={GlobalStyles.container}
          />
          <Tap
            label={index ? 'Quitar adjunto' : 'Agregar adjunto'}
            disabled={disabled}
            onPress={() => (index ? remove(index) : onChange((now) => [...now, null]))}
            style={styles.button}
          >
            <FontAwesome name={index ? 'minus' : 'plus'} size={18} color={ThemeColors.accent} />
          </Tap>
        </View>
      ))}
      <FileSources
        {...sources}
        visible={isOpen}
        anchor={field}
        onPick={fill}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slots: { gap: 8 },
  slot: { flexDirection: 'row', gap: 8 },
  button: { ...GlobalStyles.xy_center, ...GlobalStyles.outlined, width: 48, height: 48 },
});
