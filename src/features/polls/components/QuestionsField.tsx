/*
 * Lists the questions being written, with an editor for each, and keeps no state: changing,
 * removing and adding hand a new array to onChange. The handlers work on the array of the current
 * render, so the parent must render again with the new one before the next change can build on it.
 * A new question starts without answers and so takes a text until one is added.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { type QuestionEntry, withEntry, withoutEntry } from '../pollForm';

import { QuestionEditor } from './QuestionEditor';

interface Props {
  questions: QuestionEntry[];
  onChange: (questions: QuestionEntry[]) => void;
}

/** The questions of a poll that is being written. */
export const QuestionsField = ({ questions, onChange }: Props) => (
  <View style={styles.field}>
    <FieldCaption>Preguntas</FieldCaption>
    {questions.length === 0 && <Text style={styles.text}>No hay preguntas</Text>}
    {questions.map((question, index) => (
      <QuestionEditor
        key={index}
        question={question}
        number={index + 1}
        onChange={(changed) => onChange(withEntry(questions, index, changed))}
        onRemove={() => onChange(withoutEntry(questions, index))}
      />
    ))}
    <PillButton
      outlined
      icon="plus"
      label="Agregar Pregunta"
      color={ThemeColors.accent}
      onPress={() => onChange([...questions, { body: '', answers: [] }])}
      style={styles.add}
    />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 12 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  add: { marginHorizontal: 0 },
});
