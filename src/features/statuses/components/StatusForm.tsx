/*
 * Collects a text and at most one photo for a status and hands both to `sending.start`. The photo
 * comes up from `StatusPhoto`, which also reports while one is being chosen. Who sends it, and
 * whether that makes a new status or changes an old one, is up to the caller through `sending`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import type { LocalFile } from '@/platform/upload';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Input } from '@/ui/base/Input';
import { PillButton } from '@/ui/base/PillButton';
import { Standstill } from '@/ui/base/Standstill';
import { useOpenForm } from '@/ui/hooks/useOpenForm';

import type { useStatusSaving } from '../useStatusSaving';

import { StatusQuestion } from './StatusContent';
import { StatusPhoto } from './StatusPhoto';

interface Props {
  /** The text to begin with. */
  text?: string;
  /** What the photo button says once there is a photo. */
  attached: string;
  sending: ReturnType<typeof useStatusSaving>;
}

/**
 * Serves both as the limit of the input and in the counter below it, so the two agree.
 */
const LONGEST = 140;
const PLACEHOLDER = 'Escribir...';

/** Where a member writes a status. */
export function StatusForm({ text = '', attached, sending }: Props) {
  // Undefined means that the user has not touched the text, which is not the same as having
  // emptied it.
  const [typed, setTyped] = useState<string>();
  const [photo, setPhoto] = useState<LocalFile>();
  const [isPicking, setPicking] = useState(false);
  // `??` and not `||`, so that an emptied field stays empty. With `text` 'Hola', an untouched
  // field shows 'Hola' and 4/140; once all is deleted it shows nothing and 0/140.
  const shown = typed ?? text;

  // Spaces alone do not count as something written, but a photo does, even without text.
  useOpenForm(Boolean(typed?.trim() || photo));

  // Picking counts too, so the status cannot be sent before the photo is ready. The standstill
  // around the form follows `sending.busy` alone.
  const busy = sending.busy || isPicking;

  return (
    <Standstill value={sending.busy}>
      <View style={styles.form}>
        <StatusQuestion />
        <Input
          multiline
          autoCorrect={false}
          maxLength={LONGEST}
          accessibilityLabel="¿Qué estas pensando hoy?"
          placeholder={PLACEHOLDER}
          placeholderTextColor={ThemeColors.grayDark7}
          value={shown}
          onChangeText={setTyped}
          style={styles.input}
        />
        <Text style={styles.count}>{`${shown.length}/${LONGEST}`}</Text>
        <StatusPhoto
          label={photo ? attached : 'Adjuntar Imagen'}
          disabled={busy}
          onPick={setPhoto}
          onPicking={setPicking}
        />
        <PillButton label="GUARDAR" busy={busy} onPress={() => void sending.start(typed, photo)} />
      </View>
    </Standstill>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.outlined,
    minHeight: 90,
    padding: 12,
    textAlignVertical: 'top',
    color: ThemeColors.grayDark2,
  },
  count: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    ...GlobalStyles.text_right,
    marginTop: -5,
    color: ThemeColors.grayDark7,
  },
});
