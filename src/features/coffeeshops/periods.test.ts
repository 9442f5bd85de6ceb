/*
 * Checks which menus are picked for a day, a week and a month, with the clock set to the first and
 * then to the last minute of one local day. Both rows must give the same results, since the hour
 * may not count.
 */
import { today } from '@/core/dates';

import { marksOfMonth, menusOfWeek, menusOn } from './periods';

const menu = (id: number, date: string, date_end: string, color?: string) => ({
  id,
  date,
  date_end,
  color,
});

/** Around Wednesday, the 4th of March; the week goes from the 2nd to the 8th. */
const menus = [
  menu(1, '2026-03-02', '2026-03-06', '#123456'),
  menu(2, '2026-02-27', '2026-03-10'),
  menu(3, '2026-03-04', '2026-03-04'),
  menu(4, '2026-03-08', '2026-03-09'),
  menu(5, '2026-03-09', '2026-03-12'),
  menu(6, '2026-02-20', '2026-03-01'),
  menu(7, '2026-03-05', '2026-03-03'),
];
const ids = (found: { id: unknown }[]) => found.map(({ id }) => id);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['begins', new Date(2026, 2, 4)],
  ['ends', new Date(2026, 2, 4, 23, 59)],
])('menus belong to the days of this place: the day %s', (_, now) => {
  jest.setSystemTime(now);
  expect(ids(menusOn(menus, today()))).toEqual([1, 2, 3]);
  // Menu 2 covers the whole week without beginning or ending in it, and menu 4 only begins on its
  // last day. Menu 5 begins on the 9th and menu 6 ends on the 1st, so both stay out.
  expect(ids(menusOfWeek(menus))).toEqual([1, 2, 3, 4, 7]);

  const marks = marksOfMonth(menus);
  expect(Object.keys(marks)).toHaveLength(31);
  // Menus 2 and 6 are served on the 1st and neither has a colour, so the usual one stands twice.
  expect(marks['2026-03-01']).toEqual(['#18786A', '#18786A']);
  expect(marks['2026-03-06']).toEqual(['#123456', '#18786A']);
  expect(marks['2026-03-13']).toEqual([]);
});
