/*
 * Draws one question with the input that suits its type and keeps nothing itself: values come in
 * through `entry` and go out through `onChange`. A type other than 'multichoice' or 'open' shows
 * only the question's text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BodyField } from '@/ui/publishing/BodyField';

import type { Entry } from '../answers';
import type { SurveyQuestion } from '../requests';

import { FaceGrid } from './FaceGrid';

/**
 * Limits only the comment under the faces; the text of an open answer has no maximum here.
 */
const LONGEST_COMMENT = 150;

interface Props {
  /**
   * A multichoice question that comes without `options` shows no faces, only the comment field.
   */
  question: SurveyQuestion;
  entry: Entry;
  /**
   * Gets just the field that changed, such as { answer: 3 } or { comment: 'Bien' }. The parent
   * must merge it into the existing entry, otherwise choosing a face would drop the comment.
   */
  onChange: (entry: Entry) => void;
}

/** A question with its faces, and room for a comment; or with room for a text. */
export const QuestionCard = ({
  question: { question, question_type, options = [] },
  entry: { answer, comment = '' },
  onChange,
}: Props) => (
  <View style={styles.card}>
    <Text style={styles.question}>{question}</Text>
    {question_type === 'multichoice' && (
      <>
        {options.map((scale, index) => (
          <FaceGrid
            key={index}
            scale={scale}
            chosen={answer}
            onChoose={(number) => onChange({ answer: number })}
          />
        ))}
        <BodyField
          caption="Comentario"
          accessibilityLabel={`Comentario: ${question}`}
          placeholder="Opcional"
          autoCapitalize="sentences"
          short
          counted
          maxLength={LONGEST_COMMENT}
          value={comment}
          onChangeText={(text) => onChange({ comment: text })}
        />
      </>
    )}
    {question_type === 'open' && (
      <BodyField
        caption="Respuesta"
        accessibilityLabel={`Respuesta: ${question}`}
        autoCapitalize="sentences"
        short
        value={String(answer ?? '')}
        onChangeText={(text) => onChange({ answer: text })}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, gap: 14, padding: 15 },
  question: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
