/*
 * Draws one question with either a text field or a choice between the fixed options, depending on
 * `isOpen`, and a comment field below. It keeps no state: values come from `entry`, and each input
 * reports its change to the parent. Choosing 'no', for example, reports `{ answer: 2 }`, the id of
 * the option.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { RadioList } from '@/ui/fields/RadioList';
import { BodyField } from '@/ui/publishing/BodyField';

import { type CheckListEntry, isOpen, OPTIONS } from '../checkList';
import type { CheckListQuestion } from '../types';

interface Props {
  question: CheckListQuestion;
  /** Its place among the questions, from 1. */
  number: number;
  /**
   * Missing as long as nothing was entered; an empty object stands in, and the fields show empty
   * texts.
   */
  entry?: CheckListEntry;
  /**
   * Receives just the field that changed, either `answer` or `comment`. The receiver has to merge
   * it into the entry, since replacing the entry would lose the other field.
   */
  onChange: (change: CheckListEntry) => void;
}

/** A question of the check list, with room for a comment. */
export const CheckListField = ({ question, number, entry = {}, onChange }: Props) => (
  <View style={styles.question}>
    <Text accessibilityRole="header" style={styles.caption}>{`Pregunta ${number}`}</Text>
    <Text style={styles.body}>{question.question}</Text>
    {isOpen(question) ? (
      <BodyField
        short
        caption="Respuesta"
        placeholder="Ingresa tu respuesta"
        autoCorrect={false}
        value={String(entry.answer ?? '')}
        onChangeText={(answer) => onChange({ answer })}
      />
    ) : (
      <RadioList
        label={question.question}
        items={OPTIONS}
        chosen={entry.answer}
        onChoose={(answer) => onChange({ answer })}
      />
    )}
    <BodyField
      short
      caption="Comentario (opcional)"
      placeholder="Ingresa un comentario"
      autoCorrect={false}
      value={entry.comment ?? ''}
      onChangeText={(comment) => onChange({ comment })}
    />
  </View>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  question: { gap: 10 },
  caption: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  body: text,
});
