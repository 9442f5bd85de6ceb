/*
 * Draws one centred, padded line of grey text, the usual one from GLOBAL_STRS if no text is given;
 * an empty string is kept and shows nothing.
 */
import { StyleSheet, Text } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';

/** Stands where a list has nothing to show. */
export const NoContent = ({ text = GLOBAL_STRS.NO_DATA }: { text?: string }) => (
  <Text style={styles.text}>{text}</Text>
);

const styles = StyleSheet.create({
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    padding: 20,
    color: ThemeColors.grayDark8,
  },
});
