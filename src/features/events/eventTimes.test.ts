/*
 * Checks how the end of an event follows when its beginning moves to another day or hour. Each row
 * holds the old times, the change, what was picked and the times expected.
 */
import { dayjs } from '@/core/dates';

import { withStartDay, withStartTime } from './eventTimes';

const day = (text: string) => new Date(`${text}T12:00`);
/**
 * The date is a filler, as the picked time alone counts.
 */
const time = (text: string) => new Date(`2026-01-01T${text}`);

test.each([
  ['a day', '04 10:00', '04 11:00', withStartDay, day('2026-03-09'), '09 10:00', '09 11:00'],
  ['a day', '04 10:00', '06 11:00', withStartDay, day('2026-03-09'), '09 10:00', '09 11:00'],
  ['a day', '04 23:10', '05 00:10', withStartDay, day('2026-03-09'), '09 23:10', '10 00:10'],
  ['a time', '04 10:00', '04 15:00', withStartTime, time('08:30'), '04 08:30', '04 09:30'],
  ['a time', '04 10:00', '04 11:00', withStartTime, time('23:30'), '04 23:30', '05 00:30'],
  ['a time', '04 23:30', '05 00:30', withStartTime, time('10:00'), '04 10:00', '04 11:00'],
  ['a time', '04 10:00', '06 15:00', withStartTime, time('08:30'), '04 08:30', '06 09:30'],
])(
  'with %s to begin an event of %s to %s follows it',
  (_, start, end, change, picked, ...times) => {
    // The rows give day and hour within March 2026, so "04 23:30" plus an hour crosses to "05
    // 00:30".
    const moment = (text: string) => dayjs(`2026-03-${text}`);
    const changed = change({ start: moment(start), end: moment(end) }, picked);
    expect([changed.start, changed.end].map((one) => one.format('DD HH:mm'))).toEqual(times);
  },
);
