/*
 * Draws a tappable card for one person, with the name, a detail line, the date of the last
 * questionnaire and the state of today. Whether today is done comes from poll_covid_complete_today
 * and not from comparing dates here. The card can be tapped in either case, so refusing a second
 * questionnaire is left to whoever supplies onPress.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import type { HealthSurveyStatus } from '@/core/session/types';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import { dayStates, resultOf } from '../dayState';

interface Props {
  /**
   * The names are optional additions to the status, which lets the same card take both the user's
   * own profile and a child.
   */
  person: HealthSurveyStatus & { first_name?: string; last_name?: string };
  detail: string;
  onPress: () => void;
}

/** Somebody for whom the questionnaire is answered, and how it stands today. */
export function SurveyCard({ person, detail, onPress }: Props) {
  const { poll_covid_complete_today: isDone, date_last_poll: last } = person;
  // The flag has to be tested first, because resultOf knows no unanswered state: for somebody
  // without can_assist and is_awareness it would return cannotAttend.
  const { text } = dayStates[isDone ? resultOf(person) : 'unanswered'];
  return (
    <Tap onPress={onPress} style={styles.card}>
      <View style={[styles.block, isDone && styles.done]}>
        <FontAwesome name="shield" size={40} color={ThemeColors.white} />
      </View>
      <View style={styles.words}>
        <Text style={styles.name}>{fullName(person)}</Text>
        {Boolean(detail) && <Text style={styles.text}>{detail}</Text>}
        <View style={styles.rule} />
        <Text style={styles.text}>
          {`Última encuesta: ${last ? dayjs(last).format('YYYY-MM-D') : ''}`}
        </Text>
        <Text style={[styles.text, GlobalStyles.fw_bold]}>{isDone ? text : `Estado: ${text}`}</Text>
      </View>
    </Tap>
  );
}

/**
 * In the card's style array done stands after block, so its grey replaces the green once today's
 * questionnaire is complete. Before that the array holds a falsy entry, which React Native
 * ignores.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, flexDirection: 'row' },
  block: {
    ...GlobalStyles.brleft_10,
    ...GlobalStyles.xy_center,
    width: 80,
    backgroundColor: ThemeColors.green,
  },
  done: { backgroundColor: ThemeColors.grayDark4 },
  words: { flex: 1, gap: 4, padding: 15 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  rule: { ...GlobalStyles.hr_xs, paddingVertical: 0, marginVertical: 2 },
});
