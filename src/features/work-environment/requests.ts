import { RouteNames } from '@/core/navigation/routeNames';
import { dataOf, itemOf, listOf, pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { ReminderDay } from '@/ui/fields/WeekDays';

import type { ReminderForm, SurveyForm } from './draft';
import type { FaceOptionSet } from './faces';

const { WORK_ENVIRONMENT } = APIRoutes;

/** How often a survey is answered. */
export const SurveyTypes = { single: 0, daily: 1, weekly: 2, monthly: 3 } as const;

export interface WorkEnvironmentSurvey {
  id: Id;
  name: string;
  /** The user may answer it now. */
  can_response_poll?: boolean;
  /** When he may answer it again. */
  next_can_response?: string | null;
  /** One of `SurveyTypes`. */
  type_poll?: number;
  /** Its first day. */
  since?: string;
  /** HTML. */
  description?: string;
  /** The whole terms as HTML, and what they say in short. */
  terms_and_conditions_info?: { body?: string; terms?: string } | null;
  /** Only the detail has it. */
  image?: string | null;
}

export const getWorksEnvironments = request('WORK_ENVIRONMENT_GET', (page = 1) => ({
  get: `${WORK_ENVIRONMENT}?page=${page}`,
  take: pageOf<WorkEnvironmentSurvey>,
  latest: true,
}));

/** Chooses the survey that is answered, or whose results are shown. */
export const selectWorkEnvironment = (work_environment: WorkEnvironmentSurvey) => ({
  type: ActionTypes.WORK_ENVIRONMENT_SELECT,
  work_environment,
});

export const getWorkEnvironment = (id: Id) =>
  lookUp(`${WORK_ENVIRONMENT}${id}/`, { take: itemOf<WorkEnvironmentSurvey>, as: 'user' });

export interface SurveyQuestion {
  pk: Id;
  question: string;
  /** "multichoice" is answered with a face, "open" with a text. */
  question_type: string;
  options?: FaceOptionSet[];
}

export const getSurveyQuestions = (id: Id) =>
  lookUp(`${WORK_ENVIRONMENT}questions/?work_environment_id=${id}`, {
    take: dataOf(listOf<SurveyQuestion>),
    as: 'user',
  });

export interface SurveyAnswer {
  question: Id;
  /** The number of a face, or a text. */
  answer: number | string;
  type: 'multichoice' | 'open';
  answer_to_face_comment?: string;
}

export const postSurveyAnswers = (answers: SurveyAnswer[], signal?: AbortSignal) =>
  lookUp(`${WORK_ENVIRONMENT}answers/`, {
    json: { answers },
    changes: RouteNames.WORK_ENVIROEMNT,
    as: 'user',
    signal,
  });

interface SurveyTerms {
  id: Id;
  title: string;
}

export const getSurveyTerms = () =>
  lookUp(`${WORK_ENVIRONMENT}terms-conditions/list/`, { take: pageOf<SurveyTerms>, as: 'user' });

export const getReminderDays = () =>
  lookUp(`${WORK_ENVIRONMENT}reminder_days/`, { take: dataOf(listOf<ReminderDay>), as: 'user' });

export interface WorkEnvironmentQuestionType {
  pk: Id;
  question_type: string;
  options?: FaceOptionSet[];
}

export const getQuestionTypes = () =>
  lookUp(`${WORK_ENVIRONMENT}questions_types/`, {
    take: dataOf(listOf<WorkEnvironmentQuestionType>),
    as: 'user',
  });

export const postWorkEnvironment = (survey: SurveyForm, signal?: AbortSignal) =>
  lookUp(WORK_ENVIRONMENT, {
    json: survey,
    take: itemOf,
    changes: RouteNames.WORK_ENVIROEMNT,
    signal,
  });

/** Reminds the receivers of a survey on some days of the week. */
export const postReminder = (survey: Id, reminder: ReminderForm) =>
  lookUp(`${WORK_ENVIRONMENT}reminder/crud/`, {
    form: [
      ['work_environment', survey],
      ...reminder.days.map((day) => ['reminder_days_id', day] as const),
      ['reminder_time', reminder.time],
      ['reminder_message', reminder.message],
    ],
  });

/** The days on which the periods between two days begin. */
export const getPeriods = (id: Id, start_date: string, end_date: string) =>
  lookUp(
    `${WORK_ENVIRONMENT}filters_results/?work_environment_id=${id}&start_date=${start_date}&end_date=${end_date}`,
    { take: datesOf, as: 'user' },
  );

const datesOf = dataOf((answer) =>
  Array.isArray(answer) && answer.every((date) => typeof date === 'string')
    ? (answer as string[])
    : undefined,
);

/** How many users chose a face, and how the chart colours it. */
export interface OptionCount {
  count: number;
  name: string;
  /** "#" and six hexadecimal digits. */
  color?: string;
}

export interface QuestionResult {
  question: string;
  responses: { type: 'list'; data: string[] } | { type: 'option'; data: OptionCount[] };
}

/** The results of the period that holds the day. */
export const getResults = (id: Id, day: string) =>
  lookUp(`${WORK_ENVIRONMENT}results_poll/${id}/?cut=${day}`, {
    take: listOf<QuestionResult>,
    as: 'user',
  });
