/*
 * Lists the files of a report in the form, first those already sent and then the new ones, with a
 * button to attach more. The parent owns the list of new files, and this component keeps only
 * whether the chooser is open. Files already sent have no button to remove them.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import type { LocalFile } from '@/platform/upload';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { FileSources } from '@/ui/publishing/FileSources';

import { ReportFile } from './ReportFile';

interface Props {
  /** Paths of the files that the report has already. */
  sent?: string[];
  /** Those that go with it now. */
  files: LocalFile[];
  /**
   * Takes a function from the current list to the next, not a finished list. Picking a file takes
   * time, and a list built from an earlier drawing would lose what was added or removed meanwhile.
   */
  change: (update: (files: LocalFile[]) => LocalFile[]) => void;
}

/** The files of a report that is being written. */
export function ReportFiles({ sent = [], files, change }: Props) {
  // Anchor for FileSources. Android may drop a view that only does layout, so collapsable is false
  // below to keep a native view behind this ref.
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);

  // Takes one file or several in a single call and puts them after those already there.
  const add = (...added: LocalFile[]) => change((now) => [...now, ...added]);

  // Removal compares the objects themselves, so the parent must keep the same file objects and not
  // copy them; a copy would match nothing and stay in the list. The address is only the React key.
  return (
    <View ref={field} collapsable={false} style={styles.files}>
      {sent.map((path) => (
        <ReportFile key={path} inForm file={{ uri: cdn(path) }} />
      ))}
      {files.map((file) => (
        <View key={file.uri}>
          <ReportFile inForm file={file} />
          <Tap
            label={`Eliminar ${file.name}`}
            onPress={() => change((now) => now.filter((one) => one !== file))}
            style={styles.remove}
          >
            <Text style={styles.removeText}>Eliminar</Text>
          </Tap>
        </View>
      ))}
      <PillButton
        outlined
        icon="paperclip"
        label="Adjuntar archivo(s)"
        onPress={() => setOpen(true)}
      />
      <FileSources visible={isOpen} anchor={field} onPick={add} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  files: { gap: 12 },
  remove: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  removeText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.red_2 },
});
