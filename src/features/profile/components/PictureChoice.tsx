/*
 * Shows the cover and the photo of the profile form, with a button on each to choose another. A
 * picked picture goes into the form as its uri together with a flag, and the form's new value
 * comes back as the preview. Nothing is uploaded here.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { pickPicture } from '@/platform/gallery';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { ProfilePictures } from '@/ui/cards/ProfileHead';
import { ProfileStyles } from '@/ui/cards/ProfileStyles';
import { usePick } from '@/ui/publishing/usePick';

import type { ProfileEditForm } from '../profileForm';

/**
 * Sizes handed to the picker: a wide cover, 950 by 400 or about 2.4 to 1, and a square photo.
 */
const COVER = { width: 950, height: 400 };
const AVATAR = { width: 500, height: 500 };

interface Props {
  form: ProfileEditForm;
  onChange: (change: Partial<ProfileEditForm>) => void;
}

/** Lets the user choose another cover and another photo. */
export function PictureChoice({ form, onChange }: Props) {
  // The uri and its flag travel in one change, since the uri alone would not tell a new picture
  // from the one the form began with.
  const pickCover = usePick(
    () => pickPicture(COVER),
    ({ uri }) => onChange({ cover_image: uri, cover_image_add: true }),
  );
  // The photo has a flag of its own, so choosing one picture does not mark the other as changed.
  const pickAvatar = usePick(
    () => pickPicture(AVATAR),
    ({ uri }) => onChange({ avatar: uri, avatar_change: true }),
  );
  // One element serves both buttons; React allows this, as an element is only a description.
  const camera = <FontAwesome name="camera" size={18} color={ThemeColors.white} />;
  return (
    <ProfilePictures
      cover={form.cover_image}
      photo={form.avatar}
      onCover={
        <Tap onPress={pickCover} style={[ProfileStyles.btn_icon_cover_page, styles.cover]}>
          {camera}
          <Text style={styles.text}>Cambiar foto de portada</Text>
        </Tap>
      }
      onPhoto={
        <Tap
          label="Cambiar foto de perfil"
          onPress={pickAvatar}
          style={[ProfileStyles.btn_icon_camera_position, styles.photo]}
        >
          {camera}
        </Tap>
      }
    />
  );
}

/**
 * The photo button is a circle, its radius of 22 being half of its 44 by 44 size; the cover button
 * is as wide as its content needs.
 */
const styles = StyleSheet.create({
  cover: {
    flexDirection: 'row',
    gap: 8,
    width: 'auto',
    minHeight: 44,
    marginBottom: 30,
    paddingHorizontal: 15,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  photo: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderWidth: 2,
    borderColor: ThemeColors.white,
    borderRadius: 22,
    backgroundColor: ThemeColors.grayDark2,
  },
});
