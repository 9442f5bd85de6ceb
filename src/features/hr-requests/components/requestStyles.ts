import { StyleSheet } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: '#4D5A65' };

/** How the texts of requests look, in their forms, lists and details. */
export const requestStyles = StyleSheet.create({
  text,
  small: { ...text, ...GlobalStyles.fz_12 },
  strong: { ...text, ...GlobalStyles.fw_medium },
  heading: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_medium },
  caption: { ...text, ...GlobalStyles.fz_12, color: '#677581' },
});
