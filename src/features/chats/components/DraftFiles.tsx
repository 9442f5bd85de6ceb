/*
 * Shows the attachment of a draft within a ComposerNote, whose cross detaches it. A voice note
 * appears with its length, anything else as a FileSummary.
 */
import { StyleSheet, Text } from 'react-native';

import { isVideo } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

import type { DraftMessage } from '../useDraft';

import { ComposerNote } from './ComposerNote';
import { FileSummary } from './FileSummary';

/** What is attached to the message that is being written. */
export function DraftFiles({ files, audio_time, detach }: DraftMessage) {
  // Only the first file is shown, and from two on their number stands beside it. Its label is
  // name, then filename; a video without either is called "Multimedia", and other files go without
  // a name.
  const [first] = files;
  if (!first) return null;
  return (
    <ComposerNote closeLabel="Quitar archivo" onClose={detach}>
      {audio_time ? (
        <>
          <FontAwesome name="file-audio-o" size={22} color={ThemeColors.grayDark7} />
          <Text style={styles.text}>Nota de voz: {audio_time}</Text>
        </>
      ) : (
        <FileSummary
          address={first.uri}
          name={first.name ?? first.filename ?? (isVideo(first.uri) ? 'Multimedia' : undefined)}
        />
      )}
      {files.length > 1 && <Text style={styles.text}>{files.length} archivos</Text>}
    </ComposerNote>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
