import { RouteNames } from '@/core/navigation/routeNames';
import { dataOf, itemOf, listOf, pageOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import type { Membership } from '@/core/session/types';
import type { ReminderDay } from '@/ui/fields/WeekDays';

import { type HealthSurveyAnswer, questionsOf } from './survey';

const { COVID_REPORT, GROUPS } = APIRoutes;

/** A text that the school has written for one moment of the questionnaire. */
export interface HealthSurveyMessage {
  title?: string;
  body?: string;
  /** Where the text comes from. */
  link?: string | null;
}

export const INTRODUCTION = 1;
export const PRIVACY = 2;

const filledListOf = <Item extends object>(answer: unknown) => {
  const list = listOf<Item>(answer);
  return list?.length ? list : undefined;
};

const firstOf = <Item extends object>(answer: unknown) => listOf<Item>(answer)?.[0];

export const getSurveyMessage = (fixId: number) =>
  lookUp(`${COVID_REPORT}message/?fix_id=${fixId}`, {
    take: firstOf<HealthSurveyMessage>,
    as: 'user',
  });

/** A part of the day in which the questionnaire can be answered, as "HH:mm:ss". */
export interface HealthFillWindow {
  start: string;
  end: string;
}

export const getFillWindows = () =>
  lookUp(`${COVID_REPORT}hour_to_fill/`, { take: filledListOf<HealthFillWindow>, as: 'user' });

export const getSurveyHeader = () =>
  lookUp(`${COVID_REPORT}question_header/list/`, { take: firstOf<{ body?: string }>, as: 'user' });

/** The questions of a page; collaborators and students are asked different ones. */
export const getSurveyQuestions = (page: 1 | 2, asCollaborator: boolean) =>
  lookUp(
    `${COVID_REPORT}questions/?page_poll=${page}${asCollaborator ? '&collaborator=True' : ''}`,
    { take: questionsOf, as: 'user' },
  );

/** `son` is the student for whom the questionnaire was answered. */
export const postSurveyAnswers = (
  answers: HealthSurveyAnswer[],
  son: Id | null,
  signal?: AbortSignal,
) =>
  lookUp(`${COVID_REPORT}answers/`, {
    json: { answers, ...(son !== null && { son }) },
    changes: RouteNames.COVID_REPORT,
    // The user can have answered on another device, which the home does not know yet.
    contended: true,
    as: 'user',
    signal,
  });

interface Named {
  first_name?: string;
  last_name?: string;
}

/** Somebody's latest questionnaire. */
export interface LastPoll {
  created_date: string;
  is_awareness?: boolean;
  can_assist?: boolean;
  collaborator_guardian_data?: Named | null;
}

/** A member of the school as the health reports list them. */
export interface HealthReportPerson extends Named {
  id?: Id;
  identification_id?: string;
  member?: Membership[];
  group?: {
    name?: string;
    headquarters?: { name?: string } | null;
    director?: (Named & { email?: string }) | null;
  } | null;
  parents?: Named[];
  last_poll?: LastPoll | null;
  childrens?: HealthReportPerson[];
}

/** `filters` are the pairs that narrow the list. */
export const getReportPeople = (
  search: string,
  filters: string,
  page: number,
  signal: AbortSignal,
) =>
  lookUp(
    `${COVID_REPORT}students/?page=${page}&search_text=${encodeURIComponent(search)}${filters}`,
    { take: pageOf<HealthReportPerson>, signal },
  );

export const getReportPerson = (id: Id) =>
  lookUp(`${COVID_REPORT}students/?user_id=${id}`, { take: recordOf<HealthReportPerson> });

export interface ReportGroup {
  id: Id;
  name: string;
}

export const getReportGroups = () =>
  lookUp(`${GROUPS}?no_users=true`, {
    take: (answer) => listOf<ReportGroup>(recordOf<{ groups?: unknown }>(answer)?.groups),
  });

/** Answers of the reminders can name an error beside their list. */
const soundListOf = <Item extends object>(answer: unknown) =>
  recordOf<{ error?: unknown }>(answer)?.error ? undefined : dataOf(listOf<Item>)(answer);

export const getHealthReminderDays = () =>
  lookUp(`${COVID_REPORT}reminder_days/`, { take: soundListOf<ReminderDay>, as: 'user' });

/** When the school reminds a user of the questionnaire. */
export interface HealthSurveyReminder {
  id: Id;
  is_active?: boolean;
  /** As "HH:mm:ss". */
  hour: string;
  week_days?: { pk: Id }[];
}

/** A list with the user's only reminder, or with none. */
export const getOwnReminder = (user: Id = '') =>
  lookUp(`${COVID_REPORT}my_reminder/?user_id=${user}`, {
    take: soundListOf<HealthSurveyReminder>,
    as: 'user',
  });

interface HealthReminderForm {
  days: Id[];
  /** As "14:05 PM". */
  hour: string;
  is_active: boolean;
}

const reminderPath = `${COVID_REPORT}reminder/crud/`;

const reminderParts = ({ days, hour, is_active }: HealthReminderForm) => [
  ...days.map((day) => ['week_days_id', day] as const),
  ['hour', hour] as const,
  ['is_active', is_active] as const,
];

const changes = RouteNames.COVID_REPORT_SETTING_REMAINDER_USER;

export const postHealthReminder = (form: HealthReminderForm) =>
  lookUp(reminderPath, { form: reminderParts(form), take: itemOf<{ id: Id }>, changes });

export const putHealthReminder = (id: Id, form: HealthReminderForm) =>
  lookUp(`${reminderPath}${id}/`, { form: reminderParts(form), replaces: true, changes });
