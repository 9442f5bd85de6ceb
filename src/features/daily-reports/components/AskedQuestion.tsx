/*
 * Draws a question with the controls that fit its type: a text field, three faces or a set of
 * pictures. No answer is kept here: each control shows what the question holds and sends its edit
 * through change, and the new value shows once the parent passes the question back. Open questions
 * have no observation field; the other types do.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BodyField } from '@/ui/publishing/BodyField';

import type { AskedQuestion as Question } from '../answers';
import type { Face } from '../types';

import { ChosenFace, faceIcons, OptionPicture, QuestionCard, questionStyles } from './QuestionCard';

interface Props {
  question: Question;
  /**
   * Gets only the fields that were edited, so the receiver must merge them into the question and
   * not replace it.
   */
  change: (answer: Partial<Question>) => void;
}

/**
 * The order here is the order of the buttons. The word is both the label of the button and the
 * text shown for the chosen face.
 */
const FACES: [Face, string][] = [
  ['yes', 'SI'],
  ['regular', 'REGULAR'],
  ['no', 'NO'],
];

/** A question of the form, to be answered. */
export function AskedQuestion({ question, change }: Props) {
  // The empty defaults are for display only. An untouched question keeps response undefined, which
  // sentAnswers leaves out, while a text written and then erased is '' and is still sent.
  const { body, question_type, response = '', observation = '' } = question;
  if (question_type === 'open_answer')
    return (
      <QuestionCard title={body}>
        <BodyField
          short
          caption="Respuesta"
          accessibilityLabel={`Respuesta: ${body}`}
          placeholder="Escribir..."
          value={response}
          onChangeText={(text) => change({ response: text })}
        />
      </QuestionCard>
    );
  // Any type other than open_answer and unique_answer ends in OptionChoice.
  return (
    <QuestionCard title={body}>
      {question_type === 'unique_answer' ? (
        <FaceChoice question={question} change={change} />
      ) : (
        <OptionChoice question={question} change={change} />
      )}
      <BodyField
        short
        caption="Observación"
        accessibilityLabel={`Observación: ${body}`}
        value={observation}
        onChangeText={(text) => change({ observation: text })}
      />
    </QuestionCard>
  );
}

function FaceChoice({ question, change }: Props) {
  // With no answer yet, the large face is left out and the find below gives undefined, so the text
  // stays empty.
  const { answer } = question;
  return (
    <View style={questionStyles.face}>
      {answer && <ChosenFace question={question} face={answer} />}
      <Text style={styles.answer}>{FACES.find(([face]) => face === answer)?.[1]}</Text>
      <View style={styles.faces}>
        {FACES.map(([face, name]) => (
          <Tap
            key={face}
            label={name}
            role="radio"
            state={{ checked: face === answer }}
            // Another press takes the answer back.
            onPress={() => change({ answer: face === answer ? null : face })}
            style={styles.face}
          >
            <FontAwesome name={faceIcons[face]} size={22} color={ThemeColors.grayDark7} />
          </Tap>
        ))}
      </View>
    </View>
  );
}

function OptionChoice({ question: { options = [] }, change }: Props) {
  // Options are told apart by their place, and the whole list is sent because change replaces the
  // field options. With answers false, false, true, flip(1) sends false, true, true; the options
  // that were not pressed stay the same objects.
  const flip = (place: number) =>
    change({
      options: options.map((option, index) =>
        index === place ? { ...option, answer: !option.answer } : option,
      ),
    });
  return (
    <View style={questionStyles.options}>
      {options.map((option, index) => (
        <Tap
          key={index}
          label={option.title}
          role="checkbox"
          state={{ checked: option.answer === true }}
          onPress={() => flip(index)}
          style={questionStyles.option}
        >
          <OptionPicture {...option} />
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answer: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  faces: { flexDirection: 'row', gap: 20 },
  face: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
