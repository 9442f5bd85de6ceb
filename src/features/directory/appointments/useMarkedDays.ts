/*
 * Keeps the month on view and gathers the days that hold appointments. The first load, a change of
 * the board and a turn to another month all go through one function, which asks the server for a
 * single month and adds its days to those known.
 */
import { useEffect, useState } from 'react';

import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useStable } from '@/ui/hooks/useStable';

import * as AppointmentsActions from './requests';

/** The month that the agenda shows, and the days with appointments of all months seen so far. */
export function useMarkedDays() {
  const { getAppointmentDays } = useActions(AppointmentsActions);
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'));
  const [days, setDays] = useState<string[]>([]);

  const mark = useStable(async (pattern: 'MM' | 'M', shown = month) => {
    // From "2026-03" the month is asked for as "03" or "3", by the pattern given, and the year as
    // "2026".
    const day = dayjs(`${shown}-01`);
    const { data } = await getAppointmentDays(day.format(pattern), day.format('YYYY'));
    // Merged into the newest state, so months may answer in any order; the Set drops a day that
    // comes twice.
    if (data) setDays((now) => [...new Set([...now, ...data.dates])]);
  });
  useEffect(() => void mark('MM'), [mark]);
  useBoardChanged(RouteNames.DIRECTORY_APPOINTMENT_LIST, () => mark('M'));

  return {
    month,
    days,
    turnTo: (next: string) => {
      if (next === month) return;
      setMonth(next);
      // The next month is handed over, because `month` still holds the former one in this render.
      void mark('M', next);
    },
  };
}
