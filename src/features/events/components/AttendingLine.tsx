/*
 * Draws one sentence with the first few people who will attend and the number of the others. A tap
 * on it opens the guests, or does nothing while the event has no id.
 */
import { StyleSheet, Text } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import type { OpenEvent } from '../slice';

const NAMED = 3;

/** Who will attend, with the way to all the guests. */
export function AttendingLine({ id, receiver = [], receiver_count = 0 }: OpenEvent) {
  // Without a receiver to name there is no line at all, whatever `receiver_count` says.
  if (receiver.length === 0) return null;
  const names = receiver.slice(0, NAMED).map(({ user }) => fullName(user));
  // A count of 8 gives 5 others after the three names. With a count of 3 or less, or none, the
  // result is not positive and that part of the sentence is left out.
  const others = receiver_count - NAMED;
  return (
    <Tap
      onPress={() => id !== undefined && navigateTo(RouteNames.EVENTS_GUEST, { event_id: id })}
      style={styles.line}
    >
      <FontAwesome name="check" size={18} color={ThemeColors.green} />
      <Text style={styles.text}>
        {`${names.join(', ')},`}
        <Text style={styles.strong}>
          {others > 0 && ` y ${others} persona(s) más`}
          {' asistirán'}
        </Text>
      </Text>
    </Tap>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { ...text, flex: 1, color: ThemeColors.grayDark2 },
  strong: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
