/*
 * Draws a pressable card with a picture beside a title and a line of text. The kind chooses only
 * the picture; what a press does is left to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

/**
 * Metro resolves require while bundling and needs literal paths, so the pictures stand in a table
 * instead of being built from the kind.
 */
const pictures = {
  image: require('@/assets/imgs/gallery_media_create.png') as number,
  video: require('@/assets/imgs/video_media_create.png') as number,
  pdf: require('@/assets/imgs/file_media_create.png') as number,
};

interface Props {
  /**
   * Derived from the table, so a kind without a picture does not compile.
   */
  kind: keyof typeof pictures;
  title: string;
  line: string;
  onPress: () => void;
}

/** A kind of file that can be added. */
export const KindCard = ({ kind, title, line, onPress }: Props) => (
  <Tap onPress={onPress} style={styles.card}>
    <CachedImage source={pictures[kind]} style={styles.picture} />
    <View style={GlobalStyles.container}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.line}>{line}</Text>
    </View>
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
  },
  picture: { width: 78, height: 67 },
  title: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
  line: text,
});
