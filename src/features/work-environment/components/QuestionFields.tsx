/*
 * Edits one question of a survey being drafted: its title and whether it is answered by a scale of
 * faces or by free text. The draft belongs to the parent, and each change hands it a new question
 * object instead of altering the old one. The type decides what is shown, as the scales appear
 * only under 'multiple', where the tick row does the choosing and the faces are mere illustration.
 */
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { TickRow } from '@/ui/fields/TickRow';
import { BodyField } from '@/ui/publishing/BodyField';

import type { DraftQuestion } from '../draft';
import type { QuestionKinds } from '../questionKinds';

import { FaceGrid } from './FaceGrid';
import { OptionButton } from './OptionButton';

interface Props {
  /**
   * Serves both the field's caption and the label of the delete button, which tells the questions
   * apart for a screen reader.
   */
  number: number;
  question: DraftQuestion;
  /** How questions can be answered. */
  kinds: QuestionKinds;
  /**
   * Takes the complete question, which replaces the previous one; nothing needs merging.
   */
  onChange: (question: DraftQuestion) => void;
  onDelete: () => void;
}

/** A question of a new survey, and how it is answered. */
export function QuestionFields({ number, question, kinds, onChange, onDelete }: Props) {
  // For 'multiple' `question_options_id` is the id of the ticked scale, for 'open' it is
  // `kinds.open`. Switching to 'multiple' therefore leaves it out, so that no scale is ticked at
  // first. Pressing 'multiple' again does nothing, since rebuilding the question would lose the
  // scale already chosen.
  const { title, type, question_options_id: chosen } = question;
  // The spread keeps the title and the type, so picking another scale changes nothing but the id.
  const choose = (question_options_id: Id | null) => onChange({ ...question, question_options_id });
  return (
    <View style={styles.question}>
      <View style={styles.head}>
        <View style={GlobalStyles.container}>
          <BodyField
            caption={`Pregunta ${number}`}
            placeholder="Pregunta"
            autoCapitalize="sentences"
            multiline={false}
            value={title}
            onChangeText={(text) => onChange({ ...question, title: text })}
          />
        </View>
        <Tap label={`Quitar pregunta ${number}`} onPress={onDelete} style={styles.delete}>
          <FontAwesome name="minus-square" size={26} color={ThemeColors.red_2} />
        </Tap>
      </View>
      <OptionButton
        label="Respuesta Multiple Opción"
        checked={type === 'multiple'}
        onPress={() => type === 'multiple' || onChange({ title, type: 'multiple' })}
      />
      {type === 'multiple' &&
        kinds.scales.map((scale) => (
          <View key={scale.id}>
            <TickRow
              label={scale.title ?? ''}
              checked={scale.id === chosen}
              onPress={() => choose(scale.id)}
            />
            <FaceGrid scale={scale} />
          </View>
        ))}
      <OptionButton
        label="Respuesta Abierta"
        checked={type === 'open'}
        onPress={() => onChange({ title, type: 'open', question_options_id: kinds.open })}
      />
    </View>
  );
}

/**
 * The delete button's 44 by 48 area gives the 26-unit icon a larger target for the finger.
 */
const styles = StyleSheet.create({
  question: { ...GlobalStyles.border_bottom, gap: 10, paddingBottom: 20 },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  delete: { ...GlobalStyles.xy_center, width: 44, height: 48 },
});
