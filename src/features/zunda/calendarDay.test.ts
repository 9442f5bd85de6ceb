import { calendarDay } from './calendarDay';

test.each([
  ['2026-03-04', '2026-03-04'],
  ['2026-03-04T00:00:00', '2026-03-04'],
  // Midnight elsewhere is still the day before here.
  ['2026-03-04T00:00:00Z', '2026-03-04'],
  ['2026/03/04 07:30', '2026-03-04'],
  ['por definir', ''],
  [undefined, ''],
])('the day of %s', (date, day) => {
  expect(calendarDay(date)).toBe(day);
});
