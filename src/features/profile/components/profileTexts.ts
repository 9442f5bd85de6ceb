/*
 * Builds a bold style for names and a plain one for lines on one shared base, so that font,
 * centring and colour stay alike.
 */
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

const centred = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.text_center,
  color: ThemeColors.grayDark2,
};

/** The centred lines that say who somebody is. */
export const profileTexts = StyleSheet.create({
  name: { ...centred, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold, paddingHorizontal: 15 },
  line: { ...centred, ...GlobalStyles.fz_13 },
});
