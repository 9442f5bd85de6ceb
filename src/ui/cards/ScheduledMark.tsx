/*
 * Lays a clock icon on a small rounded plate over its parent. The plate is absolute but sets no
 * offset, so the caller's style, applied last, chooses the corner; a screen reader meets the whole
 * as one labelled element.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { FontAwesome } from '../base/icons';

/** The clock on the picture of what will be published later. */
export const ScheduledMark = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View accessible accessibilityLabel="Publicación programada" style={[styles.mark, style]}>
    <FontAwesome name="clock-o" size={25} color={ThemeColors.white} />
  </View>
);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    padding: 4,
    borderRadius: 10,
    backgroundColor: ThemeColors.black30,
  },
});
