import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import type { FailureAction, SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId, withItem, withNewer, without } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Period, ReportOptions, ReportsAnswer } from './requests';
import type { DailyReport, Reader } from './types';

interface DailyReportsState {
  data: DailyReport[];
  /** By student: the month before the oldest one that is here. */
  previous_periods: Record<string, Partial<Period> | null | undefined>;
  /** The students whose new report was sent, as long as the school has not said that it has it. */
  begun: Id[];
  /** The student whose report is edited. */
  active_children_id: Id | null;
  /** The day whose report is edited, as "YYYY-MM-D"; without one it is the newest. */
  active_date: string | null;
}

export interface StateWithDailyReports {
  daily_reports: DailyReportsState;
}

/** What a new load leaves of the reports: a month is added, anything else begins anew. */
function kept(data: DailyReport[], { month, student_id }: ReportOptions) {
  if (month) return data;
  return student_id ? data.filter(({ student }) => !sameId(student, student_id)) : [];
}

interface ReaderAction {
  report_id: Id;
  user_id: Id;
  name: string;
}

/** Puts a user first among those who have seen or read a report; nobody stands there twice. */
const withReader =
  (list: 'viewed' | 'read') =>
  (state: DailyReportsState, { report_id, user_id: id, name }: ReaderAction) => ({
    ...state,
    data: withItem(state.data, report_id, ({ [list]: readers = [] }) => ({
      [list]: isAmong(readers, id) ? readers : [{ id, name }, ...readers],
    })),
  });

export const daily_reports = buildReducer<DailyReportsState>(
  {
    data: [],
    previous_periods: {},
    begun: [],
    active_children_id: null,
    active_date: null,
  },
  {
    [ActionTypes.DAILY_REPORTS_GET_REQUEST_SUCCESS]: (
      state,
      { data: { data: answer }, options }: SuccessAction<ReportsAnswer, { options: ReportOptions }>,
    ) => {
      const held = kept(state.data, options);
      const isNew = ({ id }: DailyReport) => !held.some((report) => sameId(report.id, id));
      return {
        ...state,
        data: [...held, ...answer.results.filter(isNew)],
        previous_periods: {
          // What begins anew for everybody knows no month before.
          ...((options.month || options.student_id) && state.previous_periods),
          ...(answer.student_id && { [answer.student_id]: answer.previous_period }),
        },
      };
    },
    [ActionTypes.DAILY_REPORTS_NEW_REQUEST]: (state, { student_id }: { student_id: Id }) => ({
      ...state,
      begun: [...state.begun, student_id],
    }),
    [ActionTypes.DAILY_REPORTS_NEW_REQUEST_FAILURE]: (state, { refused }: FailureAction) =>
      // One is sent at a time.
      refused ? { ...state, begun: state.begun.slice(0, -1) } : state,
    [ActionTypes.DAILY_REPORTS_NEW_REQUEST_SUCCESS]: (
      state,
      { data, student_id }: SuccessAction<DailyReport, { student_id: Id }>,
    ) => ({
      ...state,
      data: [data.data, ...without(state.data, [data.data.id])],
      begun: state.begun.filter((one) => !sameId(one, student_id)),
    }),
    [ActionTypes.DAILY_REPORTS_UPDATE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<DailyReport>,
    ) => ({
      ...state,
      data: withNewer(state.data, data.data),
    }),
    [ActionTypes.DAILY_REPORTS_SET_ACTIVE_CHILDREN]: (
      state,
      { children_id }: { children_id: Id },
    ) => ({ ...state, active_children_id: children_id }),
    [ActionTypes.DAILY_REPORTS_SET_ACTIVE_DATE]: (state, { date }: { date: string | null }) => ({
      ...state,
      active_date: date,
    }),
    [ActionTypes.DAILY_REPORTS_SET_VIEWED_REPORT]: withReader('viewed'),
    [ActionTypes.DAILY_REPORTS_SET_READ_REPORT]: withReader('read'),
  },
);

/** Whether a user has seen or read a report, by the list of those who have. */
export const isAmong = (readers: Reader[] | undefined, user: unknown) =>
  (readers ?? []).some(({ id }) => sameId(id, user));

export const reportsOf = (data: DailyReport[], student: unknown) =>
  data.filter((report) => sameId(report.student, student));

/** A day as the active one is written. */
export const dayOf = (moment?: string) => dayjs(moment).format('YYYY-MM-D');

/** Whether somebody has written today's report about a student. */
export const hasReportToday = (data: DailyReport[], student: unknown) =>
  reportsOf(data, student).some(({ created_date }) => dayOf(created_date) === dayOf());

/** The report that is edited: of the active student, and of the active day or else the newest. */
export function editedReport({
  daily_reports: { data, active_children_id, active_date },
}: StateWithDailyReports): DailyReport | undefined {
  const reports = reportsOf(data, active_children_id);
  if (active_date) return reports.find(({ created_date }) => dayOf(created_date) === active_date);
  return reports.reduce<DailyReport | undefined>(
    (newest, report) =>
      newest && !dayjs(report.created_date).isAfter(newest.created_date) ? newest : report,
    undefined,
  );
}
