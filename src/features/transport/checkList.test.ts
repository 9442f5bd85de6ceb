/*
 * Checks the body built from a route, its questions and the entries.
 */
import { checkListBody } from './checkList';

test('the check list holds what was answered or commented', () => {
  // Only question 4 takes typed text. Question 3 has no entry and is left out, whereas 4 stays
  // with an empty answer.
  const questions = [1, 2, 3, 4].map((id) => ({ id, question: '', type: id === 4 ? 2 : 1 }));
  const entries = { 1: { answer: 2, comment: '' }, 2: { comment: 'Sin revisar' } };
  const route = { id: 41, bus: 7, assistant: { id: 102 }, passengers: [] };
  expect(checkListBody(route, '1', questions, entries)).toEqual({
    bus_id: 7,
    type_day: '1',
    user_id: 102,
    answers: [
      { question: 1, type: 1, answer: 2, comment: null },
      { question: 2, type: 1, answer: null, comment: 'Sin revisar' },
      { question: 4, type: 2, answer: '', comment: null },
    ],
  });
});
