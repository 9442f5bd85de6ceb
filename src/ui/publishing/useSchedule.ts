import type { Dayjs } from 'dayjs';
import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';

const TOO_EARLY = 'La fecha de publicación tiene que se mayor a la fecha y hora actual';

/** The moment on another day, at the same time. */
export const onDay = (moment: Dayjs, day: Date | string) =>
  dayjs(day).hour(moment.hour()).minute(moment.minute()).startOf('minute');

/** The moment at another time of its day. */
export const atTime = (moment: Dayjs, time: Date) =>
  moment.hour(time.getHours()).minute(time.getMinutes());

/**
 * When a publication appears: at once, or at a chosen moment. `scheduled` is the moment that was
 * chosen before.
 */
export function useSchedule(scheduled?: string | null) {
  const [atOnce, setAtOnce] = useState(!scheduled);
  const [moment, setMoment] = useState(() => dayjs(scheduled || undefined).startOf('minute'));
  const publication_date = moment.format('YYYY-MM-DD HH:mm');

  return {
    atOnce,
    toggle: () => setAtOnce(!atOnce),
    moment,
    setDay: (day: Date) => setMoment(onDay(moment, day)),
    setTime: (time: Date) => setMoment(atTime(moment, time)),
    /** Whether the chosen moment has already come; the author is told then. */
    isOver: (name_plural: string) => {
      if (atOnce || moment.isAfter(dayjs())) return false;
      showAlert(name_plural, TOO_EARLY);
      return true;
    },
    /** The choice as the requests carry it. */
    values: { published: atOnce, publication_date: atOnce ? '' : publication_date },
    /** The same for albums, which have a date in any case. */
    datedValues: { published: atOnce, publication_date },
  };
}

export type Schedule = ReturnType<typeof useSchedule>;
