import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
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
      <View accessibilityRole="radiogroup" accessibilityLabel={question.body}>
        {inOrder(question.answers).map(({ id, title }) => {
          const checked = sameId(id, entry);
          return (
            <Tap
              key={id}
              role="radio"
              state={{ checked }}
              onPress={() => onChange(id)}
              style={styles.answer}
            >
              <FontAwesome
                name={checked ? 'circle' : 'circle-o'}
                size={20}
                color={checked ? ThemeColors.green : ThemeColors.outline}
              />
              <Text style={styles.title}>{title}</Text>
            </Tap>
          );
        })}
      </View>
    )}
  </View>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  question: { gap: 10 },
  caption: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  body: text,
  answer: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  title: { ...text, flex: 1, paddingVertical: 8 },
});
