/*
 * Shows one question with its input and passes what is entered straight up. isOpen decides between
 * a text field and a list of choices, and both report through the same onChange. The entry is held
 * by the parent, so an answer given before shows again when it is passed in.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { RadioList } from '@/ui/fields/RadioList';
import { BodyField } from '@/ui/publishing/BodyField';

import { isOpen } from '../answers';
import type { PollOption, PollQuestion } from '../requests';

interface Props {
  question: PollQuestion;
  /** Its place among the questions, from 1. */
  number: number;
  /** The typed text, or the id of the chosen answer. */
  entry: string | Id;
  onChange: (entry: string | Id) => void;
}

/**
 * Sorts a copy, because sort works in place and the array belongs to the poll. Ids are compared as
 * numbers: as text, '10' would come before '9'. A question without answers gives an empty list.
 */
const inOrder = (answers: PollOption[] = []) =>
  [...answers].sort((one, other) => Number(one.id) - Number(other.id));

/** A question of a poll, with the way to answer it. */
export const QuestionField = ({ question, number, entry, onChange }: Props) => (
  <View style={styles.question}>
    <Text accessibilityRole="header" style={styles.caption}>{`Pregunta ${number}`}</Text>
    <Text style={styles.body}>{question.body}</Text>
    {isOpen(question) ? (
      <BodyField
        caption="Respuesta"
        placeholder="Ingresa tu respuesta"
        autoCorrect={false}
        value={String(entry)}
        onChangeText={onChange}
      />
    ) : (
      <RadioList
        label={question.body}
        items={inOrder(question.answers)}
        chosen={entry}
        onChoose={onChange}
      />
    )}
  </View>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  question: { gap: 10 },
  caption: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  body: text,
});
