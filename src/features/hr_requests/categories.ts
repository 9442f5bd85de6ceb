import { dayjs, today } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { once } from '@/core/store/lists';

import type { RequestWindow } from './requests';
import { CATEGORY_KINDS, type RequestCategory } from './types';

/** The categories of one type, as the home lists them. */
export interface CategoryGroup {
  id: Id;
  name: string;
  open: boolean;
  list: RequestCategory[];
}

interface Claims {
  family_day: boolean;
  holidays: boolean;
  five_year: boolean;
  /** When the user began to work here: what is granted every five years is asked for in that month. */
  date_admission?: string | null;
}

/** The name of a day's month. A day of the server can carry a time of another zone. */
export const monthOf = (day: string) => dayjs(day.slice(0, 'YYYY-MM-DD'.length)).format('MMMM');

/** The month in which somebody was admitted; none when the school has not said so. */
export const admissionMonth = (date_admission?: string | null) =>
  date_admission ? monthOf(date_admission) : undefined;

function mayAsk({ fix_id }: RequestCategory, claims: Claims) {
  switch (fix_id) {
    case CATEGORY_KINDS.HOLIDAYS:
      return claims.holidays;
    case CATEGORY_KINDS.FAMILY_DAY:
      return claims.family_day;
    case CATEGORY_KINDS.FIVE_YEARS:
      return claims.five_year && admissionMonth(claims.date_admission) === monthOf(today());
    default:
      return true;
  }
}

/** What the user may ask for, by type; the groups are closed at first. */
export function groupsOf(categories: RequestCategory[], claims: Claims): CategoryGroup[] {
  const groups = new Map<Id, CategoryGroup>();
  const allowed = categories.filter((category) => mayAsk(category, claims));
  for (const category of once(allowed, ({ id }) => id)) {
    const { id = 0, name = '' } = category.type ?? {};
    const group = groups.get(id) ?? { id, name, open: false, list: [] };
    groups.set(id, { ...group, list: [...group.list, category] });
  }
  return [...groups.values()].sort((one, other) => Number(one.id) - Number(other.id));
}

/** Whether a type can be asked for now; the first and the last minute are out of time. */
export function isWithin(
  { start = '', end = '24:00' }: RequestWindow,
  now = dayjs().format('HH:mm'),
) {
  const minutes = (time: string) => time.slice(0, now.length);
  return minutes(start) < now && now < minutes(end);
}
