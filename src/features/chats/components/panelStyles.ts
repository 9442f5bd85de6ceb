import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/** For the panels in which the user picks a chat. */
export const panelStyles = StyleSheet.create({
  heading: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, paddingTop: 15 },
  empty: { ...text, ...GlobalStyles.fz_12, ...GlobalStyles.text_center, marginVertical: 30 },
});
