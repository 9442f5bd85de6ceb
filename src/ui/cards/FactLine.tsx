import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

interface Props {
  label: string;
  value?: string;
  /** The one that the user looks for. */
  strong?: boolean;
}

/** What is known about an item of a list: "Ruta: Norte 4". */
export const FactLine = ({ label, value = '', strong = false }: Props) => (
  <Text style={[styles.line, strong && GlobalStyles.fz_16]}>
    <Text style={strong ? GlobalStyles.fw_bold : GlobalStyles.fw_medium}>{`${label}: `}</Text>
    {value}
  </Text>
);

const styles = StyleSheet.create({
  line: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
