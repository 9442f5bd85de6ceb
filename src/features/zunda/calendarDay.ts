import { dayjs } from '@/core/dates';

/**
 * The day of a date of the platform as "YYYY-MM-DD", whatever time and zone stand behind it; empty
 * for what is no date.
 */
export function calendarDay(date?: string | null) {
  if (!date) return '';
  const written = /^\d{4}-\d\d-\d\d/.exec(date)?.[0];
  const day = dayjs(written ?? date);
  return day.isValid() ? day.format('YYYY-MM-DD') : '';
}
