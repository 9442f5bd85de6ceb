/*
 * Draws the two editable parts of a group, its title field and its round picture with a camera
 * button. It keeps no state of its own: title and picture come in as props and each change goes
 * out through onTitle or onPicture, so the parent must store it and pass it back for it to show.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/core/constants';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { pickPicture } from '@/platform/gallery';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { usePick } from '@/ui/publishing/usePick';

import type { ChatFile } from '../types';

interface Props {
  title: string;
  onTitle: (title: string) => void;
  /** A new picture for the group. */
  picture?: ChatFile;
  onPicture: (picture: ChatFile) => void;
}

const { width, height } = AppConstants.IMAGE_DEFAULT_SIZE;

/** A group's name and picture. */
export function GroupFields({ title, onTitle, picture, onPicture }: Props) {
  const color = useSelector(({ school }: CoreState) => school.secondary_color);
  // The picker is asked for the default image size, and what is picked goes to onPicture, not into
  // local state.
  const pick = usePick(() => pickPicture({ width, height }), onPicture);
  return (
    <>
      <TextInputLabel label="Título" value={title} changeValue={onTitle} />
      <View style={styles.place}>
        <CachedImage source={picture} alt="Imagen del grupo" style={styles.picture}>
          {!picture && <FontAwesome name="users" size={36} color={ThemeColors.outline} />}
        </CachedImage>
        <Tap
          label="Escoger imagen del grupo"
          onPress={pick}
          style={[styles.camera, { backgroundColor: color }]}
        >
          <FontAwesome name="camera" size={18} color={ThemeColors.white} />
        </Tap>
      </View>
    </>
  );
}

/**
 * The place is 20 wider than the picture. The button, 44 wide at the right edge, thus covers the
 * picture's last 24 points and stands out by 20.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: 120 },
  picture: {
    ...GlobalStyles.xy_center,
    width: 100,
    height: 100,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 50,
    backgroundColor: ThemeColors.grayLight4,
  },
  camera: {
    ...GlobalStyles.xy_center,
    position: 'absolute',
    right: 0,
    bottom: -4,
    width: 44,
    height: 44,
    borderRadius: 22,
  },
});
