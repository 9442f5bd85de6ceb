/*
 * Shows a window with the result of the questionnaire: an icon, a colour and a caption for the
 * outcome, and below them a text of the school. The look comes from a fixed table, while the text
 * is fetched by its number, so the outcome can be seen before the text is there. The window does
 * not hide itself; closing it in either way calls `onClose`, and the caller has to take it away.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { useAnswer } from '@/ui/hooks/useLoad';
import { ScreenModal } from '@/ui/windows/ScreenModal';

import { AWARENESS_COLOR } from '../dayState';
import * as HealthActions from '../requests';
import type { Outcome } from '../survey';

/**
 * `as const` keeps the icons' names as literal types; as plain strings they would not fit a `name`
 * that takes only known icons.
 */
const cards = {
  canAttend: { icon: 'check-circle', color: ThemeColors.green_2, caption: 'Si puede asistir:' },
  awareness: { icon: 'exclamation-circle', color: AWARENESS_COLOR, caption: 'A conciencia:' },
  cannotAttend: { icon: 'times-circle', color: ThemeColors.red_2, caption: 'No puede asistir:' },
} as const;

interface Props {
  title: string;
  reached: Outcome;
  /** Which of the school's messages explains it. */
  message: number;
  onClose: () => void;
}

/** Tells what the answers mean for today. */
export function OutcomeWindow({ title, reached, message, onClose }: Props) {
  const { getSurveyMessage } = useActions(HealthActions);
  // Another number makes a new request function, while the same number keeps it between renders.
  const { data } = useAnswer(
    useCallback(() => getSurveyMessage(message), [getSurveyMessage, message]),
  );
  // Any outcome besides the two named ones gets the card of `cannotAttend`. An outcome without an
  // entry in the table thus shows the strictest card instead of failing on a missing one.
  const { icon, color, caption } =
    cards[reached === 'canAttend' || reached === 'awareness' ? reached : 'cannotAttend'];
  // The waiting text stays as long as there is no body, even after a failed request; icon and
  // caption do not depend on it.
  return (
    <ScreenModal transparent label={caption} animationType="fade" onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <Tap onPress={onClose} style={styles.close}>
          <Text style={styles.closeText}>{GLOBAL_STRS.CLOSE}</Text>
        </Tap>
        <View style={styles.card}>
          <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
            {title}
          </Text>
          <FontAwesome name={icon} size={90} color={color} />
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{caption}</Text>
          <Text style={styles.text}>{data?.body ?? 'Espere por favor, cargando estado...'}</Text>
        </View>
      </View>
    </ScreenModal>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_15, ...GlobalStyles.text_center };

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 25,
    backgroundColor: ThemeColors.black80,
  },
  close: { alignSelf: 'flex-end', padding: 12 },
  closeText: { ...text, color: ThemeColors.white },
  card: {
    alignItems: 'center',
    gap: 15,
    padding: 25,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  text: { ...text, color: ThemeColors.grayDark2 },
});
