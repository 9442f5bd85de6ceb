/*
 * Checks the rules of the questionnaire as plain functions, with nothing rendered. `asked` builds
 * the questions from a map of short names and answers, and the tables pair such maps with the
 * outcome or the first unmet requirement. The last tests look at what is sent and at how received
 * questions are sorted and blanked.
 */
import { answersOf, type Entry, outcomeOf, questionsOf, requirementsOf } from './survey';

/**
 * `picture` stands for a type that the rules do not know: it is neither needed nor sent, so a page
 * with nothing else counts as having no questions to complete.
 */
const TYPES = {
  gate: 'has_symptoms',
  cough: 'symptoms',
  awareness: 'awareness_question',
  contact: 'contact_suspicious_covid',
  livesWith: 'person_you_live_with_symptoms',
  place: 'collaborator',
  remark: 'open_question',
  picture: 'a_later_kind',
};

/** Questions by their names in `TYPES`, with what was answered. */
const asked = (entries: Partial<Record<keyof typeof TYPES, Entry>>, more = {}) =>
  Object.entries(entries).map(([name, answer], index) => ({
    id: name,
    order: index + 3,
    question_type: TYPES[name as keyof typeof TYPES],
    body: '',
    answer,
    ...more,
  }));

// The rows fix the precedence: awareness wins only without symptoms, then come contact, living
// with somebody ill, and symptoms. In the fourth row the gate's no cancels the ticked cough, which
// leaves 'canAttend'.
test.each([
  [{ cough: false, livesWith: false }, 'canAttend'],
  [{ cough: true, livesWith: false }, 'symptoms'],
  [{ cough: true, livesWith: true }, 'livesWith'],
  [{ gate: false, cough: true }, 'canAttend'],
  [{ awareness: true, contact: true, cough: false }, 'awareness'],
  [{ awareness: true, contact: true, cough: true }, 'contact'],
  [{ awareness: true, cough: true }, 'symptoms'],
])('%j leads to "%s"', (entries, outcome) => {
  expect(outcomeOf(asked(entries))).toBe(outcome);
});

const SYMPTOM = 'Debes seleccionar al menos un síntoma';
const ALL = 'Debes completar todas las respuestas';

// `asked` numbers its questions from 3, so only rows that pass `order: 2` reach the exception for
// a contact question. A gate that is still null asks for a symptom just as a yes does; only a no
// lifts that.
test.each([
  [asked({}), ALL],
  [asked({ picture: null }), ALL],
  [asked({ gate: true, cough: null }), SYMPTOM],
  [asked({ gate: null, cough: null }), SYMPTOM],
  [asked({ gate: false, cough: null }), undefined],
  [asked({ cough: null }), ALL],
  [asked({ cough: false, place: null }), ALL],
  [asked({ cough: false, remark: null }), undefined],
  [asked({ cough: false, remark: ' ' }, { required: true }), ALL],
  // An answer that nobody needs does not stand for one that is missing.
  [[...asked({ contact: false }, { order: 2 }), ...asked({ cough: false, livesWith: null })], ALL],
  [[...asked({ contact: null }, { order: 2 }), ...asked({ cough: false })], undefined],
])('%j lacks: %s', (questions, message) => {
  // The first item of a requirement can be a count as well as a boolean, hence the test for falsy.
  // When all hold, `find` gives undefined.
  expect(requirementsOf(questions).find(([holds]) => !holds)?.[1]).toBe(message);
});

test('symptoms that were hidden again are sent as none', () => {
  // The gate itself is not sent, the unanswered awareness question is left out, and an empty
  // remark goes as it is.
  expect(answersOf(asked({ gate: false, cough: true, awareness: null, remark: '' }))).toEqual([
    { question: 'cough', type: 'Boolean', answer: false },
    { question: 'remark', type: 'Open', answer: '' },
  ]);
});

test('a yes is sent only of questions that ask for yes or no', () => {
  // `place` needs an option's id, so `true` is no answer to it.
  expect(answersOf(asked({ contact: true, place: true, picture: true }))).toEqual([
    { question: 'contact', type: 'Boolean', answer: true },
  ]);
});

test('questions come in their order, and texts and options blank', () => {
  // The questions get the orders 3, 4 and 5 and arrive reversed. Sorting restores them, while the
  // text and the option 7 become null and the yes stays.
  const sent = asked({ remark: 'before', place: 7, cough: true }).reverse();
  expect(questionsOf(sent)?.map(({ id, answer }) => [id, answer])).toEqual([
    ['remark', null],
    ['place', null],
    ['cough', true],
  ]);
});
