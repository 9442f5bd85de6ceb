/*
 * Draws a text button whose label and press handler come from the caller; it holds no state and
 * does not know at which end it stands.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

/** Loads more at one end of a conversation. */
export const ListButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.button}>
    <Text style={styles.text}>{label}</Text>
  </Tap>
);

/**
 * The minimum height keeps the touch area at 44 although the text is small.
 */
const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, minHeight: 44 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
