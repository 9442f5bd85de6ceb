import type { ComponentProps, ReactNode } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
// The package's index would bring its agenda too, and three times as much code.
import Calendar from 'react-native-calendars/src/calendar';
import XDate from 'xdate';

import { dayjs, locales, today } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';

import { ArrowButton } from '../base/ArrowButton';
import { GlobalStyles } from '../base/GlobalStyles';
import { lettersOn } from '../base/lettersOn';
import { Tap } from '../base/Tap';

interface Props {
  /** The colours of each day that has some; days are "YYYY-MM-DD". */
  marks?: Record<string, string[]>;
  /** The colour that fills each day of a choice of days. */
  filled?: Record<string, string>;
  /** What the colours say of a day, for a screen reader. */
  markName?: string;
  /** One day or several. */
  selected?: string | string[];
  /** Today stands out in place of the selected day, which the page names in words. */
  fillsToday?: boolean;
  /** The user can turn to other months. */
  turns?: boolean;
  /** The month in view, as "YYYY-MM", for a page that turns it with a finger. */
  month?: string;
  onMonthChange?: (month: string) => void;
  /** Without it the days only show the month. */
  onDayPress?: (day: string) => void;
}

type CalendarProps = ComponentProps<typeof Calendar>;
type DayProps = ComponentProps<NonNullable<CalendarProps['dayComponent']>>;

Object.assign(XDate.locales, locales);
XDate.defaultLocale = 'es';

const MONDAY = 1;
const { dayNamesShort } = locales.es;
const weekdays = [...dayNamesShort.slice(MONDAY), ...dayNamesShort.slice(0, MONDAY)];

interface HeaderProps {
  month: { toString: (pattern: string) => string };
  /** Turns to the month that lies so many months ahead. */
  addMonth: (count: number) => void;
}

interface MonthProps extends Pick<HeaderProps, 'month'> {
  pattern?: string;
  children?: ReactNode;
}

