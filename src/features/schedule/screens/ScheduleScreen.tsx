/*
 * Shows one month of the school's calendar and, below it, the events that begin in that month. The
 * events are read from the store, which the slice fills when getSchedule succeeds, so those
 * already held show while newer ones load. The month is local state and changes by a swipe, by the
 * calendar itself or on a new day; that only filters the held events again and asks the server for
 * nothing. usePages drives loading, refreshing and retrying, although the whole list is a single
 * page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Refreshable } from '@/ui/base/Refreshable';
import { useFreshBoard } from '@/ui/board/useBoard';
import { Card } from '@/ui/cards/Card';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useSwipe } from '@/ui/hooks/useSwipe';

import { ScheduleRow } from '../components/ScheduleRow';
import { scheduleOf } from '../months';
import * as ScheduleActions from '../requests';
import type { StateWithSchedule } from '../slice';

const TITLE = 'Cronograma';
/**
 * Must match the format that scheduleOf compares with, as the months are compared as text; with
 * any other form no event would be found.
 */
const MONTH = 'YYYY-MM';

/** The school's calendar, month by month; what the device holds of it shows until the newest is there. */
export function ScheduleScreen() {
  const { getSchedule } = useActions(ScheduleActions);
  const { data } = useSelector((state: StateWithSchedule) => state.events_school_google_calendar);
  const [month, setMonth] = useState(() => dayjs().format(MONTH));
  // Brings the current month back when a new day comes, even if the user had moved to another one.
  useNewDay(() => setMonth(dayjs().format(MONTH)));
  // The step is a number of months and dayjs carries the year: a step of 1 from December gives
  // January of the next year.
  const swipe = useSwipe((step) => setMonth(dayjs(month).add(step, 'month').format(MONTH)));
  const popup = useSchoolPopup(RouteNames.SCHEDULE);

  const loaded = useLoaded();
  // A failed answer gives undefined instead of a page. The events of a good one reach the rows
  // through the store and not through the page returned here.
  const ask = async () => {
    const answer = await getSchedule();
    return loaded(answer, TITLE, 'No se ha podido cargar los eventos')
      ? onlyPage(answer.data)
      : undefined;
  };
  // Starts the pages off with the events that the store already holds.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(RouteNames.SCHEDULE, pages);

  // An event belongs to the month in which it begins, so one that runs over into the next month is
  // listed once.
  const items = scheduleOf(month, data);
  // The notice of no content waits until loading has ended without a failure, and the loading
  // state is passed on only while the store holds no events at all. An empty month therefore shows
  // neither during a refresh if other months have events.
  return (
    <ModuleFrame title={TITLE} tab={{ route: RouteNames.SCHEDULE }}>
      <Refreshable onRefresh={pages.loadFirst} contentStyle={styles.page}>
        <View {...swipe}>
          <Card styles={styles.month}>
            <MonthCalendar month={month} onMonthChange={setMonth} />
          </Card>
        </View>
        {items.map((item) => (
          <ScheduleRow key={item.id} item={item} />
        ))}
        {items.length === 0 && !pages.loading && !pages.failed && <NoContent />}
        <ConnectionErrorView
          loading={pages.loading && data.length === 0}
          show={pages.failed}
          action={pages.retry}
        />
      </Refreshable>
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingBottom: 20 },
  month: { ...GlobalStyles.shadow_bottom, marginBottom: 15, padding: 10 },
});
