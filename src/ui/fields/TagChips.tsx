/*
 * Draws a list of tags as a wrapping row of rounded chips behind one tag icon. It holds no state:
 * the caller's array decides what is shown, apart from blank entries.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

/**
 * Tags that are empty or only spaces get no chip, so ['a', ' ', 'b'] gives two. The key is the
 * position after that filter, which lets the same tag appear twice.
 */
export const TagChips = ({ tags }: { tags: string[] }) => (
  <View style={GlobalStyles.fd_row}>
    <FontAwesome
      accessibilityRole="image"
      accessibilityLabel="Etiquetas"
      name="tag"
      size={20}
      color={ThemeColors.outline}
    />
    <View style={styles.chips}>
      {tags
        .filter((tag) => tag.trim())
        .map((tag, position) => (
          <View key={position} style={styles.chip}>
            <Text numberOfLines={1} style={styles.text}>
              {tag}
            </Text>
          </View>
        ))}
    </View>
  </View>
);

/**
 * The chips wrap within the width left beside the icon; a tag longer than a whole row is cut to
 * one line.
 */
const styles = StyleSheet.create({
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginLeft: 5 },
  chip: {
    minHeight: 25,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: ThemeColors.grayDark7,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_10, color: ThemeColors.white },
});
