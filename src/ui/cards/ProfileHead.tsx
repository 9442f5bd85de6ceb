/*
 * Draws a cover image with a round photo pulled up over its lower edge. ProfileHead takes the
 * cover and avatar out of a profile, turns them into addresses through pictureOf and hands these
 * to ProfilePictures, which also serves callers that have their own addresses and controls.
 * Without a profile both lookups get undefined, so the same frame is drawn before the details are
 * there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import type { ProfileDetails } from '@/core/session/types';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';

import { ProfileStyles } from './ProfileStyles';

interface Props {
  /** Full addresses; empty for none. */
  cover?: string;
  photo?: string;
  /** Controls over the two. */
  onCover?: ReactNode;
  /**
   * Follows the photo inside its wrapper instead of lying within the image as onCover does, so the
   * control has to move itself over the photo, for example with a negative top margin.
   */
  onPhoto?: ReactNode;
}

/** A cover, with the photo over its lower edge. */
export const ProfilePictures = ({ cover, photo, onCover, onPhoto }: Props) => (
  <View>
    <CachedImage source={{ uri: cover }} style={[ProfileStyles.header_bg, styles.cover]}>
      {onCover}
    </CachedImage>
    <View style={[ProfileStyles.photo_wrapper, ProfileStyles.photo_position]}>
      <CachedImage
        source={{ uri: photo }}
        instead={nobodysPicture}
        style={[ProfileStyles.photo, styles.photo]}
      />
      {onPhoto}
    </View>
  </View>
);

/** The pictures of somebody's profile. */
export const ProfileHead = ({ profile }: { profile?: ProfileDetails }) => (
  <ProfilePictures
    cover={pictureOf(profile?.cover_image).uri}
    photo={pictureOf(profile?.avatar).uri}
  />
);

const styles = StyleSheet.create({
  cover: { ...GlobalStyles.xy_center, backgroundColor: ThemeColors.black30 },
  photo: { borderWidth: 3, borderColor: ThemeColors.white, backgroundColor: ThemeColors.white },
});
