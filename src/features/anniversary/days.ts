import { dateText, dayjs } from '@/core/dates';

/** A day of any year, as the server writes days. */
type Day = string | null | undefined;

const dayOf = (day: Day) => dayjs(day ?? '');

/** Empty for a person who has no such day. */
export const dayAndMonth = (day: Day) => dateText(day, 'DD MMMM');

/** Whether today is the day, in whatever year it was. */
export const isToday = (day: Day) => dayOf(day).format('MM-DD') === dayjs().format('MM-DD');

/** Whether a day of the present month lies ahead. */
export const isYetToCome = (day: Day) => dayOf(day).date() > dayjs().date();

const MONTHS = 12;
const WEEK = 7;

/** A celebration can be read about in its month, and for a week after that. */
export function isOfLate(day: Day) {
  const month = dayOf(day).month();
  const now = dayjs();
  return month === now.month() || ((month + 1) % MONTHS === now.month() && now.date() <= WEEK);
}

/** The months as the server's paths spell them. */
const WORDS = [
  'junary',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
];

/** The word for the present month, or for one that comes so many months later. */
export const monthWord = (later = 0) => WORDS[(dayjs().month() + later) % MONTHS]!;

/** How it is called here. */
export const monthName = (later: number) =>
  dayjs().startOf('month').add(later, 'month').format('MMMM');
