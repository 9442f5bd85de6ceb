import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/** An entry of the form, with what it is for under it. */
export const Hinted = ({ hint, children }: { hint: string; children: ReactNode }) => (
  <View>
    {children}
    <Text style={styles.hint}>{hint}</Text>
  </View>
);

const styles = StyleSheet.create({
  hint: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    marginTop: 6,
    color: ThemeColors.grayDark7,
  },
});
