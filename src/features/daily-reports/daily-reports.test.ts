/*
 * Pins the rules of the daily reports: which address is asked for, how an answer merges into the
 * store, what the calendar shows and how answers are sent. The store tests line up server answers
 * with `answering` before they dispatch, then read the slice that the reducer leaves. The calendar
 * and answer tests call plain functions without a store.
 */
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { answersOf, type AskedQuestion, sentAnswers, unanswered, withoutChoice } from './answers';
import { reportMonths } from './months';
import {
  dailyReportsSetViewedReport,
  getReports,
  type ReportOptions,
  setChildrenActive,
} from './requests';
import { daily_reports, editedReport } from './slice';
import type { DailyReport, DailyReportQuestion } from './types';

/**
 * The cast leaves out the other fields, so a test that needs more, such as questions, has to add
 * them itself.
 */
const report = (id: number, student: number, created_date = '2021-03-04T10:00:00') =>
  ({ id, student, created_date, viewed: [] }) as DailyReport;

const answer = (...results: DailyReport[]) => ({ body: { results } });

/** Two children with a report each. */
async function loaded() {
  const store = withSlice(daily_reports);
  answering(answer(report(1, 57), report(2, 58)));
  await store.dispatch(getReports());
  return store;
}

// Missing parts leave their `&` behind: three empty ones give `?&&`, and a student alone gives
// `?student=57&&`. Mode 1 drops the whole query, even when a student is given.
test.each<[ReportOptions, 0 | 1, string]>([
  [{}, 0, 'reports/?&&'],
  [{ student_id: 57, year: 2021, month: 3 }, 0, 'reports/?student=57&year=2021&month=3'],
  [{ student_id: 57 }, 0, 'reports/?student=57&&'],
  [{ student_id: 57 }, 1, 'reports/'],
])('reports of %j in mode %s are asked for at %s', async (options, mode, path) => {
  const asked = answering(answer());
  await withSlice(daily_reports).dispatch(getReports(options, mode));
  expect(asked[0]!.address.split('/daily_reports/')[1]).toBe(path);
});

// Each case starts from reports 1 (student 57) and 2 (student 58). A load for 57 drops report 1
// and keeps 2, so adding 3 gives [2, 3]. A month drops nothing, and report 1, which comes again,
// is not doubled. A body without `results` changes nothing, whereas an empty list for everybody
// would clear the store.
test.each<[string, ReportOptions, object, number[]]>([
  ['all', {}, answer(report(3, 57)), [3]],
  ['a child', { student_id: 57 }, answer(report(3, 57)), [2, 3]],
  ['a child by text', { student_id: '57' }, answer(), [2]],
  ['a month', { student_id: 57, month: 2 }, answer(report(1, 57), report(3, 57)), [1, 2, 3]],
  ['nothing', {}, { status: 0 }, [1, 2]],
  ['no reports', {}, { body: {} }, [1, 2]],
])('a load of %s', async (_, options, next, ids) => {
  const { dispatch, slice } = await loaded();
  answering(next);
  await dispatch(getReports(options));
  expect(slice().data.map(({ id }) => id)).toEqual(ids);
});

test('the month before is forgotten with the reports that it follows', async () => {
  const { dispatch, slice } = await loaded();
  const previous_period = { year: 2021, month: 1 };
  // The answers are used in order: the first names January as the month before February, the
  // second belongs to the load for everybody, which starts the periods afresh.
  answering({ body: { results: [], student_id: 57, previous_period } }, answer(report(1, 57)));
  await dispatch(getReports({ student_id: 57, year: 2021, month: 2 }));
  expect(slice().previous_periods).toEqual({ 57: previous_period });
  await dispatch(getReports());
  expect(slice().previous_periods).toEqual({});
});

test('a user has seen a report once, and the next user of the phone sees none', async () => {
  const { dispatch, slice } = await loaded();
  // The ids come once as numbers and once as text; both must count as the same report and the same
  // user.
  dispatch(dailyReportsSetViewedReport(1, 9, 'Ana Ruiz'));
  dispatch(dailyReportsSetViewedReport('1', '9', 'Ana Ruiz'));
  expect(slice().data[0]!.viewed).toEqual([{ id: 9, name: 'Ana Ruiz' }]);
  // None of the slice's own handlers names this action, yet it must empty the reports.
  dispatch({ type: 'DELETE_DATA_SESSION' });
  expect(slice().data).toEqual([]);
});

