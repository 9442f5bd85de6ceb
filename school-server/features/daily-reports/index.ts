/*
 * Serves the daily reports that teachers write about students, along with the questions, groups
 * and students needed to fill one in. Reading goes from the reports a user may see, through the
 * choice of a month, to sent, which adds names, captions and readers to a copy. Writing takes the
 * form apart in contentOf, changes school.dailyReports in place and answers with the same sent
 * shape. The month logic relies on the newest-first order that visible gives.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { pdf } from '../../pictures/documents.ts';
import type { School } from '../../school.ts';
import { profileOf } from '../../tools/accounts.ts';
import { allGroups } from '../../tools/audience.ts';
import { personOf } from '../../tools/content.ts';
import { interacted } from '../../tools/interactions.ts';
import { studiesOf } from '../../tools/profiles.ts';
import {
  anyone,
  type Answers,
  type Ask,
  created,
  file,
  form,
  found,
  headquarter,
  keep,
  nextId,
  Refusal,
  token,
} from '../../tools/table.ts';

import { type Question, questions, type Report } from './seed.ts';

export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'daily_reports', instance: null, dcount: 0 }];

/**
 * Keyed by the stored answer of a question. An answer that is missing or not listed here gets an
 * empty caption in sent.
 */
const captions: Record<string, string> = { yes: 'Sí', regular: 'Más o menos', no: 'No' };

/**
 * Gives an object with an empty name when the student has no studies on record, so callers can
 * read the name without a check.
 */
const gradeOf = (school: School, student: number) => ({
  name: studiesOf(school, student)?.grade ?? '',
});

/**
 * Nothing about readers is stored in the report: the accounts are searched for a recorded
 * interaction with its id, once for VIEWED and once for READ.
 */
const readersOf = (school: School, interaction: string, report: Report) =>
  school.accounts
    .filter((user) => interacted({ school, user }, interaction, 'report', report.id))
    .map(({ profile: { id, first_name, last_name } }) => ({
      id,
      name: `${first_name} ${last_name}`,
    }));

/**
 * Builds new objects for the report and its questions, so the derived fields stay out of the
 * stored report. Those fields are worked out again for every response and follow later changes.
 */
const sent = (school: School, report: Report) => ({
  ...report,
  questions: report.questions.map((question) => ({
    ...question,
    show_answer: captions[question.answer ?? ''] ?? '',
  })),
  teacher_info: personOf(school, report.teacher),
  student_info: { ...personOf(school, report.student), grade: gradeOf(school, report.student) },
  viewed: readersOf(school, 'VIEWED', report),
  read: readersOf(school, 'READ', report),
});

/** Families see the reports about their children, and the staff sees all. */
function visible({ school, user }: Ask) {
  // An empty list of children lifts the filter. The filter also yields a new array, so the sort
  // that follows doesn't reorder school.dailyReports.
  const { childrens } = user.profile;
  return school.dailyReports
    .filter(({ student }) => !childrens.length || childrens.some(({ id }) => id === student))
    .sort((a, b) => b.created_date.localeCompare(a.created_date));
}

/**
 * The date starts with year and month, so "2024-03-05T14:30:00" gives "2024-03". Such keys sort as
 * text in the order of time.
 */
const monthOf = ({ created_date }: Report) => created_date.slice(0, 7);

/** One month of a student's reports, by default the newest, and the month before that. */
function monthOfStudent(reports: Report[], student: number, wanted?: string) {
  // The reports must come newest first. A Set keeps the order of insertion, so months runs from
  // the newest to the oldest and its first entry is the default.
  const own = reports.filter((report) => report.student === student);
  const months = [...new Set(own.map(monthOf))];
  const month = wanted ?? months[0];
  // As months descends, the first smaller one is the nearest earlier month that has reports; empty
  // months are skipped. With "2024-05" and "2024-03", asking for May gives { year: 2024, month: 3
  // }. A student without reports has no month, so both the results and the previous period are
  // empty.
  const previous = months.find((one) => month && one < month);
  const [year, number] = previous?.split('-').map(Number) ?? [];
  return {
    results: own.filter((report) => monthOf(report) === month),
    student_id: student,
    previous_period: previous ? { year, month: number } : {},
  };
}

