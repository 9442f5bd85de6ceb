import type { Dayjs } from 'dayjs';

import { atTime, onDay } from '@/ui/publishing/useSchedule';

/** When an event begins and ends. */
export interface EventTimes {
  start: Dayjs;
  end: Dayjs;
}

/** The end moves to the same day; what ends after midnight ends on the next one. */
export function withStartDay({ start, end }: EventTimes, day: Date): EventTimes {
  const begun = onDay(start, day);
  const ended = onDay(end, day);
  return { start: begun, end: ended.isBefore(begun) ? ended.add(1, 'day') : ended };
}

/** The event lasts an hour from then on; one that goes on for days keeps its last day. */
export function withStartTime({ start, end }: EventTimes, time: Date): EventTimes {
  const begun = atTime(start, time);
  const hourLater = begun.add(1, 'hour');
  const lastsAnHour = end.isSame(start.add(1, 'hour'));
  const follows = lastsAnHour || end.isSame(start, 'day');
  return { start: begun, end: follows ? hourLater : atTime(end, hourLater.toDate()) };
}
