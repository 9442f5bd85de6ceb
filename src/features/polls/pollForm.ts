import { type Dayjs } from 'dayjs';

import { type Audience, hasReceivers, receiversForm } from '@/core/audience';
import { dayjs } from '@/core/dates';
import type { FormMedia } from '@/core/publications/types';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { PollForm } from './requests';

export interface QuestionEntry {
  body: string;
  answers: { title: string }[];
}

/** What the author has entered so far. */
export interface PollEntries {
  name: string;
  cover_image: FormMedia | null;
  body: string;
  /** Until when the poll takes answers. */
  deadline: Dayjs;
  status: string;
  questions: QuestionEntry[];
}

export const noEntries = (): PollEntries => ({
  name: '',
  cover_image: null,
  body: '',
  deadline: dayjs().startOf('minute'),
  status: '',
  questions: [],
});

/** The entries with another one in its place, or without one of them. */
export const withEntry = <Entry>(entries: Entry[], place: number, changed: Entry) =>
  entries.map((entry, index) => (index === place ? changed : entry));
export const withoutEntry = <Entry>(entries: Entry[], place: number) =>
  entries.filter((_, index) => index !== place);

const isWritten = ({ body, answers }: QuestionEntry) =>
  [body, ...answers.map(({ title }) => title)].every((text) => text.trim());

/** `name` is what the school calls one poll. */
export const requirements = (
  { questions, ...entries }: PollEntries,
  audience: Audience,
  name: string,
): Requirement[] => [
  [entries.name, `Escribe un título para la ${name}`],
  [entries.deadline.isAfter(dayjs()), `Fecha de recepcion de la ${name} debe ser futura`],
  [entries.status, `Seleccione un estatus para la ${name}`],
  [questions.length, 'Agrega como minimo una pregunta'],
  [questions.every(isWritten), 'Todos los campos son requeridos'],
  [hasReceivers(audience), 'Se debe escoger como minimo un destinatario'],
];

/** A question without answers to choose from takes a text. */
export const finished = (
  { deadline, questions, ...entries }: PollEntries,
  audience: Audience,
): PollForm => ({
  ...entries,
  ...receiversForm(audience),
  reception_date: deadline.format('YYYY-MM-DDTHH:mm:ss'),
  questions: questions.map((question) => ({
    ...question,
    question_type: question.answers.length > 0 ? 'Multiple' : 'Open',
  })),
});
