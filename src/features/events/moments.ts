import { dayjs } from '@/core/dates';

import type { OpenEvent } from './slice';

const moment = (day?: string, time?: string) => dayjs(`${day} ${time}`);

/** When an event begins and when it ends. */
export const momentsOf = ({ date, end_date, start_time, end_time }: OpenEvent) => ({
  start: moment(date, start_time),
  end: moment(end_date, end_time),
});

export const isOver = (event: OpenEvent) => dayjs().isAfter(momentsOf(event).end);
