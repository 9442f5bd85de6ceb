import { itemOf, listOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { fileName, mimeType } from '@/core/server/files';
import type { FormParts, Id } from '@/core/server/http';
import type { OnProgress } from '@/core/server/progress';
import { lookUp, request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { LocalFile } from '@/platform/upload';

import type { DailyReport, DailyReportOpenAnswer, DailyReportQuestion, Student } from './types';

const { DAILY_REPORTS, DAILY_REPORTSV1 } = APIRoutes;

/** A month of reports. */
export interface Period {
  year: number;
  month: number;
}

export interface ReportsAnswer {
  results: DailyReport[];
  /** The student whose reports were asked for. */
  student_id?: Id | null;
  /** The month before, where the student has reports too. */
  previous_period?: Partial<Period> | null;
}

export type ReportOptions = Partial<Period> & { student_id?: Id };

/** Asks for the newest reports, or those of a month; mode 1 for all that the user may see. */
export const getReports = request(
  'DAILY_REPORTS_GET',
  (options: ReportOptions = {}, mode: 0 | 1 = 0, signal?: AbortSignal) => {
    const { student_id, year, month } = options;
    const query = [
      student_id && `student=${student_id}`,
      year && `year=${year}`,
      month && `month=${month}`,
    ];
    return {
      get: `${DAILY_REPORTS}reports/${mode ? '' : `?${query.map((part) => part || '').join('&')}`}`,
      as: 'user',
      take: recordWith<ReportsAnswer>({ results: listOf }),
      context: { options },
      signal,
    };
  },
);

export interface ReportForm {
  /** Those that are not answered in words. */
  questions: DailyReportQuestion[];
  questions2: DailyReportOpenAnswer[];
  selected_album_id?: Id | null;
  student_id: Id;
  others_activities: string;
  additional_comments: string;
  documents: LocalFile[];
}

const contentParts = (form: ReportForm): FormParts => [
  ...when(form.selected_album_id, ['album_id', form.selected_album_id]),
  ['student_id', form.student_id],
  ['others_activities', form.others_activities],
  ['additional_comments', form.additional_comments],
];

const fileParts = ({ documents }: ReportForm): FormParts =>
  documents.map(({ uri, name, type = mimeType(name) }) => [
    'documents_file',
    { uri, name: fileName(name), type },
  ]);

export const postReportCreate = request(
  'DAILY_REPORTS_NEW',
  (form: ReportForm, signal?: AbortSignal, onProgress?: OnProgress) => ({
    post: `${DAILY_REPORTSV1}reports/`,
    as: 'user',
    form: [
      ['questions2', JSON.stringify(form.questions2)],
      ['questions', JSON.stringify(form.questions)],
      ...contentParts(form),
      ...fileParts(form),
    ],
    take: itemOf<DailyReport>,
    context: { student_id: form.student_id },
    signal,
    onProgress,
  }),
);

export const putReportUpdate = request(
  'DAILY_REPORTS_UPDATE',
  (report_id: Id, form: ReportForm, signal?: AbortSignal, onProgress?: OnProgress) => ({
    put: `${DAILY_REPORTS}reports/${report_id}/?is_app=true`,
    as: 'user',
    form: [
      ['questions', JSON.stringify(form.questions)],
      ['questions2', JSON.stringify(form.questions2)],
      ...contentParts(form),
      // The server wants these two, though the answers are in the lists.
      ['question', 'null'],
      ['response', ''],
      ...fileParts(form),
    ],
    take: itemOf<DailyReport>,
    signal,
    onProgress,
  }),
);

export const getReportQuestions = (student: Id) =>
  lookUp(`${DAILY_REPORTS}questions/?student_id=${student}`, {
    take: listOf<DailyReportQuestion>,
    as: 'user',
  });

/** A group whose students get reports. */
export interface ReportGroup {
  id: Id;
  name: string;
}

export const getReportGroups = () =>
  lookUp(`${DAILY_REPORTS}groups/`, { take: listOf<ReportGroup> });

export type ReportStudent = Student & { id: Id };

export const getReportStudents = (group: Id) =>
  lookUp(`${DAILY_REPORTS}students/?group_id=${group}`, { take: listOf<ReportStudent> });

/** Where the server draws a report as a PDF document. */
export const pdfOf = (report: Id) => `${APIRoutes.ROOT}/es/daily_reports/reports_pdf/${report}`;

/** Chooses the student whose report is edited. */
export const setChildrenActive = (children_id: Id) => ({
  type: ActionTypes.DAILY_REPORTS_SET_ACTIVE_CHILDREN,
  children_id,
});

/** Chooses the day whose report is edited; without one it is the newest. */
export const dailyReportsSetDateActive = (date: string | null) => ({
  type: ActionTypes.DAILY_REPORTS_SET_ACTIVE_DATE,
  date,
});

export const dailyReportsSetViewedReport = (report_id: Id, user_id: Id, name: string) => ({
  type: ActionTypes.DAILY_REPORTS_SET_VIEWED_REPORT,
  report_id,
  user_id,
  name,
});

export const dailyReportsSetReadReport = (report_id: Id, user_id: Id, name: string) => ({
  type: ActionTypes.DAILY_REPORTS_SET_READ_REPORT,
  report_id,
  user_id,
  name,
});
