/*
 * Defines the shape of surveys, the kinds of questions and the terms, and builds the surveys a
 * school starts with. One weekly and one single survey come with answers, so there are results to
 * show, and nine monthly ones start without. Dates are counted from the day on which seed runs.
 */
import { type Account, idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

export interface Question {
  pk: number;
  question: string;
  type: number;
}

interface Answer {
  user: number;
  /** The day on which it was given. */
  day: string;
  question: number;
  /** The number of a face, or a text. */
  answer: number | string;
  comment?: string;
}

export interface Survey {
  id: number;
  name: string;
  type_poll: number;
  since: string;
  until: string;
  description: string;
  terms: number;
  /** Who is asked; everybody when absent. */
  receivers?: number[];
  questions: Question[];
  answers: Answer[];
}

/**
 * These are the values of type_poll, and the periods of a survey depend on them.
 */
export const [SINGLE, DAILY, WEEKLY, MONTHLY] = [0, 1, 2, 3];

/** The kinds of questions: two scales of faces, and the text. */
export const [MOOD, AGREEMENT, TEXT] = [7301, 7302, 7303];

/**
 * The place of a caption, counted from 1, is the number that an answer stores, so reordering
 * captions changes the meaning of answers already given. A type listed here counts as a scale;
 * other questions are open.
 */
export const scales = {
  [MOOD]: { title: 'Estado de ánimo', captions: ['Muy mal', 'Mal', 'Regular', 'Bien', 'Muy bien'] },
  [AGREEMENT]: { title: 'Acuerdo', captions: ['En desacuerdo', 'Neutral', 'De acuerdo'] },
};

export const terms = [
  {
    id: 7311,
    title: 'Tratamiento de datos',
    terms: 'Tus respuestas se usan solo para mejorar el ambiente de trabajo.',
    body: '<h3>Tratamiento de datos</h3><p>La encuesta es voluntaria. Las respuestas se guardan un año y se publican sin nombres.</p>',
  },
  {
    id: 7312,
    title: 'Participación voluntaria',
    terms: 'Puedes dejar de participar cuando quieras.',
    body: '<p>Nadie está obligado a responder.</p>',
  },
];

/**
 * Leaves out receivers, so everybody is asked. Question numbers come from the survey's id: 7321
 * has 73210 and 73211.
 */
const survey = (
  id: number,
  name: string,
  type_poll: number,
  since: number,
  questions: [question: string, type: number][],
): Survey => ({
  id,
  name,
  type_poll,
  since: day(since),
  until: day(60),
  description:
    '<p>Queremos saber cómo te sientes en el colegio. Responder toma <strong>dos minutos</strong>.</p>',
  terms: 7311,
  questions: questions.map(([question, type], index) => ({ pk: id * 10 + index, question, type })),
  answers: [],
});

const monthly = [
  'Carga de trabajo',
  'Comunicación',
  'Reconocimiento',
  'Espacios de descanso',
  'Trabajo en equipo',
  'Formación',
  'Horarios',
  'Seguridad',
  'Bienestar',
];

function surveys(everybody: Account[]) {
  const week = survey(7321, '¿Cómo estuvo tu semana?', WEEKLY, -21, [
    ['¿Cómo te sentiste esta semana?', MOOD],
    ['¿Qué podemos mejorar?', TEXT],
  ]);
  const once = survey(7322, 'Sala de profesores', SINGLE, -5, [
    ['La nueva sala de profesores me gusta.', AGREEMENT],
  ]);
  // Who answered, how many days ago, which survey, and one entry for each of its questions in
  // order. Weekly answers lie at least seven days back, so they fall in earlier weeks and leave
  // the current one open to both people.
  const given: [string, number, Survey, (number | string)[]][] = [
    ['rectora', -14, week, [4, 'Más tiempo entre las clases.']],
    ['profesor', -14, week, [5, 'Nada, fue una gran semana.']],
    ['profesor', -7, week, [2, 'Menos reuniones los viernes.']],
    ['rectora', -2, once, [3]],
  ];
  // The destructured answers is the survey's own array, so pushing to it fills week and once
  // before they are returned.
  for (const [person, ago, { questions, answers }, entries] of given) {
    entries.forEach((answer, index) =>
      answers.push({
        user: idOf(everybody, person),
        day: day(ago),
        question: questions[index]?.pk ?? 0,
        answer,
      }),
    );
  }
  return [
    week,
    once,
    ...monthly.map((topic, index) =>
      survey(7331 + index, `${topic}: encuesta mensual`, MONTHLY, -70, [
        [`¿Cómo ves este tema: ${topic.toLowerCase()}?`, MOOD],
      ]),
    ),
  ];
}

interface Reminder {
  survey: number;
  days: number[];
  time: string;
  message: string;
}

export const seed = (everybody: Account[]) => ({
  surveys: surveys(everybody),
  surveyReminders: [] as Reminder[],
});
