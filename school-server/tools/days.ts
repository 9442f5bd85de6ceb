const hour = 3_600_000;

/** The school's clock, which the app's users share. */
const offset = '-05:00';

/** The day at the school on which a moment falls, as "YYYY-MM-DD". */
export const dayOf = (moment: string | number) =>
  new Date(new Date(moment).getTime() - 5 * hour).toISOString().slice(0, 10);

/** The same, so many days from today. */
export const day = (fromToday = 0) => dayOf(Date.now() + fromToday * 24 * hour);

/** The first and the last day of this week or month, counted from today. */
export function weekAround() {
  const first = -((new Date(day()).getUTCDay() + 6) % 7);
  return { first, last: first + 6 };
}
export function monthAround() {
  const today = new Date(day());
  const length = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 1, 0));
  return { first: 1 - today.getUTCDate(), last: length.getUTCDate() - today.getUTCDate() };
}

export const hoursAgo = (hours: number) => new Date(Date.now() - hours * hour).toISOString();

/** The same as the school's clock shows it, without its offset. */
export const clockHoursAgo = (hours: number) =>
  hoursAgo(hours + 5)
    .slice(0, 19)
    .replace('T', ' ');

/** A moment that a form sends as "YYYY-MM-DD HH:mm"; an empty one stays empty. */
export const moment = (text: string) => text && `${text.replace(' ', 'T')}:00${offset}`;

export const isFuture = (text: string) => Date.parse(text) > Date.now();
