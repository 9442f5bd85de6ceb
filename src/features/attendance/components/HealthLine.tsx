/*
 * Turns the numeric state of a questionnaire into a coloured line of text, or into nothing when
 * the state is missing or not in the table.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/** By the state of today's questionnaire. */
const STATES: Record<number, [text: string, color: string]> = {
  0: ['Sin diligenciar', ThemeColors.grayDark2],
  1: ['Puede asistir', '#82CA8D'],
  2: ['No puede asistir', '#AF4854'],
};

/** What a student's health questionnaire of today says. */
export function HealthLine({ state }: { state?: number }) {
  // A missing state becomes NaN, which is no key of the table, so text stays undefined. State 0 is
  // kept by ?? and gives "Sin diligenciar".
  const [text, color] = STATES[state ?? NaN] ?? [];
  if (!text) return null;
  return (
    <Text style={styles.line}>
      Encuesta de salud: <Text style={[GlobalStyles.fw_bold, { color }]}>{text}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark2 },
});
