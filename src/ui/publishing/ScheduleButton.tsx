/*
 * Shows a line of accent-coloured text that calls its handler on a tap.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  /**
   * The default stands in only when this is undefined, so `MomentField` can hand on a missing
   * caption as it is; an empty string would be shown empty.
   */
  text?: string;
  onPress: () => void;
}

/** Stands above the chosen moments, and changes them too. */
export const ScheduleButton = ({ text = 'Programar publicación ', onPress }: Props) => (
  <Tap onPress={onPress} style={styles.button}>
    <Text style={styles.text}>{text}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.accent },
});
