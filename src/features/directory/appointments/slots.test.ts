/*
 * Pins down the slot rules around midnight, the exact moment at which a slot is over, and the
 * Spanish wording of a day.
 */
import { dayOf, isOver, picks } from './slots';

const slot = { date: '2026-03-02', init_time: '09:00', end_time: '09:30' };

test('the end follows the start by an hour, and the day stays after midnight', () => {
  // Months count from 0 in Date, so 2 is March.
  const late = { ...slot, ...picks.init_time(new Date(2026, 2, 2, 23, 30)) };
  expect(late).toEqual({ date: '2026-03-02', init_time: '23:30', end_time: '00:30' });
});

// An end earlier than its start falls on the next day: 23:30 to 00:30 is still running at 23:50.
// The end itself already counts as over, as 09:30 shows against 09:29.
test.each([
  ['23:30', '00:30', '2026-03-02T23:50', false],
  ['23:30', '00:30', '2026-03-03T00:30', true],
  ['09:00', '09:30', '2026-03-02T09:29', false],
  ['09:00', '09:30', '2026-03-02T09:30', true],
])('whether the hours from %s to %s are over at %s: %s', (init_time, end_time, now, over) => {
  // Without a zone the text is read as local time, like the slot's own hours.
  jest.useFakeTimers({ now: new Date(now) });
  expect(isOver({ ...slot, init_time, end_time })).toBe(over);
  jest.useRealTimers();
});

test('days are named as local days', () => {
  expect(dayOf(slot)).toBe('Lunes, 2-MAR-2026');
});
