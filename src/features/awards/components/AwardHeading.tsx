import { StyleSheet, Text, View } from 'react-native';

import type { Award } from '@/core/awards';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

interface Props {
  award?: Partial<Award>;
  /** The width and the height of the picture. */
  size: number;
}

/** Says by picture and name which award a page is about. */
export const AwardHeading = ({ award, size }: Props) => (
  <View style={styles.heading}>
    <CachedImage
      source={pictureOf(award?.image)}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
    <Text style={styles.name}>{award?.name}</Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 10 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_medium,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
