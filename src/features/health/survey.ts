import { listOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import type { HealthSurveyStatus, UserProfile } from '@/core/session/types';
import { sameId } from '@/core/store/lists';
import type { Requirement } from '@/ui/publishing/isComplete';

/** Yes or no, what was typed, or the chosen option's id; nothing before there is an answer. */
export type Entry = boolean | Id | null;

export interface HealthSurveyQuestion {
  id: Id;
  order: number;
  question_type: string;
  body: string;
  /** The same, said to a student. */
  body_student?: string;
  /** Only open questions can do without an answer. */
  required?: boolean;
  options_question?: { id: Id; body: string }[];
  answer?: Entry;
}

export type HealthSurveyAnswer = { question: Id } & (
  | { type: 'Boolean'; answer: boolean }
  | { type: 'Option_question'; options: [{ option_answer: Id }] }
  | { type: 'Open'; answer: string | null }
  | { type: 'Contact_people'; responses: Contact[] }
);

/** Somebody with whom the user was in contact. */
export interface Contact {
  name: string;
  relationship: string;
}

const [GATE, SYMPTOM, CONTACT] = ['has_symptoms', 'symptoms', 'contact_suspicious_covid'];
const [AWARENESS, LIVES_WITH] = ['awareness_question', 'person_you_live_with_symptoms'];
const YES_NO = [GATE, SYMPTOM, CONTACT, AWARENESS, LIVES_WITH];

export const isYesNo = ({ question_type }: HealthSurveyQuestion) => YES_NO.includes(question_type);
export const isSymptom = ({ question_type }: HealthSurveyQuestion) => question_type === SYMPTOM;
export const isOpen = ({ question_type }: HealthSurveyQuestion) =>
  question_type === 'open_question';
export const hasOptions = ({ question_type }: HealthSurveyQuestion) =>
  ['collaborator', 'student'].includes(question_type);

/** The questions of an answer in their order; only yes and no can be answered beforehand. */
export const questionsOf = (answer: unknown) =>
  listOf<HealthSurveyQuestion>(answer)
    ?.map((question) => ({ ...question, answer: isYesNo(question) ? question.answer : null }))
    .sort((one, other) => one.order - other.order);

/** Asks whether there are symptoms at all: only then each of them can be ticked. */
export const gateOf = (questions: HealthSurveyQuestion[]) =>
  questions.find(({ question_type }) => question_type === GATE);

const symptomsIn = (questions: HealthSurveyQuestion[]) =>
  gateOf(questions)?.answer === false
    ? []
    : questions.filter((question) => isSymptom(question) && question.answer === true);

/** What is sent of a page. */
export const answersOf = (questions: HealthSurveyQuestion[]) =>
  questions.flatMap((question): HealthSurveyAnswer[] => {
    const { id, question_type, answer } = question;
    if (question_type === GATE) return [];
    if (isSymptom(question) && gateOf(questions))
      return [{ question: id, type: 'Boolean', answer: symptomsIn(questions).includes(question) }];
    if (isOpen(question))
      return [{ question: id, type: 'Open', answer: (answer as string | null) ?? null }];
    if (isYesNo(question) && typeof answer === 'boolean')
      return [{ question: id, type: 'Boolean', answer }];
    if (hasOptions(question) && answer != null && typeof answer !== 'boolean')
      return [{ question: id, type: 'Option_question', options: [{ option_answer: answer }] }];
    return [];
  });

/** The school can ask for contacts a second time; that question may stay open. */
const isNeeded = (question: HealthSurveyQuestion) =>
  (isYesNo(question) || isOpen(question) || hasOptions(question)) &&
  !(question.question_type === CONTACT && question.order === 2);

/** What the first page must hold before it is sent. */
export function requirementsOf(questions: HealthSurveyQuestion[]): Requirement[] {
  const gate = gateOf(questions);
  const needsSymptom = gate && gate.answer !== false && questions.some(isSymptom);
  const isAnswered = (question: HealthSurveyQuestion) => {
    if (isSymptom(question) && gate) return true;
    if (isOpen(question))
      return !question.required || Boolean(String(question.answer ?? '').trim());
    return question.answer != null;
  };
  const needed = questions.filter(isNeeded);
  return [
    [!needsSymptom || symptomsIn(questions).length, 'Debes seleccionar al menos un síntoma'],
    [needed.length && needed.every(isAnswered), 'Debes completar todas las respuestas'],
  ];
}

/** What answers can lead to. */
export type Outcome = keyof typeof outcomes;

/** The school's message for each outcome, for the user himself and for a student. */
export const outcomes = {
  awareness: { self: 16, student: 15 },
  /** The second page asks for the people. */
  contact: { self: 8, student: 5 },
  livesWith: { self: 6, student: 3 },
  symptoms: { self: 10, student: 9 },
  canAttend: { self: 7, student: 4 },
  contactsSent: { self: 13, student: 12 },
} as const;

export function outcomeOf(questions: HealthSurveyQuestion[]): Outcome {
  const says = (type?: string) =>
    questions.some(({ question_type, answer }) => question_type === type && answer === true);
  const hasSymptoms = symptomsIn(questions).length > 0;
  if (says(AWARENESS) && !hasSymptoms) return 'awareness';
  if (says(CONTACT)) return 'contact';
  if (says(LIVES_WITH)) return 'livesWith';
  return hasSymptoms ? 'symptoms' : 'canAttend';
}

/** How the questionnaire of the user stands, or that of one of his children. */
export const statusOf = ({ childrens = [], ...own }: UserProfile, student: Id | null) =>
  childrens.find(({ id }) => sameId(id, student)) ?? (own as HealthSurveyStatus);
