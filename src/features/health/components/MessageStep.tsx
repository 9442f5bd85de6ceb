/*
 * Draws a step with a title, a text, an optional link and question, and a row of buttons. What the
 * buttons do is up to the caller, who passes labels with their handlers. As long as there is no
 * message, the same layout shows a waiting text, and the buttons can already be pressed.
 */
import { StyleSheet, Text, View } from 'react-native';

import { openLink } from '@/core/alerts';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import type { HealthSurveyMessage } from '../requests';

/**
 * Stands for the title and for the body, each on its own, when the message or that field is
 * `undefined`. An empty text counts as given and is shown empty.
 */
const WAITING = 'Cargando, Espere por favor';

/**
 * The buttons appear in the order of the object's keys, and all after the first are outlined.
 * Labels that are whole numbers would break this, as JavaScript puts such keys first.
 */
interface Props {
  message?: HealthSurveyMessage;
  /** What the user answers with one of the buttons. */
  question?: string;
  /** The buttons by their labels; the first one leads on. */
  answers: Record<string, () => void>;
}

/** A text of the school that the user reads before the questionnaire. */
export const MessageStep = ({
  message: { title = WAITING, body = WAITING, link } = {},
  question,
  answers,
}: Props) => (
  <>
    <FontAwesome name="shield" size={90} color={ThemeColors.green} style={styles.icon} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.body}>{body}</Text>
    {link && (
      <Tap role="link" onPress={() => openLink(link)} style={styles.link}>
        <Text style={styles.linkText}>Fuente médica</Text>
      </Tap>
    )}
    {question && <Text style={styles.question}>{question}</Text>}
    <View style={styles.answers}>
      {Object.entries(answers).map(([label, onPress], index) => (
        <PillButton
          key={label}
          label={label}
          outlined={index > 0}
          onPress={onPress}
          style={styles.answer}
        />
      ))}
    </View>
  </>
);

/**
 * Has to be spread before the other entries of a style: in `title`, `fz_18` and the accent colour
 * win because they come later.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginTop: 10 },
  title: {
    ...text,
    ...GlobalStyles.fz_18,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.accent,
  },
  body: { ...text, textAlign: 'justify' },
  link: { ...GlobalStyles.xy_center, minHeight: 44 },
  linkText: { ...text, color: ThemeColors.accent, textDecorationLine: 'underline' },
  question: { ...text, ...GlobalStyles.fw_bold, ...GlobalStyles.text_center },
  answers: { flexDirection: 'row', gap: 10 },
  answer: { flex: 1, marginHorizontal: 0 },
});
