/*
 * Puts a caption, announced as a header, above one block of a form and swaps the block for a
 * loading view while its data is on the way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { ConnectionErrorView } from '../base/ConnectionErrorView';
import { GlobalStyles } from '../base/GlobalStyles';

interface Props {
  label: string;
  /**
   * The caption stays in place while this is true, but the children are not mounted, so any state
   * of their own starts afresh afterwards.
   */
  loading?: boolean;
  children: ReactNode;
}

/** One kind of receivers, under its caption. */
export const Section = ({ label, loading, children }: Props) => (
  <View style={GlobalStyles.mt_20}>
    <Text accessibilityRole="header" style={styles.label}>
      {label}
    </Text>
    {loading ? <ConnectionErrorView loading /> : children}
  </View>
);

const styles = StyleSheet.create({
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginBottom: 5,
    color: ThemeColors.accent,
  },
});
