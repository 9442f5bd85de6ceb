import { type Audience, receiversForm } from '@/core/audience';
import { dayjs, today } from '@/core/dates';
import type { Id } from '@/core/server/http';
import type { ReminderDay } from '@/ui/fields/WeekDays';

export interface DraftQuestion {
  title: string;
  /** Answered with a face or with a text; nothing before the author decides. */
  type: 'multiple' | 'open' | null;
  /** The scale of a "multiple" one; the kind of all texts for an "open" one. */
  question_options_id?: Id | null;
}

/** A survey as its author writes it, step by step. Times are written as "HH:mm". */
export interface WorkEnvironmentDraft {
  title: string;
  term_and_condition_id: Id | null;
  /** One of `SurveyTypes`. */
  type_poll: number | null;
  start_date: string;
  since_time: string;
  end_date: string;
  limit_hour: boolean;
  hour_limit: string;
  create_remainder: boolean;
  hour_remainder: string;
  message_text: string;
  /** When the receivers are reminded. */
  week_days: ReminderDay[];
  /** When a daily survey is answered. */
  week_days_diary: ReminderDay[];
  questions: DraftQuestion[];
}

export const newQuestion: DraftQuestion = { title: '', type: null };

export function newDraft(): WorkEnvironmentDraft {
  const now = dayjs().format('HH:mm');
  return {
    title: '',
    term_and_condition_id: null,
    type_poll: null,
    start_date: today(),
    since_time: now,
    end_date: today(),
    limit_hour: false,
    hour_limit: now,
    create_remainder: false,
    hour_remainder: now,
    message_text: '',
    week_days: [],
    week_days_diary: [],
    questions: [],
  };
}

const idsOf = (days: ReminderDay[]) => days.map(({ pk }) => pk);

/** The survey as the server takes it. */
export function surveyForm(draft: WorkEnvironmentDraft, audience: Audience) {
  const { receivers, groups, globals, groups_free_asociation } = receiversForm(audience);
  return {
    name: draft.title,
    terms_and_conditions: draft.term_and_condition_id,
    type_poll: draft.type_poll,
    since: `${draft.start_date}T00:00:00`,
    // The server reads the time before the letter and nothing after it.
    since_time: `${draft.since_time}T00:00:00`,
    until: `${draft.end_date}T23:59:59`,
    receivers,
    limit_hour: draft.limit_hour,
    limit_time: draft.hour_limit,
    reminder_days_id: idsOf(draft.week_days_diary),
    groups,
    globals,
    groups_free_asociation,
    questions: draft.questions.map(({ title, question_options_id }) => ({
      question: title,
      question_type: question_options_id,
    })),
  };
}

export type SurveyForm = ReturnType<typeof surveyForm>;

export interface ReminderForm {
  days: Id[];
  time: string;
  message: string;
}

/** The reminder that the author wants; days that he ticked before he gave it up do not count. */
export function reminderForm(draft: WorkEnvironmentDraft): ReminderForm | undefined {
  if (!draft.create_remainder || draft.week_days.length === 0) return undefined;
  return {
    days: idsOf(draft.week_days),
    time: draft.hour_remainder,
    message: draft.message_text,
  };
}
