import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

/** Stands above an entry, like the label of a text field. */
export const FieldCaption = ({ children }: { children: string }) => (
  <Text style={styles.caption}>{children}</Text>
);

const styles = StyleSheet.create({
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginBottom: 6,
    color: ThemeColors.accent,
  },
});
