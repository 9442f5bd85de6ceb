import type { Dayjs } from 'dayjs';
import { useState } from 'react';

import { dayjs } from '@/core/dates';
import { atTime, onDay } from '@/ui/publishing/useSchedule';

const MOST_DAYS = 30;
const asSent = (moment: Dayjs) => moment.format('YYYY-MM-DD HH:mm');

/** What keeps a notification from being sent at these moments. */
export function problemOf(atOnce: boolean, dates: Dayjs[]) {
  const now = dayjs();
  if (dates.some((date) => date.diff(now, 'day') >= MOST_DAYS))
    return 'Puedes programar notificaciones máximo 30 días';
  if (atOnce) return undefined;
  if (dates.length === 0) return 'Agregar mìnimo una fecha para publicar';
  return dates.every((date) => date.isAfter(now))
    ? undefined
    : 'La fecha de publicación tiene que se mayor a la fecha y hora actual';
}

/** When a notification is sent: at once, or at several moments, each time anew. */
export function useDates() {
  const [opening] = useState(() => dayjs().startOf('minute'));
  const [atOnce, setAtOnce] = useState(true);
  const [time, setTime] = useState(opening);
  const [dates, setDates] = useState([opening]);

  return {
    atOnce,
    toggle: () => setAtOnce(!atOnce),
    /** The time at which the days of the calendar are added. */
    time,
    setTime: (picked: Date) => setTime(atTime(time, picked)),
    dates,
    add: (day: Date | string) => setDates([...dates, onDay(time, day)]),
    change: (index: number, date: Dayjs) =>
      setDates(dates.map((one, place) => (place === index ? date : one))),
    remove: (index: number) => setDates(dates.filter((_, place) => place !== index)),
    problem: () => problemOf(atOnce, dates),
    /** The choice as the request carries it. */
    values: () => ({
      publication_date: atOnce ? asSent(dayjs()) : '',
      publication_dates: atOnce ? [] : dates.map(asSent),
    }),
  };
}

export type Dates = ReturnType<typeof useDates>;
