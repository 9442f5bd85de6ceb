/*
 * Checks which events each view keeps and in what order, with the clock fixed. Events 2 and 5
 * share a day, so they also show that equal days keep their given order, even when the direction
 * is reversed.
 */
import type { EventFilter } from './requests';
import { eventsIn } from './views';

/** Around Sunday, the 8th of March; its week began on the 2nd. */
const events = [
  { id: 1, date: '2026-03-09' },
  { id: 2, date: '2026-03-08' },
  { id: 3, date: '2026-03-02', end_date: '2026-03-08' },
  { id: 4, date: '2026-03-01' },
  { id: 5, date: '2026-03-08' },
];

// Months count from 0, so 2 is March. One minute before midnight in local time, a day taken from
// UTC could already be the 9th in zones behind it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 8, 23, 59) }));
afterEach(() => jest.useRealTimers());

// Event 3 ends on the 8th but is missing from "today", because the first day decides.
test.each<[EventFilter, number[]]>([
  ['today', [2, 5]],
  ['week', [3, 2, 5]],
  ['', [4, 3, 2, 5, 1]],
  ['terminated', [1, 2, 5, 3, 4]],
])('the events of the view "%s"', (view, ids) => {
  expect(eventsIn(view, events).map(({ id }) => id)).toEqual(ids);
});
