/*
 * Draws a question mark that calls `onPress` and names its subject in the label.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  /** What it explains. */
  about: string;
  onPress: () => void;
  /** For the box that opens beside it. */
  anchor?: Ref<View>;
}

/**
 * Android may flatten a view that only does layout; `collapsable={false}` keeps it, so the
 * anchor's ref has a native view to measure.
 */
export const HelpButton = ({ about, onPress, anchor }: Props) => (
  <View ref={anchor} collapsable={false}>
    <Tap label={`Ayuda: ${about}`} onPress={onPress} style={styles.button}>
      <FontAwesome name="question-circle" size={24} color={ThemeColors.accent} />
    </Tap>
  </View>
);

const styles = StyleSheet.create({ button: { ...GlobalStyles.xy_center, width: 44, height: 48 } });
