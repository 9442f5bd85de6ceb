import { dayjs, thisWeek } from '@/core/dates';

import type { Coffeeshop } from './requests';

const DAY = 'YYYY-MM-DD';
const USUAL_COLOR = '#18786A';

/** Days are texts that sort like the days themselves; no time zone can shift them. */
const isWithin = (day: string, first: string, last: string) => first <= day && day <= last;

/** The menus that are served on a day. */
export const menusOn = (menus: Coffeeshop[], day: string) =>
  menus.filter(({ date = '', date_end = '' }) => isWithin(day, date, date_end));

/** The menus of the present week. */
export function menusOfWeek(menus: Coffeeshop[]) {
  const [first, last] = thisWeek();
  return menus.filter(
    ({ date = '', date_end = '' }) =>
      isWithin(date, first, last) ||
      isWithin(date_end, first, last) ||
      (date < first && last < date_end),
  );
}

/** The menus that begin last come first. */
export const latestFirst = (menus: Coffeeshop[]) =>
  [...menus].sort((one, other) => (other.date ?? '').localeCompare(one.date ?? ''));

/** The colours of the menus that are served on each day of the present month. */
export function marksOfMonth(menus: Coffeeshop[]) {
  const first = dayjs().startOf('month');
  const days = Array.from({ length: first.daysInMonth() }, (_, passed) =>
    first.add(passed, 'day').format(DAY),
  );
  return Object.fromEntries(
    days.map((day) => [day, menusOn(menus, day).map(({ color }) => color || USUAL_COLOR)]),
  );
}
