/*
 * Shows a month with the days that have free slots and, below it, the slots of the pressed day,
 * each with a button to reserve it. The slots are read from the store and not asked for here, so
 * they must have been loaded before. The route parameters travel on unchanged: they fill the
 * teacher's head, and the chosen slot is added to them for the reserving screen.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { Card } from '@/ui/cards/Card';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { useSwipe } from '@/ui/hooks/useSwipe';

import { PlatformPage } from '../components/PlatformPage';
import { TeacherHead } from '../components/TeacherHead';
import { platformDate } from '../platformDate';
import type { StateWithZunda } from '../slice';

const { ZUNDA_CREATE_APPOINTMENT_RESERVE, ZUNDA_CREATE_APPOINTMENT_SELECT_TURN } = RouteNames;

/**
 * The month is held as text in this form, which dayjs can read back when a swipe moves it.
 */
const MONTH = 'YYYY-MM';

/** The teacher's free days, and the hours of the one that the user presses. */
export function CreateAppointmentSelectTurn() {
  const booking = useParams(ZUNDA_CREATE_APPOINTMENT_SELECT_TURN);
  const primary_color = useSelector(({ school }: CoreState) => school.primary_color);
  const slots = useSelector(({ zunda }: StateWithZunda) => zunda.disponibility_teachers);
  const [month, setMonth] = useState(() => dayjs().format(MONTH));
  // A swipe gives a number of months to add to the one shown, and dayjs carries the year: December
  // and a step of 1 give January of the next year.
  const swipe = useSwipe((step) => setMonth(dayjs(month).add(step, 'month').format(MONTH)));
  // Moving to another month does not clear this, so the hours of the pressed day stay below the
  // calendar until another day is pressed.
  const [pressed, setPressed] = useState<string>();
  // The coloured days and this comparison both use platformDate(fecha), so a pressed day matches
  // only if the calendar hands it over in that same form. Three slots on one day colour it once,
  // as they share a key in `filled`, but give three rows here.
  const hours = slots.filter(({ fecha }) => platformDate(fecha) === pressed);

  return (
    <PlatformPage title="Calendario">
      <TeacherHead {...booking} />
      <View {...swipe}>
        <Card styles={styles.calendar}>
          <MonthCalendar
            turns
            month={month}
            onMonthChange={setMonth}
            filled={Object.fromEntries(
              slots.map(({ fecha }) => [platformDate(fecha), primary_color]),
            )}
            onDayPress={setPressed}
          />
        </Card>
      </View>
      {hours.length > 0 && (
        <Text accessibilityRole="header" style={styles.heading}>
          Horas disponibles
        </Text>
      )}
      {hours.map((slot) => (
        <View key={slot.CodigoHorario} style={styles.hour}>
          <Text style={styles.text}>{slot.horaInicio}</Text>
          <Tap
            label={`Reservar ${slot.horaInicio}`}
            onPress={() =>
              navigateTo(ZUNDA_CREATE_APPOINTMENT_RESERVE, { ...booking, dataHourSelected: slot })
            }
            style={styles.reserve}
          >
            <Text style={[styles.text, styles.action]}>Reservar</Text>
          </Tap>
        </View>
      ))}
    </PlatformPage>
  );
}

const styles = StyleSheet.create({
  calendar: { padding: 10 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginTop: 20,
    color: ThemeColors.grayDark2,
  },
  hour: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    paddingLeft: 20,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  text: { ...GlobalStyles.ff_roboto, fontSize: 16, color: ThemeColors.grayDark2 },
  reserve: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 20 },
  action: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