test('the newest report of the student is edited', async () => {
  const { dispatch, slice } = withSlice(daily_reports);
  answering(
    // Ten at night in one zone is later than three in the morning of the next day in another.
    answer(
      report(1, 57, '2021-03-05T03:00:00Z'),
      report(2, 57, '2021-03-04T23:00:00-05:00'),
      report(3, 58),
    ),
  );
  await dispatch(getReports());
  // In UTC the reports of student 57 are from 03:00 and 04:00 on 5 March, so report 2 is newer by
  // an hour although its date text sorts first. No active date is set, so the newest one counts.
  dispatch(setChildrenActive('57'));
  expect(editedReport({ daily_reports: slice() })?.id).toBe(2);
});

test('the calendar shows reports, school days without one, and nothing of today', () => {
  // This is a Wednesday. A day without a report is listed if its midnight lies before the same
  // time yesterday: 9 February at 00:00 precedes 9 February at 09:00 and is listed, while 10
  // February is not.
  jest.useFakeTimers({ now: new Date('2021-02-10T09:00:00') });
  const months = reportMonths([
    report(1, 57, '2021-02-04T08:00:00'),
    report(2, 57, '2021-02-02T12:00:00'),
    report(3, 57, '2021-02-02T08:00:00'),
    report(4, 57, '2021-01-30T08:00:00'),
  ]);
  jest.useRealTimers();
  expect(months.map(({ name }) => name)).toEqual(['febrero', 'enero']);
  // The 2nd has reports at 8:00 and 12:00, and the later one, report 2, wins. The 6th and 7th are
  // a weekend without reports and drop out.
  const days = months[0]!.days.map(({ day, report: one }) => [day, one?.id]);
  expect(days).toEqual([[1], [2, 2], [3], [4, 1], [5], [8], [9]].map(([a, b]) => [a, b]));
  // All the school days of January, and a Saturday with a report.
  expect(months[1]!.days).toHaveLength(22);
});

/**
 * The order runs against the id: ids 1 to 4 get orders 9 to 6, so sorting by order returns them as
 * 4, 3, 2, 1.
 */
const question = (id: number, question_type: DailyReportQuestion['question_type']) => ({
  id,
  order: 10 - id,
  body: `${id}`,
  question_type,
});

test('every kind of answer is sent', () => {
  const asked: AskedQuestion[] = unanswered([
    { ...question(1, 'open_answer') },
    { ...question(2, 'open_answer') },
    { ...question(3, 'unique_answer'), answer: 'yes' },
    { ...question(4, 'multiple_answer'), options: [{ title: 'Sopa', answer: true }] },
  ]);
  expect(asked.map(({ id }) => id)).toEqual([4, 3, 2, 1]);
  const [food, mood, ...open] = asked as [AskedQuestion, AskedQuestion, ...AskedQuestion[]];
  // Both questions came in with an answer, "yes" and a ticked option; a new report must start
  // without them.
  expect([food.options?.[0]?.answer, mood.answer]).toEqual([false, null]);
  // An observation does not stand in for a ticked option, so `food` is still reported. `mood` is
  // not, although its answer is null.
  expect(
    withoutChoice([
      { ...food, observation: 'Poco' },
      { ...mood, observation: 'Bien' },
    ]),
  ).toEqual([{ ...food, observation: 'Poco' }]);

  const sent = sentAnswers([
    food,
    mood,
    ...open.map((one) => ({ ...one, response: `r${one.id}` })),
  ]);
  expect(sent.questions).toEqual([food, { ...mood, options: null }]);
  expect(sent.questions2).toEqual([
    { question: 2, response: 'r2' },
    { question: 1, response: 'r1' },
  ]);
});

test('an edited report begins with what was written, wherever the server has put it', () => {
  // The edited report has id 5. The answer to question 1 carries that id and is taken, the one to
  // question 2 carries 0 and is left out, and question 3 gets its words from `questions2`.
  const questions = [
    { ...question(1, 'open_answer'), options: [{ answer: 'Leyó', report: 5 }] },
    { ...question(2, 'open_answer'), options: [{ answer: 'Nada', report: 0 }] },
    { ...question(3, 'open_answer') },
  ];
  const edited = { ...report(5, 57), questions, questions2: [{ question: 3, response: 'Saltó' }] };
  expect(sentAnswers(answersOf(edited)).questions2).toEqual([
    { question: 3, response: 'Saltó' },
    { question: 1, response: 'Leyó' },
  ]);
});
