import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Refreshable } from '@/ui/base/Refreshable';
import { Card } from '@/ui/cards/Card';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useSwipe } from '@/ui/hooks/useSwipe';

import { ScheduleRow } from '../components/ScheduleRow';
import { scheduleOf } from '../months';
import * as ScheduleActions from '../requests';
import type { StateWithSchedule } from '../slice';

const TITLE = 'Cronograma';
const MONTH = 'YYYY-MM';

/** The school's calendar, month by month; it is asked for only when the user pulls it down. */
export function ScheduleScreen() {
  const { getSchedule } = useActions(ScheduleActions);
  const { data } = useSelector((state: StateWithSchedule) => state.events_school_google_calendar);
  const [month, setMonth] = useState(() => dayjs().format(MONTH));
  const swipe = useSwipe((step) => setMonth(dayjs(month).add(step, 'month').format(MONTH)));
  const [isAsked, setAsked] = useState(data.length > 0);
  const popup = useSchoolPopup(RouteNames.SCHEDULE);

  const load = async () => {
    const { status } = await getSchedule();
    if (status === 'success') setAsked(true);
    if (status === 'fail') showAlert(TITLE, 'No se ha podido cargar los eventos');
  };

  const items = scheduleOf(month, data);
  return (
    <ModuleFrame title={TITLE} tab={{ route: RouteNames.SCHEDULE }}>
      <Refreshable onRefresh={load} contentStyle={styles.page}>
        <View {...swipe}>
          <Card styles={styles.month}>
            <MonthCalendar month={month} onMonthChange={setMonth} />
          </Card>
        </View>
        {items.map((item) => (
          <ScheduleRow key={item.id} item={item} />
        ))}
        {items.length === 0 && isAsked && <NoContent />}
        {!isAsked && <Text style={styles.hint}>Actualiza la página para ver los eventos.</Text>}
      </Refreshable>
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingBottom: 20 },
  month: { ...GlobalStyles.shadow_bottom, marginBottom: 15, padding: 10 },
  hint: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    padding: 20,
    color: ThemeColors.grayDark7,
  },
});
