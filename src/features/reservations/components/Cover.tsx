/*
 * Draws the large picture of a resource, preferring the cover image and falling back to the plain
 * one, in a box of 950 to 600 that stops at a height of 320 and lets the caller's style win.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';

import type { ReservableResource } from '../requests';

interface Props {
  resource: Pick<ReservableResource, 'image' | 'image_cover'>;
  style?: StyleProp<ViewStyle>;
}

/** The large picture of a resource. */
export const Cover = ({ resource: { image, image_cover }, style }: Props) => (
  <CachedImage source={pictureOf(image_cover || image)} style={[styles.cover, style]} />
);

const styles = StyleSheet.create({
  cover: { aspectRatio: 950 / 600, maxHeight: 320, backgroundColor: ThemeColors.grayLight4 },
});
