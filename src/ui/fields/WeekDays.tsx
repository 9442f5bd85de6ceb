/*
 * Draws a row of checkboxes, one for each day it is given. The caller owns the selection: a press
 * works out the complete new list and hands it to onChange, and the row changes only when that
 * list comes back as ticked.
 */
import { StyleSheet, Text, View } from 'react-native';

import { locales } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

/**
 * Starts on Monday, so day.name is the index as it stands: 0 gives L and 6 gives D.
 */
const LETTERS = 'LMMJVSD';
const SUNDAY_FIRST = locales.es.dayNames;

/** A day of the week as the school's server lists it for reminders. */
export interface ReminderDay {
  pk: Id;
  /** 0 is Monday. */
  name: number;
}

interface Props {
  days: ReminderDay[];
  ticked: ReminderDay[];
  onChange: (ticked: ReminderDay[]) => void;
}

/** Some days of the week. */
export function WeekDays({ days, ticked, onChange }: Props) {
  // Compares by pk, not by object, so ticked may hold copies of the entries in days.
  const isTicked = (day: ReminderDay) => ticked.some(({ pk }) => pk === day.pk);
  return (
    <View style={styles.days}>
      {days.map((day) => {
        const checked = isTicked(day);
        // The label moves a Monday-first number into the Sunday-first names: 0 becomes 1, and 6
        // becomes 7 % 7 = 0, Sunday. On a press the filter keeps the other days as they were and
        // flips the pressed one: unticked gives false !== true and stays in, ticked gives true !==
        // true and drops out. The result follows the order of days, whatever the order of ticked.
        return (
          <Tap
            key={day.pk}
            label={SUNDAY_FIRST[(day.name + 1) % SUNDAY_FIRST.length]}
            role="checkbox"
            state={{ checked }}
            onPress={() => onChange(days.filter((one) => isTicked(one) !== (one === day)))}
            style={[styles.day, checked && styles.checked]}
          >
            <Text style={[styles.letter, checked && GlobalStyles.color_white]}>
              {LETTERS[day.name]}
            </Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', gap: 4 },
  day: {
    ...GlobalStyles.xy_center,
    ...GlobalStyles.outlined,
    flex: 1,
    maxWidth: 48,
    minHeight: 44,
  },
  checked: { borderColor: ThemeColors.accent, backgroundColor: ThemeColors.accent },
  letter: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
