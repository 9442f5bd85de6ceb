/*
 * Shows the files of a report in a form and lets more be attached from the camera, the photos or
 * the documents. Files sent earlier are paths and can only be looked at here; new ones live in the
 * parent's list, which each way of picking extends through `change`. The menu and the camera
 * window have a state of their own, so one can close while the other opens.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { staysFor } from '@/core/navigation/staysFor';
import { cdn } from '@/core/server/addresses';
import { uploadOf } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import type { MediaFile } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { askForPicture } from '@/ui/publishing/AttachmentField';
import { usePick } from '@/ui/publishing/usePick';
import { PageModal } from '@/ui/windows/PageModal';

import { ReportFile } from './ReportFile';

interface Props {
  /** Paths of the files that the report has already. */
  sent?: string[];
  /** Those that go with it now. */
  files: LocalFile[];
  /**
   * Takes an update instead of a finished list: picking lasts a while, and the files then join the
   * list as it is at that time, not as it was when the menu opened.
   */
  change: (update: (files: LocalFile[]) => LocalFile[]) => void;
}

/** A phone opens its files only when the menu has gone. */
const CLOSING = 500;

const iconOf = (name: ComponentProps<typeof FontAwesome>['name']) => (
  <FontAwesome name={name} size={18} color={ThemeColors.green} />
);

/** The files of a report that is being written. */
export function ReportFiles({ sent = [], files, change }: Props) {
  // The menu is anchored to this view.
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [capturing, setCapturing] = useState(false);

  // Appends, so the files keep the order in which they were picked.
  const add = (...added: LocalFile[]) => change((now) => [...now, ...added]);
  const pickPhoto = usePick(() => askForPicture(), add);
  const pickPdf = usePick(() => pickDocument('pdf'), add);
  // Makes a menu action that waits 500 ms and then picks, unless `staysFor` answers no. The camera
  // needs no such wait, as it opens a window of the app itself.
  const afterwards = (pick: () => Promise<void>) => async () => {
    if (await staysFor(CLOSING)) void pick();
  };
  // The camera hands over one item or several: `[a].flat()` stays `[a]`, and `[[a, b]].flat()`
  // becomes `[a, b]`. Of each one just the uri is used.
  const addMedia = (media: MediaFile | MediaFile[]) =>
    add(...[media].flat().map(({ uri }) => uploadOf(uri)));

  // Android may drop a view that does nothing but lay out its children, and `collapsable={false}`
  // keeps it there for the menu to find. A new file is removed by identity, not by name, so
  // another file of the same name stays.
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
      <PopoverMenu
        visible={isOpen}
        anchor={field}
        items={[
          { title: 'Camara', icon: iconOf('camera'), onPress: () => setCapturing(true) },
          { title: 'Fotos', icon: iconOf('image'), onPress: afterwards(pickPhoto) },
          { title: 'Archivos', icon: iconOf('folder'), onPress: afterwards(pickPdf) },
          { title: 'Cancelar', icon: iconOf('close'), onPress: () => setOpen(false) },
        ]}
        onClose={() => setOpen(false)}
      />
      <PageModal label="Camara" visible={capturing} onClose={() => setCapturing(false)}>
        <MediaCapture addMedia={addMedia} close={() => setCapturing(false)} />
      </PageModal>
    </View>
  );
}

/**
 * The link's text is small, so its height of 44 gives the finger enough room.
 */
const styles = StyleSheet.create({
  files: { gap: 12 },
  remove: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  removeText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.red_2 },
});
