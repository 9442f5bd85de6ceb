/*
 * Lays out one pressable row of a list: a picture, a title of at most three lines and, under the
 * title, whatever the caller passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

interface Props {
  /**
   * Can be absent, as in the data of a booking; the title is then empty.
   */
  title?: string;
  image?: string | null;
  onPress: () => void;
  children: ReactNode;
}

/** A resource, or a booking of it, in a list. */
export const ResourceRow = ({ title, image, onPress, children }: Props) => (
  <Tap onPress={onPress} style={styles.row}>
    <CachedImage source={pictureOf(image)} style={styles.picture} />
    <View style={styles.text}>
      <Text numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </Tap>
);

/**
 * The picture keeps its 110 by 74 and the text's flex takes the width that is left, so a long
 * title wraps instead of squeezing the picture.
 */
const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, gap: 5, marginHorizontal: 15, paddingVertical: 12 },
  picture: {
    width: 110,
    height: 74,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
  text: { flex: 1, gap: 4 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    marginHorizontal: 10,
    color: ThemeColors.grayDark2,
  },
});
