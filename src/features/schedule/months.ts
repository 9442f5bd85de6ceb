import { dayjs } from '@/core/dates';

import type { ScheduleItem } from './requests';

export const beginningOf = ({ start }: ScheduleItem) => dayjs(start?.dateTime ?? '');

/** What begins in a month, given as "YYYY-MM", in the order of time. */
export const scheduleOf = (month: string, items: ScheduleItem[]) =>
  items
    .filter((item) => beginningOf(item).format('YYYY-MM') === month)
    .sort((one, other) => beginningOf(one).diff(beginningOf(other)));
