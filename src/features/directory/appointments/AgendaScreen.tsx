/*
 * Shows the user's appointments for one day under a month calendar with marked days. The paged
 * list treats the day as its search text: `choose` sets the date in the store and asks for page 0,
 * `ask` fetches the page, and the rows are drawn from `held.data` in the store. Other agendas can
 * write to that same state, so on focus the screen compares the held date with its own day and
 * asks again if they differ. Mounting and the start of a new day both lead back to today.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs, today } from '@/core/dates';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { capitalizeFirstLetter } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { ArrowButton } from '@/ui/base/ArrowButton';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useSwipe } from '@/ui/hooks/useSwipe';

import { AgendaRow } from './AgendaRow';
import * as AppointmentsActions from './requests';
import type { Appointment } from './requests';
import type { StateWithAppointments } from './slice';
import { AGENDA } from './useAppointment';
import { useMarkedDays } from './useMarkedDays';

const { DIRECTORY, DIRECTORY_APPOINTMENT_ADD_ATTENDEES, DIRECTORY_APPOINTMENT_LIST } = RouteNames;

/** "Lunes, 2 de Marzo de 2026" */
function named(date: string) {
  // Only the two names come from this pattern list. The word "de" is joined on afterwards, because
  // a bare `d` inside a dayjs pattern is a token for the weekday's number.
  const [day, month] = ['dddd', 'MMMM'].map((name) =>
    capitalizeFirstLetter(dayjs(date).format(name)),
  );
  return `${day}, ${dayjs(date).format('D')} de ${month} de ${dayjs(date).format('YYYY')}`;
}

/** The user's appointments, day by day. */
export function AgendaScreen() {
  const { fromDirectory } = useParams(DIRECTORY_APPOINTMENT_LIST);
  const { appointmentsSetDate, getAppointments, selectAppointment } =
    useActions(AppointmentsActions);
  const held = useSelector(({ appointments }: StateWithAppointments) => appointments);
  const { month, days, turnTo } = useMarkedDays();
  // `step` counts months, and dayjs carries the year over: with `month` at 2026-01, a step of -1
  // turns to 2025-12.
  const swipe = useSwipe((step) => turnTo(dayjs(month).add(step, 'month').format('YYYY-MM')));

  const loaded = useLoaded();
  const ask: AskPage<Appointment> = async (day, page, signal) => {
    // The arguments change places here: the paging hook passes the day first, while the request
    // takes the page first. An answer that `loaded` does not accept becomes `undefined` instead of
    // data.
    const answer = await getAppointments(page, day, signal);
    return loaded(answer, AGENDA) ? answer.data : undefined;
  };
  // The day takes the place of a searched text.
  const pages = usePages(ask, { held });
  useFreshBoard(DIRECTORY_APPOINTMENT_LIST, pages);
  // Date and search are changed together, since `takeBack` takes a difference between `held.date`
  // and `pages.search` as a sign that another agenda has stepped in.
  const choose = useStable((day: string) => {
    appointmentsSetDate(day);
    pages.change(day, 0);
  });
  // The effect below depends on this function. With a new identity on each render it would run
  // again each time and throw the user's chosen day back to today.
  const begin = useStable(() => choose(today()));
  useEffect(begin, [begin]);
  // List and calendar are moved separately: `begin` only changes the day, so on the night from 28
  // February to 1 March `turnTo` is what brings the calendar to March.
  useNewDay(() => {
    begin();
    turnTo(dayjs().format('YYYY-MM'));
  });

  // As long as the search is empty, today stands in for it in the calendar's selection and in the
  // heading.
  const shown = pages.search || today();
  // Over a form that was opened from here, another agenda can have shown another day, or have asked for
  // its own after this one did: the answer to this one was then lost.
  const takeBack = useStable(() => {
    // An open request, a failed one and a foreign date in the store are treated alike: the same
    // day is asked for again from page 0. With an empty search there is no day to take back, and
    // nothing happens.
    const isLost = pages.loading || pages.failed || held.date !== pages.search;
    if (pages.search && isLost) choose(pages.search);
  });
  // Runs on each focus, so also on coming back from a screen opened on top, which does not mount
  // this one again. `useCallback` is needed because `useFocusEffect` repeats its work whenever it
  // is given a new function.
  useFocusEffect(useCallback(() => takeBack(), [takeBack]));
  return (
    <ModuleFrame
      title="Mi Agenda"
      wayBack={fromDirectory ? <BackToDirectory /> : backArrow}
      tab={{ route: DIRECTORY }}
    >
      <BoardList
        pages={pages}
        items={held.data}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <AgendaRow appointment={item} onOpen={() => selectAppointment(item)} />
        )}
        banner={
          <View {...swipe} style={styles.month}>
            <MonthCalendar
              turns
              fillsToday
              month={month}
              onMonthChange={turnTo}
              marks={Object.fromEntries(days.map((day) => [day, [ThemeColors.green_dark]]))}
              selected={shown}
              onDayPress={choose}
            />
            <Text accessibilityRole="header" style={styles.day}>
              {named(shown)}
            </Text>
          </View>
        }
        empty={<NoContent text="No tienes citas pendientes" />}
      />
      <PillButton
        label="Solicitar Nueva Cita"
        onPress={() =>
          navigateTo(DIRECTORY_APPOINTMENT_ADD_ATTENDEES, { is_create_appointment: true })
        }
        style={GlobalStyles.my_10}
      />
    </ModuleFrame>
  );
}

const backArrow = (
  <ArrowButton to="left" label="Volver" color={ThemeColors.grayDark7} onPress={navigateToBack} />
);

/**
 * Does the same as `backArrow`, but names the board it leads to. The `fromDirectory` param decides
 * which of the two is shown.
 */
function BackToDirectory() {
  const { name_plural } = useBoardNames(DIRECTORY);
  return (
    <Tap label={`Volver a ${name_plural}`} onPress={navigateToBack} style={styles.back}>
      <FontAwesome name="angle-left" size={30} color={ThemeColors.accent} />
      <Text style={styles.link}>{name_plural}</Text>
    </Tap>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold };

const styles = StyleSheet.create({
  month: { paddingHorizontal: 15 },
  day: { ...text, ...GlobalStyles.fz_15, marginVertical: 10, color: ThemeColors.grayDark2 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginRight: 15 },
  link: { ...text, ...GlobalStyles.fz_14, color: ThemeColors.accent },
});
