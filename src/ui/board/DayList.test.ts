/*
 * Checks that items are grouped by day in first-seen order: ids 0 and 2 share 2026-03-04, so both
 * precede id 1.
 */
import { underDays } from './DayList';

test('items stand once under their day, and the days in the order of their first items', () => {
  const items = ['2026-03-04', '2026-03-02', '2026-03-04'].map((date, id) => ({ id, date }));
  const lines = underDays(items, ({ date }) => date);
  expect(lines.map(({ day, item }) => day ?? item.id)).toEqual([
    '2026-03-04',
    0,
    2,
    '2026-03-02',
    1,
  ]);
});
