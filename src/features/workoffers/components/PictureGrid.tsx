/*
 * Draws the pictures of an offer as tiles, two in a row, with an optional button on each to remove
 * it and an optional last tile to add more. The grid keeps no pictures itself: it passes what was
 * picked or removed to its parent, which gives the changed list back through the props. Its own
 * state is only whether the window for picking is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { pictureOf } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import type { MediaFile } from '@/platform/gallery';
import { VideoFrame } from '@/platform/VideoFrame';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { PageModal } from '@/ui/windows/PageModal';

import { isNew, type OfferPicture } from '../offerForm';

interface Props {
  /**
   * Holds both pictures that are new on the device, known by their uri, and pictures that the
   * server keeps, known by their id; isNew tells them apart.
   */
  pictures: OfferPicture[];
  /** The title of the alert about a picture that cannot be used. */
  title?: string;
  /** Without it no more can be added. */
  onAdd?: (pictures: MediaFile[]) => void;
  /** Without it the pictures stay. */
  onRemove?: (picture: OfferPicture) => void;
}

/** Not every device can draw these. */
const isDrawable = ({ mime = '' }: MediaFile) => !/heic/i.test(mime);

/** The pictures of an offer, and the way to more. */
export function PictureGrid({ pictures, title, onAdd, onRemove }: Props) {
  const [capturing, setCapturing] = useState(false);
  const close = () => setCapturing(false);

  // The capture hands over one file or several, and flat turns both into a list. With three files
  // of which one is HEIC, one alert is shown and onAdd gets the other two. A file without a mime
  // type counts as drawable.
  const addMedia = (media: MediaFile | MediaFile[]) => {
    const picked = [media].flat();
    for (const picture of picked)
      if (!isDrawable(picture)) showAlert(title, 'Formato no admitido temporalmente');
    // This runs even when every file was refused, so onAdd has to cope with an empty list.
    onAdd?.(picked.filter(isDrawable));
  };

  // The key is the uri or the id and not the position, so that removing a tile does not hand its
  // view to the next picture. Only new files are checked for being a video; those from the server
  // are drawn as images.
  return (
    <View style={styles.grid}>
      {pictures.map((picture, position) => (
        <View key={isNew(picture) ? picture.uri : picture.id} style={styles.tile}>
          {isNew(picture) && isVideo(picture.uri) ? (
            <VideoFrame address={picture.uri} style={StyleSheet.absoluteFill} />
          ) : (
            <CachedImage
              source={isNew(picture) ? picture : pictureOf(picture.file)}
              style={StyleSheet.absoluteFill}
            />
          )}
          {onRemove && (
            <Tap
              label={`Eliminar imagen ${position + 1}`}
              onPress={() => onRemove(picture)}
              style={styles.remove}
            >
              <Text style={styles.removeText}>ELIMINAR</Text>
            </Tap>
          )}
        </View>
      ))}
      {onAdd && (
        <Tap onPress={() => setCapturing(true)} style={[styles.tile, styles.add]}>
          <FontAwesome name="plus" size={30} color={ThemeColors.green} />
          <Text style={styles.addText}>Agregar fotos</Text>
        </Tap>
      )}
      <PageModal label="Agregar fotos" visible={capturing} onClose={close}>
        <MediaCapture only_images global_quality multi addMedia={addMedia} close={close} />
      </PageModal>
    </View>
  );
}

const GAP = 10;
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * In a grid 400 wide, two tiles start at 160 each and a third no longer fits beside them. The two
 * then grow to 195, which with the gap of 10 fills the row. A tile alone in the last row would
 * grow to the full width, but maxWidth holds it at 196.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: {
    ...GlobalStyles.xy_center,
    // Two in a row.
    flexBasis: '40%',
    flexGrow: 1,
    maxWidth: '49%',
    height: 200,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
  remove: {
    ...GlobalStyles.xy_center,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: ThemeColors.red,
  },
  removeText: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.white },
  add: { gap: 8, borderWidth: 1, borderColor: ThemeColors.outline },
  addText: { ...text, color: ThemeColors.grayDark2 },
});
