import { useState } from 'react';

import { dayjs } from '@/core/dates';

/**
 * When a publication appears: at once, or at a chosen moment. `scheduled` is the moment that was
 * chosen before.
 */
export function useSchedule(scheduled?: string | null) {
  const [atOnce, setAtOnce] = useState(!scheduled);
  const [moment, setMoment] = useState(() => dayjs(scheduled || undefined).startOf('minute'));

  return {
    atOnce,
    toggle: () => setAtOnce(!atOnce),
    moment,
    setDay: (day: Date) =>
      setMoment(dayjs(day).hour(moment.hour()).minute(moment.minute()).startOf('minute')),
    setTime: (time: Date) => setMoment(moment.hour(time.getHours()).minute(time.getMinutes())),
    /** Whether the chosen moment has already come. */
    isOver: () => !atOnce && !moment.isAfter(dayjs()),
    /** The choice as the requests carry it. */
    values: {
      published: atOnce,
      publication_date: atOnce ? '' : moment.format('YYYY-MM-DD HH:mm'),
    },
  };
}

export type Schedule = ReturnType<typeof useSchedule>;
