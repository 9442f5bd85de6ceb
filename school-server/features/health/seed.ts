/*
 * Supplies the questionnaire's fixed texts and builds the health records that the school starts
 * with. The question lists and the messages are module constants shared by every caller, while
 * `seed` makes new arrays each time it is called. It finds people by username in the accounts it
 * is given, so those must be complete, parents included, before it runs.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

/**
 * `more` is spread last, so it can replace any field before it, `required` too. Passing
 * `undefined` for `body_student` falls back to `body`, which is how question 9008 reaches `more`
 * without repeating its text.
 */
const question = (
  id: number,
  question_type: string,
  body: string,
  body_student = body,
  more: object = {},
) => ({ id, order: id, question_type, body, body_student, required: false, ...more });

/**
 * Both lists below spread these same objects, so a change made to one of them at run time would
 * show for students and collaborators alike.
 */
const start = [
  question(9001, 'has_symptoms', '¿Presentas hoy algún síntoma?', '¿Te sientes enfermo hoy?'),
  question(9002, 'symptoms', 'Fiebre'),
  question(9003, 'symptoms', 'Tos'),
  question(9004, 'symptoms', 'Dolor de garganta'),
  question(
    9005,
    'contact_suspicious_covid',
    '¿Estuviste en contacto con alguien de quien se sospecha un contagio?',
  ),
  question(9006, 'person_you_live_with_symptoms', '¿Vives con alguien que tiene síntomas?'),
];

/** The questions of the first page for those who work at the school, and for those who learn there. */
export const questions = {
  collaborator: [
    ...start,
    question(9007, 'awareness_question', '¿Prefieres trabajar hoy desde tu casa?'),
    question(9008, 'collaborator', '¿Dónde trabajas hoy?', undefined, {
      options_question: [
        { id: 9021, body: 'En el colegio' },
        { id: 9022, body: 'En una salida' },
      ],
    }),
    question(9009, 'open_question', '¿Algo más que debamos saber?'),
  ],
  student: [
    ...start,
    question(9010, 'awareness_question', '¿La familia prefiere que hoy estudie en casa?'),
  ],
  /** The second page. */
  contact: [
    question(9011, 'contact_suspicious_covid', 'Escribe con quiénes estuviste en contacto.'),
  ],
};

const messages = {
  1: [
    'Cuidarnos es de todos',
    'Responde cada mañana la encuesta de salud, antes de salir de casa.',
  ],
  2: ['Tus datos', 'El colegio usa las respuestas solo para decidir quién puede venir cada día.'],
  3: ['', 'El estudiante debe quedarse en casa: vive con alguien que tiene síntomas.'],
  4: ['', 'El estudiante puede venir hoy al colegio.'],
  5: ['', 'Cuéntanos con quiénes estuvo el estudiante.'],
  6: ['', 'Quédate en casa hoy: vives con alguien que tiene síntomas.'],
  7: ['', 'Puedes venir hoy al colegio.'],
  8: ['', 'Cuéntanos con quiénes estuviste.'],
  9: ['', 'El estudiante debe quedarse en casa y consultar al médico.'],
  10: ['', 'Quédate en casa y consulta al médico.'],
  12: ['', 'El estudiante debe quedarse en casa mientras hablamos con sus contactos.'],
  13: ['', 'Quédate en casa mientras hablamos con tus contactos.'],
  15: ['', 'El estudiante se queda hoy en casa, como la familia prefiere.'],
  16: ['', 'Hoy trabajas desde tu casa.'],
} as const;

/**
 * Object keys come back from `Object.entries` as strings, so the id has to be text: '4' gives an
 * empty title and the body that lets the student come. An id without an entry, such as '11', or no
 * id at all, gives undefined.
 */
export const messageOf = (fixId: string | undefined) => {
  const found = Object.entries(messages).find(([id]) => id === fixId);
  return found && { title: found[1][0], body: found[1][1], link: '' };
};

interface HealthPoll {
  /** For whom it was answered, and by whom. */
  user: number;
  by: number;
  created_date: string;
  is_awareness: boolean;
  can_assist: boolean;
  answers: unknown[];
}

interface Reminder {
  id: number;
  user: number;
  is_active: boolean;
  hour: string;
  days: number[];
}

/**
 * The number is the poll's age in hours. 'aware' sets `is_awareness` and leaves `can_assist`
 * false, while 'cannot' leaves both false.
 */
const polls = (everybody: Account[]) =>
  (
    [
      ['tomas.ibarra', 0, 'can'],
      ['samuel.henao', 0, 'cannot'],
      ['valeria.arango', 0, 'aware'],
      ['luciana.parra', 24, 'can'],
      ['rectora', 24, 'can'],
      ['mateo.ruiz', 48, 'can'],
    ] as const
  ).map(([username, hours, result]): HealthPoll => {
    const user = idOf(everybody, username);
    // The first parent on the profile counts as the one who answered; somebody without parents
    // there answered in person, so `by` equals `user`.
    const parent = everybody.find(({ profile }) => profile.id === user)?.profile.parents[0];
    return {
      user,
      by: parent?.id ?? user,
      created_date: hoursAgo(hours),
      is_awareness: result === 'aware',
      can_assist: result === 'can',
      answers: [],
    };
  });

export const seed = (everybody: Account[]) => ({
  healthPolls: polls(everybody),
  healthReminders: [] as Reminder[],
  /** When the questionnaire can be answered; always, until a journey says otherwise. */
  healthWindows: [] as { start: string; end: string }[],
});