function list(ask: Ask) {
  const { student, year, month } = ask.query;
  const reports = visible(ask);
  // The month is padded so that it equals the keys of monthOf: year 2024 and month 3 make
  // "2024-03". Without a month this is undefined and the newest one is taken.
  const wanted = month && `${year}-${month.padStart(2, '0')}`;
  // Without a student, the result joins the newest month of each student, which may be a different
  // month for each. Paging back makes no sense there, so the previous period stays empty.
  const found_reports = student
    ? monthOfStudent(reports, Number(student), wanted)
    : {
        results: [...new Set(reports.map((report) => report.student))].flatMap(
          (one) => monthOfStudent(reports, one).results,
        ),
        student_id: null,
        previous_period: {},
      };
  // Runs after the month is chosen, so the search for readers is done just for the reports that go
  // out.
  return {
    ...found_reports,
    results: found_reports.results.map((report) => sent(ask.school, report)),
  };
}

/** The school's questions with the answers of a form; the texts come apart from the others. */
function answersOf({ form: written }: Ask, report: number): Question[] {
  // Both fields hold JSON text; malformed JSON throws here, before a report is added or changed.
  const answered = JSON.parse(written.text('questions')) as Question[];
  const texts = JSON.parse(written.text('questions2')) as { question: number; response: string }[];
  // An open answer among the others is refused with a 400 rather than ignored, because its text is
  // read from "questions2".
  const stranger = answered.find(({ question_type }) => question_type === 'open_answer');
  if (stranger) throw new Refusal(400, `Question ${stranger.id} is answered in "questions2"`);
  // Goes through the school's own list, so its order is kept, ids it doesn't have are dropped, and
  // a question without an answer stays in blank. A text wins over an entry in "questions" with the
  // same id.
  return questions().map((question) => {
    const text = texts.find((one) => one.question === question.id);
    if (text) return { ...question, options: [{ answer: text.response, report }] };
    return answered.find(({ id }) => id === question.id) ?? question;
  });
}

/**
 * The part of a report that creating and editing share. An edit replaces all three fields, so the
 * form has to carry the full set of answers again.
 */
const contentOf = (ask: Ask, id: number) => ({
  questions: answersOf(ask, id),
  others_activities: ask.form.text('others_activities'),
  additional_comments: ask.form.text('additional_comments'),
});

/**
 * Keeps the uploaded parts in the order of the form and passes over those without a file.
 */
const filesOf = ({ school, form: written }: Ask) =>
  written.parts.flatMap((part) => (part.file ? [keep(school, part.file)] : []));

function create(ask: Ask) {
  const { school, user, form: written } = ask;
  // Taken before the report is built, since the open answers carry the id of their report.
  const id = nextId(school.dailyReports);
  const report: Report = {
    id,
    student: Number(written.text('student_id')),
    teacher: user.profile.id,
    created_date: new Date().toISOString(),
    album_id: null,
    report_documents: filesOf(ask),
    ...contentOf(ask, id),
  };
  school.dailyReports.push(report);
  return created(sent(school, report));
}

function update(ask: Ask) {
  const report = found(ask.school.dailyReports, ask.params.id);
  // contentOf finishes before anything is assigned, so a refused form leaves the stored report as
  // it was. Student, teacher and date are not touched.
  Object.assign(report, contentOf(ask, report.id));
  // New files are added to the earlier ones, unlike the answers, which are replaced.
  report.report_documents.push(...filesOf(ask));
  return sent(ask.school, report);
}

const base = '/es/api/v2/daily_reports/';
/**
 * Form fields common to the create and update routes.
 */
const content = ['album_id?', 'student_id', 'others_activities', 'additional_comments'];

export const answers: Answers = {
  [`GET ${base}reports/?student?&year?&month?`]: token(list),
  'POST /es/api/v1/daily_reports/reports/': token(
    form('questions2', 'questions', ...content, 'documents_file@*'),
    create,
  ),
  [`PUT ${base}reports/:id/?is_app`]: token(
    form('questions', 'questions2', ...content, 'question', 'response', 'documents_file@*'),
    update,
  ),
  [`GET ${base}questions/?student_id`]: token(() => questions()),
  [`GET ${base}groups/`]: headquarter(({ school, headquarter: place }) =>
    allGroups(school)
      .filter((group) => group.headquarter === place?.id && group.students.length)
      .map(({ id, name }) => ({ id, name })),
  ),
  [`GET ${base}students/?group_id`]: headquarter(({ school, query }) => {
    // The lookup goes through the same groups as the list above, so the ids given there work here.
    const group = found(allGroups(school), query.group_id);
    return group.students.map((id) => ({
      ...personOf(school, id),
      group: group.id,
      grade: gradeOf(school, id),
    }));
  }),
  'GET /es/daily_reports/reports_pdf/:id': anyone(({ school, params }) => {
    const report = found(school.dailyReports, params.id);
    const student = profileOf(school, report.student);
    return file(
      'application/pdf',
      pdf('Reporte diario', [`${student?.first_name} ${student?.last_name}`, report.created_date]),
    );
  }),
};
