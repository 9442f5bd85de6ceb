/*
 * Checks, with the clock held at nine in the morning of a fixed day, whether the windows leave the
 * questionnaire open and what a poll says of that day.
 */
import { dayStateOf } from './dayState';
import { isOpenNow } from './fillWindows';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 4, 9, 0) }));
afterEach(() => jest.useRealTimers());

const morning = { start: '06:00:00', end: '09:00:00' };

// A window's end is exclusive, no windows at all means open, one fitting window is enough, and
// 22:00 to 10:00 does not wrap past midnight.
test.each([
  [[], true],
  [[morning], false],
  [[morning, { start: '08:59:00', end: '12:00:00' }], true],
  [[{ start: '22:00:00', end: '10:00:00' }], false],
])('at nine the windows %j leave it open: %s', (windows, isOpen) => {
  expect(isOpenNow(windows)).toBe(isOpen);
});

/**
 * Built from local time, so hours 0 and 23 fall on the intended day in whatever zone the tests
 * run.
 */
const at = (day: number, hour: number) => new Date(2026, 2, day, hour).toISOString();

test.each([
  [undefined, 'unanswered'],
  [{ created_date: at(3, 23), can_assist: true }, 'unanswered'],
  [{ created_date: at(4, 0), can_assist: true }, 'canAttend'],
  [{ created_date: at(4, 23), can_assist: false }, 'cannotAttend'],
  [{ created_date: at(4, 8), is_awareness: true, can_assist: true }, 'awareness'],
])('%j counts today as "%s"', (poll, state) => {
  expect(dayStateOf(poll)).toBe(state);
});
