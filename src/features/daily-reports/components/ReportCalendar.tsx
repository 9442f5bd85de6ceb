/*
 * Draws the months that reportMonths makes out of the reports, each as a row of round days that
 * wraps. A day with a report can be pressed and hands that report to open; a day without one is
 * only a labelled mark. Whether a report was seen is asked of the parent at each drawing, so the
 * colours follow the parent's state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { textCapitalize } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { lettersOn } from '@/ui/base/lettersOn';
import { Tap } from '@/ui/base/Tap';

import { reportMonths } from '../months';
import type { DailyReport } from '../types';

interface Props {
  reports: DailyReport[];
  /**
   * Decides both the colour and the spoken label of a day, so the two cannot disagree within one
   * drawing.
   */
  isViewed: (report: DailyReport) => boolean;
  open: (report: DailyReport) => void;
  /** The way to the months before. */
  more: ReactNode;
}

/** The days of each month that has reports: seen, new, and those on which none was written. */
export function ReportCalendar({ reports, isViewed, open, more }: Props) {
  const months = reportMonths(reports);
  // With no months there is no first one to put it under, so the way to earlier months stands
  // alone; otherwise a user without recent reports could not reach the older ones.
  if (!months.length) return more;
  // The extra content goes under the month at place 0 only, so the order that reportMonths gives
  // decides where it appears. Day numbers repeat from month to month, but as keys they only need
  // to differ within their own month.
  return months.map(({ key, name, days }, place) => (
    <View key={key}>
      <Text accessibilityRole="header" style={styles.month}>
        {textCapitalize(name)}
      </Text>
      <View style={styles.days}>
        {days.map(({ day, report }) =>
          report ? (
            <Tap
              key={day}
              label={`${day} de ${name}: ${isViewed(report) ? 'visto' : 'sin ver'}`}
              onPress={() => open(report)}
              style={styles.place}
            >
              <Day
                day={day}
                color={isViewed(report) ? ThemeColors.grayLight4 : ThemeColors.green}
                hasReport
              />
            </Tap>
          ) : (
            <View
              key={day}
              accessible
              accessibilityRole="image"
              accessibilityLabel={`${day} de ${name}: sin reporte`}
              style={styles.place}
            >
              <Day day={day} color={ThemeColors.red} />
            </View>
          ),
        )}
      </View>
      {place === 0 && more}
    </View>
  ));
}

interface DayProps {
  day: number;
  color: string;
  /** The colours alone do not tell everybody where there is something to read. */
  hasReport?: boolean;
}

/**
 * The letters and the icon take their colour from the background through lettersOn, so a new day
 * colour needs no matching text colour here.
 */
const Day = ({ day, color, hasReport }: DayProps) => (
  <View style={[styles.day, { backgroundColor: color }]}>
    <Text style={[styles.number, { color: lettersOn(color) }]}>{day}</Text>
    {hasReport && <FontAwesome name="file-text-o" size={11} color={lettersOn(color)} />}
  </View>
);

/**
 * The place to press is 44 wide while the circle is 42; its radius of 21 is half of that, which
 * makes it round.
 */
const styles = StyleSheet.create({
  month: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginBottom: 8,
    color: ThemeColors.grayDark2,
  },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  place: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  day: { ...GlobalStyles.xy_center, width: 42, height: 42, borderRadius: 21 },
  number: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14 },
});
