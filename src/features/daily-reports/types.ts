import type { Id } from '@/core/server/http';

/** How a day went, where a question offers these three faces. */
export type Face = 'yes' | 'regular' | 'no';

export interface QuestionOption {
  title?: string;
  /** The path of a picture. */
  image?: string;
  /** Whether it was chosen; of an open question the written text. */
  answer?: boolean | string;
  /** Of an open question: the report that the text belongs to; 0 for none. */
  report?: Id;
}

/** A question of the school's, and in a report also what was answered. */
export interface DailyReportQuestion {
  id: Id;
  order: number;
  body: string;
  question_type: 'open_answer' | 'unique_answer' | 'multiple_answer';
  answer?: Face | null;
  /** Stands under the chosen face. */
  show_answer?: string;
  /** Pictures that the school has in place of the faces. */
  images_smile?: Partial<Record<Face, string>>;
  colors?: Partial<Record<Face, string>>;
  options?: QuestionOption[];
  observation?: string;
}

export interface DailyReportOpenAnswer {
  question: Id;
  response: string;
}

/** Somebody who has seen or read a report. */
export interface Reader {
  id: Id;
  name: string;
}

/** A student as the teacher's lists and the families' profiles have him. */
export interface Student {
  id?: Id;
  first_name?: string;
  last_name?: string;
  profile?: { avatar?: string | null };
  grade?: { name?: string } | string | null;
  group_info?: { name?: string } | null;
  /** The record of the group, or only its id. */
  group?: { name?: string } | Id | null;
}

/** What a teacher writes about the day of a small child. */
export interface DailyReport {
  id: Id;
  student: Id;
  created_date: string;
  teacher?: Id;
  teacher_info?: { first_name?: string; last_name?: string };
  student_info?: Student;
  questions?: DailyReportQuestion[];
  questions2?: DailyReportOpenAnswer[];
  others_activities?: string;
  additional_comments?: string;
  album_id?: Id | null;
  report_documents?: string[];
  viewed?: Reader[];
  read?: Reader[];
}
