/*
 * Builds three text styles on one shared base, which each spreads first so that its own size,
 * weight and margin are applied after it.
 */
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

const centred = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.text_center,
  paddingHorizontal: 15,
  color: ThemeColors.grayDark2,
};

/** The centred lines that say who somebody is. */
export const profileTexts = StyleSheet.create({
  name: { ...centred, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold },
  line: { ...centred, ...GlobalStyles.fz_13 },
  heading: { ...centred, ...GlobalStyles.fz_15, ...GlobalStyles.fw_bold, marginTop: 10 },
});
