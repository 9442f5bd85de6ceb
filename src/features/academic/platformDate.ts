import { dayjs } from '@/core/dates';

const ZONE = /(Z|[+-]\d\d:?\d\d)$/;

/** A date as the platform writes it, whatever zone it names; empty for what is no date. */
export function platformDate(date?: string | null, pattern = 'YYYY-MM-DD', locale = 'es') {
  const moment = dayjs(date ? date.replace(ZONE, '') : null).locale(locale);
  return moment.isValid() ? moment.format(pattern) : '';
}
