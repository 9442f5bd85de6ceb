import { dayjs } from '@/core/dates';

import type { OpenEvent } from './slice';

/** When an event begins and when it ends; without hours it takes the whole day. */
export const momentsOf = ({
  date,
  end_date = date,
  start_time = '00:00',
  end_time = '23:59',
}: OpenEvent) => ({
  start: dayjs(`${date} ${start_time}`),
  end: dayjs(`${end_date} ${end_time}`),
});

export const isOver = (event: OpenEvent) => dayjs().isAfter(momentsOf(event).end);
