/*
 * Draws an award's picture above its title as one pressable tile. It keeps no state: both press
 * handlers go straight to Tap through the rest props, so any further prop added to Props would
 * reach Tap as well.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { CachedImage, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  image?: Picture;
  /**
   * Falls back to an empty string, so Tap's label is never undefined.
   */
  title?: string;
  onPress: () => void;
  onLongPress?: () => void;
}

/** An award in a grid. */
export const AwardTile = ({ image, title = '', ...tap }: Props) => (
  <Tap {...tap} label={title} style={styles.tile}>
    <CachedImage source={image} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 5, marginBottom: 10, padding: 5 },
  picture: { width: 80, height: 80 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
});
