import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

/** Stands above the chosen moments, and changes them too. */
export const ScheduleButton = ({ onPress }: { onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.button}>
    <Text style={styles.text}>Programar publicación </Text>
  </Tap>
);

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.accent },
});
