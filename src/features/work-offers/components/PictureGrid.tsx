/*
 * Draws the pictures of an offer as tiles, with ways to add and remove them where the caller
 * allows it. Stored pictures and newly picked files share one list, and `isNew` decides for each
 * which key and which source it gets. The grid keeps no state: it reports through its callbacks,
 * and the parent changes the list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import type { MediaFile } from '@/platform/gallery';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { AddMediaTile, isDrawable, mediaGrid, MediaTile } from '@/ui/media/NewMediaTile';

import { isNew, type OfferPicture } from '../offerForm';

/**
 * Without both callbacks the grid is for viewing only. Picked files are filtered by `isDrawable`
 * first, so `onAdd` can get fewer than were picked, even an empty list.
 */
interface Props {
  /**
   * `onRemove` hands back the same object, which matters because `withoutPicture` finds it by
   * identity. The `uri` or `id` is the React key and has to be unique within the list.
   */
  pictures: OfferPicture[];
  /** The title of the alert about a picture that cannot be used. */
  title?: string;
  /** Without it no more can be added. */
  onAdd?: (pictures: MediaFile[]) => void;
  /** Without it the pictures stay. */
  onRemove?: (picture: OfferPicture) => void;
}

/** The pictures of an offer, and the way to more. */
export const PictureGrid = ({ pictures, title, onAdd, onRemove }: Props) => (
  <View style={mediaGrid.grid}>
    {pictures.map((picture, position) => (
      <View key={isNew(picture) ? picture.uri : picture.id} style={mediaGrid.cell}>
        <MediaTile source={isNew(picture) ? picture : pictureOf(picture.file)}>
          {onRemove && (
            <Tap
              label={`Eliminar imagen ${position + 1}`}
              onPress={() => onRemove(picture)}
              style={styles.remove}
            >
              <Text style={styles.removeText}>ELIMINAR</Text>
            </Tap>
          )}
        </MediaTile>
      </View>
    ))}
    {onAdd && (
      <AddMediaTile
        label="Agregar fotos"
        title={title}
        onlyPictures
        onAdd={(picked) => onAdd(picked.filter(isDrawable))}
      />
    )}
  </View>
);

/**
 * The radius of 22 is half the minimum height of 44, which rounds the ends fully at that height.
 */
const styles = StyleSheet.create({
  remove: {
    ...GlobalStyles.xy_center,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: ThemeColors.red,
  },
  removeText: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.white,
  },
});
