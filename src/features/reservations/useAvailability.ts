import { useCallback, useState } from 'react';

import { dayjs, today } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';

import * as ReservationsActions from './requests';

const monthOf = (day: string) => day.slice(0, 'YYYY-MM'.length);

/** The days on which a resource can be booked, month by month, and the last one of all. */
export function useAvailability(resource: Id) {
  const { getAvailableDays } = useActions(ReservationsActions);
  const [{ month, date }, setShown] = useState(() => ({ month: monthOf(today()), date: today() }));
  /** Those of all months that the user has turned to: the chosen day can lie in an earlier one. */
  const [days, setDays] = useState<string[]>([]);
  const [lastDay, setLastDay] = useState<string | null>();
  const load = useCallback(async () => {
    const { data } = await getAvailableDays(resource, date);
    if (!data) return false;
    const { available_days, date_until } = data;
    setDays((now) => [...now.filter((day) => monthOf(day) !== month), ...available_days]);
    setLastDay(date_until);
    return true;
  }, [date, getAvailableDays, month, resource]);
  return {
    month,
    /** The calendar also announces the month that is in view already. */
    turnTo: (next: string) => {
      if (next !== month) setShown({ month: next, date: dayjs(`${next}-01`).format('YYYY-M-DD') });
    },
    days,
    lastDay,
    ...useLoad(load),
  };
}

export type Availability = ReturnType<typeof useAvailability>;
