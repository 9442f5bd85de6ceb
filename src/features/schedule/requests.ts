/*
 * Asks for the events of the school as one list. The request carries the name SCHEDULE, and the
 * slice stores the list when the matching success action arrives.
 */
import { listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';

/** An entry of the school's calendar. */
export interface ScheduleItem {
  id: Id;
  summary?: string;
  /** Can hold markup. */
  description?: string;
  location?: string;
  /**
   * Both the object and its dateTime may be missing; beginningOf then gives an invalid date, and
   * the item falls under no month.
   */
  start?: { dateTime?: string };
  end?: { dateTime?: string };
}

export const getSchedule = request('SCHEDULE', () => ({
  get: `${APIRoutes.EVENTS}events-school/`,
  take: listOf<ScheduleItem>,
}));
