/*
 * Checks how a picked start moves the end of a slot, and how its day is written out in Spanish.
 */
import { dayOf, picks } from './slots';

const slot = { date: '2026-03-02', init_time: '09:00', end_time: '09:30' };

test('the end follows the start by an hour, and the day stays after midnight', () => {
  // Months count from zero in `Date`, so 2 is March. The end passes midnight, yet `date` is left
  // alone.
  const late = { ...slot, ...picks.init_time(new Date(2026, 2, 2, 23, 30)) };
  expect(late).toEqual({ date: '2026-03-02', init_time: '23:30', end_time: '00:30' });
});

test('days are named as local days', () => {
  expect(dayOf(slot)).toBe('Lunes, 2-MAR-2026');
});
