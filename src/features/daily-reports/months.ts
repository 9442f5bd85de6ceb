import { dayjs } from '@/core/dates';

import type { DailyReport } from './types';

/** A day of the calendar: with the report of it, or a school day that has none. */
interface ReportDay {
  /** Of the month. */
  day: number;
  report?: DailyReport;
}

interface ReportMonth {
  /** As "2026-03". */
  key: string;
  name: string;
  days: ReportDay[];
}

const byTime = (a: DailyReport, b: DailyReport) =>
  dayjs(a.created_date).valueOf() - dayjs(b.created_date).valueOf();

const monthOf = ({ created_date }: DailyReport) => dayjs(created_date).format('YYYY-MM');

function daysOf(month: string, reports: DailyReport[]) {
  // Of several reports of a day the newest one counts.
  const ofDay = new Map(
    [...reports].sort(byTime).map((one) => [dayjs(one.created_date).date(), one]),
  );
  const first = dayjs(`${month}-01`);
  const days: ReportDay[] = [];
  for (let date = first; date.isSame(first, 'month'); date = date.add(1, 'day')) {
    const report = ofDay.get(date.date());
    const isSchoolDay = date.day() > 0 && date.day() < 6;
    const isOver = date.isBefore(dayjs().subtract(1, 'day'));
    if (report || (isSchoolDay && isOver)) days.push({ day: date.date(), report });
  }
  return days;
}

/** The months that have reports, in the order in which these came. */
export const reportMonths = (reports: DailyReport[]): ReportMonth[] =>
  [...new Set(reports.map(monthOf))].map((key) => ({
    key,
    name: dayjs(`${key}-01`).format('MMMM'),
    days: daysOf(
      key,
      reports.filter((report) => monthOf(report) === key),
    ),
  }));
