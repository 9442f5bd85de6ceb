/*
 * Draws a full-width button from Tap and a centred label; without handleClick a press has no
 * effect.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';
import { Tap } from './Tap';

interface Props {
  /**
   * An empty label counts as a missing one and shows "Boton" too.
   */
  label?: string;
  /**
   * Replaces the medium weight, as the later style in the array wins.
   */
  bold?: boolean;
  handleClick?: () => void;
}

/** A green button as wide as its place. */
export const RoundedButton = ({ label, bold = false, handleClick }: Props) => (
  <Tap onPress={handleClick} style={styles.button}>
    <Text style={[styles.label, bold && GlobalStyles.fw_bold]}>{label || 'Boton'}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  button: { paddingVertical: 15, borderRadius: 15, backgroundColor: ThemeColors.green4 },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_medium,
    ...GlobalStyles.text_center,
    fontSize: 16,
    color: ThemeColors.white,
  },
});
