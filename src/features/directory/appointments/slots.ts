import { clockTime, dateText, dayjs, hoursText } from '@/core/dates';
import type { FormParts } from '@/core/server/http';
import { capitalizeFirstLetter } from '@/core/text';

/** When an appointment takes place: a day as "YYYY-MM-DD" and its hours as "HH:mm". */
export interface Slot {
  date: string;
  init_time: string;
  end_time: string;
}

const DAY = 'YYYY-MM-DD';
const TIME = 'HH:mm';

export const momentIn = ({ date, ...times }: Slot, time: 'init_time' | 'end_time') =>
  dayjs(`${date} ${times[time]}`);

/** An appointment lasts an hour until somebody says otherwise, and keeps its day after midnight. */
const hourFrom = (start: Date) => ({
  init_time: dayjs(start).format(TIME),
  end_time: dayjs(start).add(1, 'hour').format(TIME),
});

export const newSlot = (): Slot => ({ date: dayjs().format(DAY), ...hourFrom(new Date()) });

/** What a picked moment changes in a slot. */
export const picks = {
  date: (picked: Date) => ({ date: dayjs(picked).format(DAY) }),
  init_time: hourFrom,
  end_time: (picked: Date) => ({ end_time: dayjs(picked).format(TIME) }),
};

/** One that begins late in the evening ends on the next day. */
export function isOver(slot: Slot) {
  const end = momentIn(slot, 'end_time');
  const isNextDay = end.isBefore(momentIn(slot, 'init_time'));
  return !end.add(isNextDay ? 1 : 0, 'day').isAfter(dayjs());
}

/** "Lunes, 2-MAR-2026" */
export function dayOf({ date }: Slot) {
  const month = dateText(date, 'MMM').replace('.', '').toUpperCase();
  return capitalizeFirstLetter(dateText(date, `dddd, D-[${month}]-YYYY`));
}

const shownTime = (time: string) => clockTime(time, 'h:mm a');

export const hoursOf = ({ init_time, end_time }: Slot, between = ' - ') =>
  hoursText(init_time, end_time, shownTime, between);

/** The slots of a proposal, each with its number. */
export const slotParts = (slots: Slot[]): FormParts =>
  slots.flatMap(({ date, init_time, end_time }, index) => [
    ['other_dates_index[]', index] as const,
    [`other_dates[${index}][date]`, date] as const,
    [`other_dates[${index}][init_time]`, init_time] as const,
    [`other_dates[${index}][end_time]`, end_time] as const,
  ]);

type Hours = { appointment_dates: Slot[] };

const allHoursOf = ({ appointment_dates }: Hours) =>
  appointment_dates.map(({ date, init_time, end_time }) => [date, init_time, end_time]).join();

/** Whether hours were proposed meanwhile. They take the place of former ones: no count would tell. */
export const hasNewSlots = (now: Hours, before: Hours) => allHoursOf(now) !== allHoursOf(before);
