/*
 * Draws a right-aligned label with a small coloured square beside it, and a line below that parts
 * it from the rest of the card.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

interface Props {
  label?: string;
  /**
   * Colours just the square; the label keeps its own colour, and without a value the square
   * matches the dividing line.
   */
  color?: string;
}

/** The state of an appointment or an invoice, at the head of its card. */
export const StateMark = ({ label, color = ThemeColors.grayLight7 }: Props) => (
  <View style={styles.state}>
    <Text style={styles.label}>{label}</Text>
    <FontAwesome name="square" size={20} color={color} />
  </View>
);

const styles = StyleSheet.create({
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginBottom: 15,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: ThemeColors.grayLight7,
  },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
