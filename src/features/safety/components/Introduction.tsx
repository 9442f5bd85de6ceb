/*
 * Draws a banner with titles and descriptions below it, in the order given and without any state.
 */
import { StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { normalizeSize } from '@/ui/base/normalizeSize';

interface Props {
  /**
   * May be missing: the style keeps a height of 150 and a background, so the words below do not
   * move up.
   */
  banner?: string | null;
  /**
   * Left out, it becomes an empty array, and the line below the titles goes too. An array holding
   * one undefined title still has length 1, so the line is drawn.
   */
  titles?: (string | undefined)[];
  descriptions: (string | undefined)[];
}

/** What the school says about safety at work, under its picture. */
export const Introduction = ({ banner, titles = [], descriptions }: Props) => (
  <>
    <CachedImage source={pictureOf(banner)} style={styles.banner} />
    <View style={styles.words}>
      {titles.map((title, index) => (
        <Text key={index} style={[styles.text, styles.title]}>
          {title}
        </Text>
      ))}
      {titles.length > 0 && <View style={GlobalStyles.hr_xs} />}
      {descriptions.map((description, index) => (
        <Text key={index} style={styles.text}>
          {description}
        </Text>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  banner: { height: 150, backgroundColor: ThemeColors.black30 },
  words: { gap: 10, padding: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    lineHeight: normalizeSize(20),
    color: ThemeColors.grayDark2,
  },
  title: { ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold },
});
