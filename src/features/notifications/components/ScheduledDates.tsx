/*
 * Edits the list of sending moments through a calendar, one row per moment and a single shared
 * picker. The moments and the common time belong to the `dates` prop; only the state of the picker
 * is kept here. Opening the picker records what is being picked and, from a row, which line;
 * confirming sends the result to the matching function and closes it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { ScreenDateTimePicker } from '@/ui/fields/ScreenDateTimePicker';
import { ChoiceRow } from '@/ui/publishing/ChoiceRow';
import { MomentRow } from '@/ui/publishing/MomentRow';
import { ScheduleButton } from '@/ui/publishing/ScheduleButton';
import { atTime, onDay } from '@/ui/publishing/useSchedule';

import type { Dates } from '../useDates';

/** What the open picker changes: a day or time of the list, or the time for the calendar's days. */
type Picking = 'date' | 'time' | 'dayTime';

/** Chooses the moments at which a notification is sent: a tap on a day adds one. */
export function ScheduledDates({ dates: choice }: { dates: Dates }) {
  const { dates, time, setTime, add, change, remove } = choice;
  // Undefined means that the picker is closed, so one value holds both its visibility and its
  // purpose.
  const [picking, setPicking] = useState<Picking>();
  /** The line of the list that was touched last. */
  const [place, setPlace] = useState(0);
  // Undefined when the list is empty or has become shorter: with `place` at 1 and a single moment
  // left, there is no entry to change. The picker then starts from `time`.
  const edited = dates[place];

  // Both values are set in the same event, so the picker appears already showing the moment of the
  // pressed row.
  const edit = (index: number, part: Picking) => {
    setPlace(index);
    setPicking(part);
  };
  // The order of the tests matters. The common time comes first because it concerns no line; next,
  // a pick without an entry to change is added; only then is a line replaced. In that last case
  // `picking` tells whether the day or the time of the old moment gives way to the picked one.
  const store = (picked: Date) => {
    if (picking === 'dayTime') setTime(picked);
    else if (!edited) add(picked);
    else change(place, picking === 'date' ? onDay(edited, picked) : atTime(edited, picked));
    // Comes last because the branches above still need to know what was being picked.
    setPicking(undefined);
  };

  return (
    <View style={styles.page}>
      <ScheduleButton onPress={() => setPicking('date')} />
      <ChoiceRow
        text={`Hora: ${time.format('hh:mm a')}`}
        icon={<FontAwesome name="clock-o" size={20} color={ThemeColors.green} />}
        onPress={() => setPicking('dayTime')}
      />
      <MonthCalendar
        turns
        selected={dates.map((date) => date.format('YYYY-MM-DD'))}
        onDayPress={add}
      />
      {dates.map((date, index) => (
        <MomentRow
          key={index}
          moment={date}
          onPressDate={() => edit(index, 'date')}
          onPressTime={() => edit(index, 'time')}
        >
          <Tap
            label={`Quitar ${date.format('YYYY-MM-DD hh:mm a')}`}
            onPress={() => remove(index)}
            style={styles.remove}
          >
            <FontAwesome name="trash" size={22} color={ThemeColors.green} />
          </Tap>
        </MomentRow>
      ))}
      <ScreenDateTimePicker
        mode={picking === 'date' ? 'date' : 'time'}
        value={(picking === 'dayTime' ? time : (edited ?? time)).toDate()}
        visible={picking !== undefined}
        onConfirm={store}
        onCancel={() => setPicking(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  remove: { ...GlobalStyles.xy_center, width: 44 },
});
