/*
 * Shows one attached file by its extension: a picture, a video frame or a plain line of text. All
 * three share the same press, which downloads the file.
 */
import { StyleSheet } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { download_document } from '@/core/server/download';
import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { VideoFrame } from '@/platform/VideoFrame';
import { CachedImage } from '@/ui/base/CachedImage';
import { Tap } from '@/ui/base/Tap';
import { FileLine } from '@/ui/files/FileLine';

/** A file that goes with a complaint; a press saves it onto the device. */
export function ComplaintDocument({ document }: { document: string }) {
  const uri = cdn(document);
  // The checks below need capitals and the leading dot, as in '.JPG'.
  const extension = getExtUpper(uri);
  // The time in milliseconds keeps the names of saves made at different moments apart; '.JPG'
  // gives `image_1700000000000.jpg`, say.
  const save = () =>
    void download_document({ uri }, `image_${Date.now()}${extension.toLowerCase()}`);

  if (['.JPG', '.PNG'].includes(extension))
    return (
      <Tap label="Descargar imagen" onPress={save} style={styles.tile}>
        <CachedImage source={{ uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      </Tap>
    );
  if (['.MP4', '.AMV'].includes(extension))
    return (
      <Tap label="Descargar video" onPress={save} style={styles.tile}>
        <VideoFrame address={uri} style={StyleSheet.absoluteFill} />
      </Tap>
    );
  // Whatever matches neither list, '.PDF' for one, gets the line with its extension.
  return (
    <FileLine
      icon="paperclip"
      text={`Abrir archivo ${extension}`}
      color={ThemeColors.accent}
      onPress={save}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 200,
    height: 200,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
});
