import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

interface Props {
  label: string;
  /** Stands at the other end of the row. */
  end?: string;
}

/** A caption, or the heads of a list's two columns. */
export const LabelRow = ({ label, end }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {end !== undefined && <Text style={styles.label}>{end}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, marginVertical: 10 },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
});
