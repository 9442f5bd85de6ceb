/*
 * Compares the chosen users' attention hours with the current time and renders a warning that
 * lists those who are away, each with the hours in question. It keeps no state: the list is worked
 * out anew on each render, from the users passed in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { missedHours } from '@/core/audience';
import { dayjs, timeOfDay } from '@/core/dates';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

/** Warns that some of the chosen users do not answer at this hour, and says when they do. */
export function AttentionNotice({ users }: { users: FoundUser[] }) {
  // The clock is read once per render, in 24-hour form such as "09:05", so an open notice does not
  // change by itself when an hour begins or ends.
  const now = dayjs().format('HH:mm');
  // `missedHours` gives an empty list for a user who needs no warning, and those users drop out
  // here.
  const absent = users
    .map((user) => ({ user, hours: missedHours(user, now) }))
    .filter(({ hours }) => hours.length > 0);
  if (absent.length === 0) return null;
  return (
    <View accessibilityRole="alert" style={styles.bar}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>
        Un destinatario no esta en horario de atención
      </Text>
      {absent.map(({ user, hours }) => (
        <View key={user.id}>
          <Text style={[styles.text, GlobalStyles.fw_medium]}>{user.username}</Text>
          <Text style={styles.text}>Horario de atención</Text>
          {hours.map(({ start, end }) => (
            <Text key={start} style={styles.text}>
              {timeOfDay(start)} - {timeOfDay(end)}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, padding: 15, backgroundColor: ThemeColors.grayLight4 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
