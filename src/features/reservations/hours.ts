import { clockTime, dateText, dayjs, hoursText, today } from '@/core/dates';

/** From when to when, as "HH:mm"; the server may add seconds. */
export interface Hours {
  init_time: string;
  end_time: string;
}

const TIME = 'HH:mm';

const momentOf = (time: string) => dayjs(`${today()} ${time}`);

const shownTime = (time: string) => clockTime(time, 'h:mm A');

export const shownHours = ({ init_time, end_time }: Partial<Hours>) =>
  hoursText(init_time, end_time, shownTime, ' a ');

/** "miércoles, 04 mar. de 2026" */
export const shownDay = (day?: string) => dateText(day, 'dddd, DD MMM [de] YYYY');

const minuteOf = (time?: string | null) => (time ?? '').slice(0, TIME.length);

/** What the server does not tell is an empty text. */
export const withoutSeconds = (hours: {
  [Name in keyof Hours]?: string | null;
}): Hours => ({ init_time: minuteOf(hours.init_time), end_time: minuteOf(hours.end_time) });

/** An hour from the given time on. */
export const hourFrom = (time: string): Hours => ({
  init_time: time,
  end_time: momentOf(time).add(1, 'hour').format(TIME),
});

export const hourFromNow = () => hourFrom(dayjs().format(TIME));

/** Those of the school's hours that have not begun yet. */
export const stillToCome = (hours: Hours[], day: string) =>
  day === today() ? hours.filter(({ init_time }) => momentOf(init_time).isAfter(dayjs())) : hours;
