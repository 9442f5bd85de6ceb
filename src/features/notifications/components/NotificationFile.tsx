/*
 * Chooses how to present an attachment by its extension and opens it on request or at once. A PDF
 * opens in a window owned by this component, whereas pictures and videos lead to another screen.
 * That is why opening at once is an initial state for the one and an effect after mounting for the
 * other.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { askFirst } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn, pictureOf } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { Tap } from '@/ui/base/Tap';
import { FileLine } from '@/ui/files/FileLine';
import { PdfWindow } from '@/ui/files/PdfWindow';
import { useStillHere } from '@/ui/hooks/useStillHere';

interface Props {
  file: string;
  /** The kind of the file, in capitals and without a dot. */
  extension?: string | null;
  /** Shows the file at once. */
  opens: boolean;
}

/** Videos can arrive with the end of a quality mark for a kind. */
const MEDIA = ['PNG', 'JPG', 'JPEG', 'MP4', 'MOV', '04'];

/** The attachment of a notification: a document, a picture or a video. */
export function NotificationFile({ extension, ...attachment }: Props) {
  // Exact, like the list below: "pdf" in small letters matches neither. A null or missing
  // extension becomes an empty string and draws nothing.
  if (extension === 'PDF') return <PdfAttachment {...attachment} />;
  return MEDIA.includes(extension ?? '') ? <MediaAttachment {...attachment} /> : null;
}

function PdfAttachment({ file, opens }: Omit<Props, 'extension'>) {
  // `opens` counts only as the starting value, so closing the window is not undone by a later
  // render.
  const [visible, setVisible] = useState(opens);
  const open = () => setVisible(true);
  // A long press asks first and then opens the same window as a tap.
  const ask = () => askFirst('Descargar PDF', '¿Desea descargar el documento PDF?', open);
  return (
    <>
      <FileLine
        icon="paperclip"
        text="Abrir archivo PDF"
        color={ThemeColors.accent}
        onPress={open}
        onLongPress={ask}
      />
      <PdfWindow
        address={cdn(file)}
        save="Guardar PDF"
        visible={visible}
        onClose={() => setVisible(false)}
      />
    </>
  );
}

function MediaAttachment({ file, opens }: Omit<Props, 'extension'>) {
  const isStillHere = useStillHere();
  // Videos have no picture of their own here, so the tile shows the school's image for them.
  const videoPicture = useSelector(({ school }: CoreState) => school.image_video_gallery);
  const open = () =>
    navigateTo(RouteNames.GALLERY_OLD_PREVIEW, {
      document: { uri: cdn(file) },
      show_delete: false,
    });

  // An effect event reads the current `opens` and `isStillHere` without making them dependencies
  // of the effect that calls it.
  const openAtOnce = useEffectEvent(() => {
    // The user can have gone on while the notification was loading.
    if (opens && isStillHere()) open();
  });
  // The empty list ties this to mounting: navigating again on a later render would pull the user
  // back to the preview after he had closed it.
  useEffect(() => openAtOnce(), []);

  return (
    <Tap label={isVideo(file) ? 'Ver video' : 'Ver imagen'} onPress={open} style={styles.tile}>
      <CachedImage
        source={pictureOf(isVideo(file) ? videoPicture : file)}
        style={StyleSheet.absoluteFill}
      />
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: '60%',
    height: 170,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
});
