import { useCallback, useState } from 'react';

import { dayjs, today } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as ReservationsActions from './requests';

const monthOf = (day: string) => day.slice(0, 'YYYY-MM'.length);

/** The days of a month on which a resource can be booked, and the last one of all. */
export function useAvailability(resource: Id) {
  const { getAvailableDays } = useActions(ReservationsActions);
  const [{ month, date }, setShown] = useState(() => ({ month: monthOf(today()), date: today() }));
  const ask = useCallback(
    () => getAvailableDays(resource, date),
    [date, getAvailableDays, resource],
  );
  const { data, loading, failed, reload } = useAnswer(ask);
  return {
    month,
    turnTo: (next: string) =>
      setShown({ month: next, date: dayjs(`${next}-01`).format('YYYY-M-DD') }),
    days: data?.available_days ?? [],
    lastDay: data?.date_until,
    loading,
    failed,
    reload,
  };
}

export type Availability = ReturnType<typeof useAvailability>;
