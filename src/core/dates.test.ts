/*
 * Checks that absent or unreadable moments become empty text and that a range of hours copes with
 * a missing end.
 */
import { dateText, elapsedSince, hoursText } from './dates';

test.each([undefined, null, '', '2026-03-04 undefined'])(
  'the moment %j is not written',
  (moment) => {
    expect([dateText(moment, 'DD MMMM'), elapsedSince(moment)]).toEqual(['', '']);
  },
);

// Without a start the text is empty, even when an end is known.
test.each([
  ['08:00:00', '14:30:00', '08:00 am - 02:30 pm'],
  ['08:00:00', undefined, '08:00 am'],
  [undefined, '14:30:00', ''],
])('from %s to %s is written as "%s"', (start, end, text) => {
  expect(hoursText(start, end)).toBe(text);
});
