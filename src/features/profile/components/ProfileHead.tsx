/*
 * Draws a person's cover and photo from details that may be absent. Without an avatar the photo
 * becomes nobodysPicture; the cover gets no such replacement, so its background colour shows
 * wherever no image is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import type { ProfileDetails } from '@/core/session/types';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { ProfileStyles } from '@/ui/cards/ProfileStyles';

/** Somebody's cover, with the photo over its lower edge. */
export const ProfileHead = ({ profile }: { profile?: ProfileDetails }) => (
  <View>
    <CachedImage
      source={pictureOf(profile?.cover_image)}
      style={[ProfileStyles.header_bg, styles.cover]}
    />
    <View style={[ProfileStyles.photo_wrapper, ProfileStyles.photo_position]}>
      <CachedImage
        source={profile?.avatar ? pictureOf(profile.avatar) : nobodysPicture}
        style={[ProfileStyles.photo, styles.photo]}
      />
    </View>
  </View>
);

/**
 * The photo's white background keeps the cover from showing through a picture with transparent
 * parts.
 */
const styles = StyleSheet.create({
  cover: { backgroundColor: ThemeColors.black30 },
  photo: { borderWidth: 3, borderColor: ThemeColors.white, backgroundColor: ThemeColors.white },
});
