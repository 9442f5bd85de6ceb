/*
 * Checks how a poll stands by its deadline, answer and owner, and that failed requests leave the
 * stored polls alone. The second test lines up seven server answers that are used in order, six by
 * the loop and the last by the final post, so adding or moving a step means changing both lists.
 */
import { dayjs } from '@/core/dates';
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { deletePoll, getPolls, getPollsDetail, postPollsQuestion } from './requests';
import { polls } from './slice';
import { isDue, standingOf } from './standing';

/**
 * Written as local time without a zone, the way reception_date is.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').format('YYYY-MM-DDTHH:mm:ss');
const asked = { id: 1, need_to_answer: true };

test.each([
  ['open', { ...asked, reception_date: inMinutes(1) }, 'Realizar', true],
  ['over', { ...asked, reception_date: inMinutes(-1) }, 'Terminada', false],
  [
    'answered',
    { ...asked, reception_date: inMinutes(1), user_answered: true },
    'Completada',
    false,
  ],
  ['always open', asked, 'Realizar', true],
  ['always open, and answered', { ...asked, user_answered: true }, 'Realizar', false],
  ['own', { id: 1, is_owner: true }, 'Dueño', false],
  ["somebody else's", { id: 1 }, undefined, false],
])('a poll that is %s', (_, poll, standing, due) => {
  expect([standingOf(poll), isDue(poll)]).toEqual([standing, due]);
});

test('only what the school confirms changes the polls', async () => {
  const store = withSlice(polls);
  answering(
    { body: [{ id: 1 }, { id: 2 }] },
    { status: 500, body: {} },
    { body: {} },
    { status: 500, body: {} },
    { body: { id: 2 } },
    { status: 403, body: {} },
    { body: { status: 'success' } },
  );
  const answers = [{ question: 5, type: 'Open', answer: 'Sí' }];
  const outcomes = [];
  for (const step of [
    getPolls(),
    getPolls(),
    getPolls(),
    postPollsQuestion(2, answers),
    getPollsDetail(2),
    deletePoll(2),
  ])
    outcomes.push((await store.dispatch(step)).status);
  // The third step fails because an empty object is no list, the fifth because the poll comes
  // without questions.
  expect(outcomes).toEqual(['success', 'fail', 'fail', 'fail', 'fail', 'fail']);
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, { id: 2 }], poll: { questions: [] } });
  // The looser match above lets extra fields pass; this one shows that the failed post did not
  // mark the poll as answered.
  expect(store.slice().data[1]).toEqual({ id: 2 });

  await store.dispatch(postPollsQuestion(2, answers));
  expect(store.slice().data).toEqual([{ id: 1 }, { id: 2, user_answered: true }]);
});
