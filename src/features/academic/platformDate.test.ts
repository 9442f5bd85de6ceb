/*
 * Checks that `platformDate` keeps the written day and hour whatever zone follows them, and gives
 * an empty text for what is no date.
 */
import { platformDate } from './platformDate';

test.each([
  ['2026-03-04', '2026-03-04 00:00'],
  ['2026-03-04T00:00:00', '2026-03-04 00:00'],
  // Midnight elsewhere is still the day before here.
  ['2026-03-04T00:00:00.000Z', '2026-03-04 00:00'],
  ['2026-03-04T07:30:00+00:00', '2026-03-04 07:30'],
  ['2026/03/04 07:30', '2026-03-04 07:30'],
  ['por definir', ''],
  [undefined, ''],
])('the moment of %s', (date, moment) => {
  expect(platformDate(date, 'YYYY-MM-DD HH:mm')).toBe(moment);
});
