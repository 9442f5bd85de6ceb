/*
 * Shows one event with its name, beginning and place, and a button that copies it into the
 * device's calendar. The times are worked out from the item at each render, and the end falls back
 * on the beginning. useBusy runs the copying and gives the flag that swaps the icon for a spinner.
 * The alert of success follows only when addedToCalendar answers with a truthy value.
 */
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { addedToCalendar, CALENDAR } from '@/core/deviceCalendar';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';

import { beginningOf } from '../months';
import type { ScheduleItem } from '../requests';

const NAME = 'Evento';

/** An entry of the school's calendar, which the user can take over into the device's own. */
export function ScheduleRow({ item }: { item: ScheduleItem }) {
  // The defaults stand in for undefined fields. An empty place hides its line in the row, yet it
  // still goes to the device as an empty text.
  const { summary = '', location = '', description = '', end } = item;
  // An item without a start would give an invalid date here. ScheduleScreen passes none, because
  // scheduleOf keeps only items whose beginning formats to the month shown.
  const start = beginningOf(item);
  // Without an end the event gets no length: one that begins at 10:00 is also entered as ending at
  // 10:00.
  const ending = end?.dateTime ? dayjs(end.dateTime) : start;
  const [busy, add] = useBusy(async () => {
    const entry = { title: summary, location, notes: description };
    // The dayjs values become plain Date objects for the device's calendar.
    const times = { start: start.toDate(), end: ending.toDate() };
    if (await addedToCalendar({ ...entry, ...times }, NAME))
      showAlert(CALENDAR, `${NAME} agregado a mi calendario`);
  });
  return (
    <View style={styles.row}>
      <View style={GlobalStyles.container}>
        <Text style={styles.title}>{summary}</Text>
        <Text style={styles.text}>{start.format('dddd DD [de] MMMM, hh:mm a')}</Text>
        {Boolean(location) && <Text style={styles.text}>{location}</Text>}
      </View>
      <Tap
        label={`Agregar a mi calendario: ${summary}`}
        state={{ busy }}
        onPress={add}
        style={styles.button}
      >
        {busy ? (
          <Spinner />
        ) : (
          <FontAwesome name="calendar-plus-o" size={22} color={ThemeColors.accent} />
        )}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, minHeight: 70 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  button: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
