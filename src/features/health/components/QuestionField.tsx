/*
 * Renders a single survey question in one of several shapes and reports each change through
 * onAnswer, keeping no state of its own. The first test that matches picks the shape: a lone tick
 * row, a SI/NO pair, a list of options or a text field; a question that matches none renders
 * nothing. The answer shown is read from the question itself, so a tap becomes visible only once
 * the parent passes the question back with its new answer.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TickRow } from '@/ui/fields/TickRow';
import { BodyField } from '@/ui/publishing/BodyField';

import { type Entry, hasOptions, type HealthSurveyQuestion, isOpen, isYesNo } from '../survey';

interface Props {
  question: HealthSurveyQuestion;
  /** What yes and no answer, in the words for whoever reads it. */
  text: string;
  /** It is one of several things that apply or not. */
  ticked: boolean;
  onAnswer: (entry: Entry) => void;
}

/** One question; a second tap on an answer takes it back. */
export function QuestionField({ question, text, ticked, onAnswer }: Props) {
  const { body, answer, options_question: options = [] } = question;
  // Compares with ===, so an option is checked only if the stored answer has the same type as its
  // id. With answer 7, a tap on option 7 sends null, and a tap on option 9 sends 9, which takes
  // the place of the 7.
  const choice = (label: string, entry: Entry) => (
    <TickRow
      key={String(entry)}
      label={label}
      checked={answer === entry}
      onPress={() => onAnswer(answer === entry ? null : entry)}
    />
  );

  // Comes before the tests of the question's kind, so a ticked question offers no NO: from here
  // its answer becomes either true or null.
  if (ticked) return choice(text, true);
  if (isYesNo(question))
    return (
      <View role="group" aria-label={text} style={styles.question}>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.choices}>
          {choice('SI', true)}
          {choice('NO', false)}
        </View>
      </View>
    );
  if (hasOptions(question))
    return (
      <View role="group" aria-label={body} style={styles.question}>
        <Text style={styles.text}>{body}</Text>
        {options.map((option) => choice(option.body, option.id))}
      </View>
    );
  // An open answer bypasses the toggle in choice, and a null or undefined one is shown as an empty
  // field rather than as the word "null".
  if (isOpen(question))
    return (
      <View style={styles.question}>
        <Text style={styles.text}>{body}</Text>
        <BodyField
          caption="Respuesta"
          accessibilityLabel={`Respuesta: ${body}`}
          placeholder="Escribe la respuesta"
          autoCapitalize="sentences"
          short
          value={String(answer ?? '')}
          onChangeText={onAnswer}
        />
      </View>
    );
  return null;
}

const styles = StyleSheet.create({
  question: { ...GlobalStyles.border_bottom, gap: 6, paddingBottom: 10 },
  choices: { flexDirection: 'row', gap: 40 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    color: ThemeColors.grayDark2,
  },
});
