/*
 * Lays a page's content over a picture that CachedImage stretches across the whole frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { CachedImage, type Picture } from './CachedImage';

interface Props {
  /**
   * The default replaces only undefined; with null no picture is drawn and the black page shows.
   */
  img?: Picture;
  children?: ReactNode;
}

/** A picture that fills the page behind its content. */
export const BackgroundImage = ({
  img = require('@/assets/imgs/bg_primary.jpg'),
  children,
}: Props) => (
  <CachedImage source={img} style={styles.page}>
    {children}
  </CachedImage>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ThemeColors.black } });