/** The calendar's own header hides the month from screen readers and lets them turn the page. */
const Header = ({ month, pattern = 'MMMM yyyy', children }: MonthProps) => (
  <View>
    <View style={GlobalStyles.y_center}>
      <Text accessibilityRole="header" style={styles.month}>
        {month.toString(pattern)}
      </Text>
      {children}
    </View>
    <View style={styles.weekdays}>
      {weekdays.map((name) => (
        <Text key={name} style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
  </View>
);

const TurningHeader = ({ month, pattern, addMonth }: HeaderProps & MonthProps) => (
  <Header month={month} pattern={pattern}>
    <View style={styles.arrows}>
      <ArrowButton
        to="left"
        label="Mes anterior"
        color={ThemeColors.accent}
        onPress={() => addMonth(-1)}
      />
      <ArrowButton
        to="right"
        label="Mes siguiente"
        color={ThemeColors.accent}
        onPress={() => addMonth(1)}
      />
    </View>
  </Header>
);

/** A keyboard and a mouse turn the months that a finger would swipe. */
const SwipedHeader = Platform.OS === 'web' ? TurningHeader : Header;
const MonthNameHeader = (header: HeaderProps) => <SwipedHeader {...header} pattern="MMMM" />;
const TurningNameHeader = (header: HeaderProps) => <TurningHeader {...header} pattern="MMMM" />;

const headerOf = (turns: boolean, isNamed: boolean) =>
  isNamed ? (turns ? TurningNameHeader : MonthNameHeader) : turns ? TurningHeader : Header;

const PlainDay = ({ date }: DayProps) => (
  <View style={styles.day}>
    <View style={[styles.circle, date?.dateString === today() && styles.today]}>
      <Text style={styles.number}>{date?.day}</Text>
    </View>
  </View>
);

interface ChoosableDayProps extends DayProps {
  role: 'radio' | 'checkbox';
  fillsToday?: boolean;
}

/** The calendar's own day is too small for a finger and speaks English to a screen reader. */
function Day({ date, marking, onPress, role, fillsToday = false }: ChoosableDayProps) {
  if (!date) return null;
  const { selected = false, selectedColor, periods = [] } = marking ?? {};
  const name = dayjs(date.dateString).format('dddd D [de] MMMM [de] YYYY');
  const isToday = date.dateString === today();
  const [isFilled, isFramed] = fillsToday ? [isToday, selected] : [selected, isToday];
  return (
    <Tap
      label={periods.length > 0 || selectedColor ? `${name}, ${marking?.accessibilityLabel}` : name}
      role={role}
      state={{ checked: selected }}
      onPress={() => onPress?.(date)}
      style={styles.day}
    >
      <View
        style={[
          styles.circle,
          isFramed && styles.today,
          isFilled && styles.selected,
          selectedColor && { backgroundColor: selectedColor },
        ]}
      >
        <Text
          style={[
            styles.number,
            isFilled && styles.selectedNumber,
            selectedColor && { color: lettersOn(selectedColor) },
          ]}
        >
          {date.day}
        </Text>
      </View>
      {periods.map(({ color }, index) => (
        <View key={index} style={[styles.period, { backgroundColor: color }]} />
      ))}
    </Tap>
  );
}

const OnlyDay = (day: DayProps) => <Day {...day} role="radio" />;
const OnlyDayBesideToday = (day: DayProps) => <Day {...day} role="radio" fillsToday />;
const OneOfDays = (day: DayProps) => <Day {...day} role="checkbox" />;

/** The present month with a coloured line for each thing that a day holds. */
export function MonthCalendar({
  marks = {},
  filled = {},
  markName = 'con contenido',
  selected,
  fillsToday = false,
  turns = false,
  month,
  onMonthChange,
  onDayPress,
}: Props) {
  const severalDays = Array.isArray(selected);
  const role = severalDays ? 'group' : 'radiogroup';
  const OneDay = fillsToday ? OnlyDayBesideToday : OnlyDay;
  const ChoosableDay = severalDays ? OneOfDays : OneDay;
  const chosen = [selected ?? []].flat();
  const days = new Set([...Object.keys(marks), ...Object.keys(filled), ...chosen]);
  const markedDates = Object.fromEntries(
    Array.from(days, (day) => {
      const periods = (marks[day] ?? []).map((color) => ({
        color,
        startingDay: true,
        endingDay: true,
      }));
      const marking = { selected: chosen.includes(day), selectedColor: filled[day], periods };
      return [day, { ...marking, accessibilityLabel: markName }];
    }),
  );
  return (
    <View role={onDayPress ? role : 'group'} accessibilityLabel="Días del mes">
      <Calendar
        initialDate={month ? `${month}-01` : today()}
        markingType="multi-period"
        markedDates={markedDates}
        firstDay={MONDAY}
        hideExtraDays
        onMonthChange={({ dateString }) => onMonthChange?.(dateString.slice(0, 'YYYY-MM'.length))}
        customHeader={headerOf(turns, month !== undefined)}
        dayComponent={onDayPress ? ChoosableDay : PlainDay}
        onDayPress={({ dateString }) => onDayPress?.(dateString)}
        theme={{ weekVerticalMargin: 2 }}
      />
    </View>
  );
}

const text = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.text_center,
  color: ThemeColors.grayDark2,
};

const styles = StyleSheet.create({
  month: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold, paddingVertical: 12 },
  arrows: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  weekdays: { flexDirection: 'row', paddingBottom: 6 },
  weekday: { ...text, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark7 },
  day: { alignSelf: 'stretch', alignItems: 'center', gap: 2, minHeight: 44, paddingVertical: 4 },
  circle: { ...GlobalStyles.xy_center, width: 32, height: 32, borderRadius: 16 },
  today: { borderWidth: 1, borderColor: ThemeColors.accent },
  selected: { backgroundColor: ThemeColors.accent },
  number: { ...text, ...GlobalStyles.fz_16 },
  selectedNumber: { ...GlobalStyles.fw_bold, color: ThemeColors.white },
  period: { alignSelf: 'stretch', height: 4, marginHorizontal: 4, borderRadius: 2 },
});
