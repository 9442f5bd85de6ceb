/*
 * Asks one question with two buttons that act as a radio group. It holds no answer of its own:
 * `attends` decides which button is filled, and a press only reports the choice, so the display
 * changes when the parent passes a new value.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';

interface Props {
  /** What the user has answered; nothing before that. */
  attends?: boolean | null;
  /**
   * Disables both buttons at once, so no second answer can be given meanwhile.
   */
  busy: boolean;
  /**
   * Gets the answer itself, not a toggle: pressing the button that is already filled reports the
   * same value again.
   */
  onAnswer: (attends: boolean) => void;
}

const QUESTION = '¿Asistirás?';

/** Asks who was invited for an answer, which can be changed at any time. */
export const AttendAnswer = ({ attends, busy, onAnswer }: Props) => (
  <View style={styles.question}>
    <Text style={styles.text}>{QUESTION}</Text>
    <View accessibilityRole="radiogroup" accessibilityLabel={QUESTION} style={styles.answers}>
      <PillButton
        label="SI"
        icon="check"
        color={ThemeColors.accent}
        outlined={attends !== true}
        checked={attends === true}
        disabled={busy}
        onPress={() => onAnswer(true)}
      />
      <PillButton
        label="NO"
        icon="times"
        color={ThemeColors.grayDark7}
        outlined={attends !== false}
        checked={attends === false}
        disabled={busy}
        onPress={() => onAnswer(false)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  question: { gap: 10 },
  answers: { gap: 10 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
