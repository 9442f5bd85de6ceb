/*
 * Checks how the feature reshapes its data: pages in the slice, forms for the server, question
 * kinds, answers, period names and the address of the chart. The first test dispatches requests
 * against prepared answers; the others call one function directly with small inputs.
 */
import { nobody } from '@/core/audience';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { answersOf } from './answers';
import { newDraft, reminderForm, surveyForm } from './draft';
import { questionKinds } from './questionKinds';
import { getWorksEnvironments } from './requests';
import { chartOf, periodName } from './results';
import { work_environments } from './slice';

const friday = { pk: 45, name: 4 };

test('pages are added to the surveys held, and a failed one leaves them', async () => {
  const { dispatch, slice } = withSlice(work_environments);
  // Five answers for the five requests below, used in order: page 1 with surveys 1 and 2, page 2
  // with survey 3, an error 500, a body without a page, and page 1 again with survey 4.
  answering(page(1, 1, 2), page(2, 3), { status: 500 }, { body: {} }, page(1, 4));
  const ids = () => slice().data.map(({ id }) => id);
  await dispatch(getWorksEnvironments());
  // Page 3 is asked for twice, once for the error and once for the body without a page. Neither
  // may change the ids or move the pagination on from 2.
  for (const number of [2, 3, 3]) await dispatch(getWorksEnvironments(number));
  expect(ids()).toEqual([1, 2, 3]);
  expect(slice().pagination.page).toBe(2);
  // A request without a number brings the first page, which replaces the list instead of adding to
  // it.
  await dispatch(getWorksEnvironments());
  expect(ids()).toEqual([4]);
});

test('a reminder that the author has given up is not sent', () => {
  // The weekday and the hour are filled in, yet they do not count until `create_remainder` is
  // true.
  const draft = { ...newDraft(), week_days: [friday], hour_remainder: '07:30' };
  expect(reminderForm(draft)).toBeUndefined();
  const wanted = { ...draft, create_remainder: true };
  // The days are sent by `pk`, here 45, and not by `name`.
  expect(reminderForm(wanted)).toEqual({ days: [45], time: '07:30', message: '' });
  expect(reminderForm({ ...wanted, week_days: [] })).toBeUndefined();
});

test('the server gets the days and hours of a survey in its own way', () => {
  const draft = {
    ...newDraft(),
    start_date: '2026-03-02',
    since_time: '07:30',
    end_date: '2026-03-09',
    week_days_diary: [friday],
    questions: [{ title: '¿Qué tal?', type: 'open' as const, question_options_id: 9 }],
  };
  // The first day gets the start of the day and the last one its final second, so both count in
  // full. The question goes out with its option id 9 as `question_type`, not with the word 'open'.
  // Only the fields listed here are compared.
  expect(surveyForm(draft, nobody)).toMatchObject({
    since: '2026-03-02T00:00:00',
    since_time: '07:30T00:00:00',
    until: '2026-03-09T23:59:59',
    reminder_days_id: [45],
    questions: [{ question: '¿Qué tal?', question_type: 9 }],
  });
});

test('only scales with faces are offered, each by its own id', () => {
  // The first option has its own id, 8. The second has none and takes the `pk` of its type, 2. The
  // third type has no options and drops out, and the fourth gives `open` its `pk`, 4.
  const types = [
    { pk: 1, question_type: 'multichoice', options: [{ id: 8, title: 'Ánimo' }] },
    { pk: 2, question_type: 'multichoice', options: [{ title: 'Acuerdo' }] },
    { pk: 3, question_type: 'multichoice', options: [] },
    { pk: 4, question_type: 'open' },
  ];
  expect(questionKinds(types)).toEqual({
    scales: [
      { id: 8, title: 'Ánimo' },
      { id: 2, title: 'Acuerdo' },
    ],
    open: 4,
  });
});

test('answers are complete only when each question has one', () => {
  const questions = [
    { pk: 1, question: '', question_type: 'multichoice' },
    { pk: 2, question: '', question_type: 'open' },
  ];
  // The entries are keyed by the `pk` of the question; a comment travels beside the answer under a
  // name of its own.
  const entries = { 1: { answer: 5, comment: 'Sí' }, 2: { answer: 'Todo' } };
  expect(answersOf(questions, entries)).toEqual([
    { question: 1, answer: 5, type: 'multichoice', answer_to_face_comment: 'Sí' },
    { question: 2, answer: 'Todo', type: 'open' },
  ]);
  // An empty text counts as no answer, and one gap makes the whole result undefined, not a shorter
  // list.
  expect(answersOf(questions, { ...entries, 2: { answer: '' } })).toBeUndefined();
});

test.each([
  [1, '3 mayo'],
  [2, 'Semana del 3 mayo'],
  [3, 'mayo'],
])('a period of a survey of type %i is called "%s"', (type, name) => {
  expect(periodName(type, '2026-05-03')).toBe(name);
});

test('the chart gets every option, whatever its name holds', () => {
  // The `&` in the name must become %26, or it would start a new parameter. The colour loses its
  // `#`, which would begin a fragment, and an option without a colour still sends an empty one.
  const options = [
    { count: 4, name: 'Bien & bonito', color: '#FF0000' },
    { count: 6, name: 'Mal' },
  ];
  expect(chartOf(options)).toMatch(
    /\/es\/working_environment\/pie_chart\/\?option=4&name=Bien%20%26%20bonito&color=FF0000&option=6&name=Mal&color=$/,
  );
});
