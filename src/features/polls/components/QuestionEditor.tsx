/*
 * Edits one question of a poll without keeping any state: typing, adding an answer or removing one
 * builds a new question and hands it to onChange. Changes to the answers pass through
 * changeAnswers, while the text of the question goes to onChange directly. Removing the whole
 * question is left to the parent, which holds the list. The answers may be empty, and the finished
 * form then marks the question as one that takes a text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Input } from '@/ui/base/Input';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import { type QuestionEntry, withEntry, withoutEntry } from '../pollForm';

interface Props {
  question: QuestionEntry;
  /** Its place among the questions, from 1. */
  number: number;
  /**
   * Gets the whole question, not only the changed part, so the parent can put it in the old one's
   * place.
   */
  onChange: (question: QuestionEntry) => void;
  onRemove: () => void;
}

/** Writes a question of a poll and the answers to choose from. */
export function QuestionEditor({ question, number, onChange, onRemove }: Props) {
  const { body, answers } = question;
  // The spread keeps the body as it was. Removing place 1 from 'a', 'b', 'c' hands on 'a', 'c',
  // and 'c' is numbered 2 from then on.
  const changeAnswers = (changed: QuestionEntry['answers']) =>
    onChange({ ...question, answers: changed });
  // Answers carry no id, so their rows are keyed by place. When one goes, the row takes over the
  // answer after it, which is why the text has to come from value and not from state inside the
  // row.
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.caption}>{`Pregunta ${number}:`}</Text>
        <RemoveButton label={`Quitar pregunta ${number}`} onPress={onRemove} />
      </View>
      <Field
        label={`Pregunta ${number}`}
        placeholder="¿Escribe tu pregunta?"
        value={body}
        onChangeText={(typed) => onChange({ ...question, body: typed })}
      />
      <View style={styles.answers}>
        {answers.map(({ title }, index) => (
          <View key={index} style={styles.line}>
            <Text style={styles.caption}>{`${index + 1}.`}</Text>
            <Field
              label={`Respuesta ${index + 1} de la pregunta ${number}`}
              placeholder="Escribe una respuesta"
              value={title}
              onChangeText={(typed) => changeAnswers(withEntry(answers, index, { title: typed }))}
            />
            <RemoveButton
              label={`Quitar respuesta ${index + 1} de la pregunta ${number}`}
              onPress={() => changeAnswers(withoutEntry(answers, index))}
            />
          </View>
        ))}
        <PillButton
          outlined
          icon="plus"
          label="Agregar respuesta"
          color={ThemeColors.accent}
          onPress={() => changeAnswers([...answers, { title: '' }])}
          style={styles.add}
        />
      </View>
    </View>
  );
}

interface FieldProps {
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
}

/**
 * The label is split off because Input takes it as accessibilityLabel. It names the question and
 * the answer by number, so a screen reader can tell fields with the same placeholder apart.
 */
const Field = ({ label, ...input }: FieldProps) => (
  <Input
    {...input}
    accessibilityLabel={label}
    placeholderTextColor={ThemeColors.grayDark7}
    style={styles.input}
  />
);

const RemoveButton = (tap: { label: string; onPress: () => void }) => (
  <Tap {...tap} style={styles.remove}>
    <FontAwesome name="minus-circle" size={20} color={ThemeColors.red_2} />
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * In the input, minWidth 0 lets it shrink inside its row; marginLeft 'auto' pushes the remove
 * button to the far end, also beside a short caption.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  caption: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  answers: { gap: 8, paddingTop: 8, paddingLeft: 20 },
  input: {
    ...text,
    ...GlobalStyles.hr_xs,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    color: ThemeColors.grayDark2,
  },
  remove: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: 'auto' },
  add: { alignSelf: 'flex-start', marginHorizontal: 0, paddingHorizontal: 16 },
});
