import { type Account, idOf } from '../../people/people.ts';
import { clockHoursAgo } from '../../tools/days.ts';

export interface Question {
  id: number;
  body: string;
  question_type: string;
  answers: { id: number; title: string }[];
}

export const draft = 1;

export interface Poll {
  id: number;
  name: string;
  /** An HTML fragment. */
  body: string;
  image: string;
  headquarter: number;
  created_by: number;
  /** Either a draft or published. */
  status: number;
  /** A moment by the school's clock; empty for a poll that stays open. */
  reception_date: string;
  /** The ids of those who are asked; everybody but the author when null. */
  audience: number[] | null;
  questions: Question[];
}

/** A question, and its answers if it does not take a text. */
type Asked = [body: string, ...answers: string[]];

/** Name, text, in how many hours it closes, the author, the questions and whether it has a picture. */
const items: [string, string, number | null, string, Asked[], boolean?][] = [
  [
    'Salida pedagógica de octubre',
    'Queremos elegir el lugar entre todos. Mira las <a href="https://salidas.example/lugares">tres propuestas</a> antes de responder.',
    72,
    'profesor',
    [
      ['¿A dónde prefieres ir?', 'Jardín botánico', 'Museo de ciencias', 'Granja escolar'],
      ['¿Qué te gustaría aprender allí?'],
      ['¿Puedes acompañar al grupo?', 'Sí', 'No'],
    ],
    true,
  ],
  [
    'Menú del comedor',
    'Tu respuesta ayuda a planear el próximo mes.',
    null,
    'rectora',
    [['¿Qué te gustaría comer más seguido?', 'Sopas', 'Pastas', 'Ensaladas']],
  ],
  [
    'Horario de la reunión de padres',
    'La reunión será en el coliseo.',
    -24,
    'rectora',
    [['¿Qué hora te queda mejor?', '7:00 a. m.', '5:30 p. m.']],
  ],
  [
    'Actividades de la tarde que las familias quieren para el segundo semestre del año',
    'Escribe todas las ideas que tengas.',
    200,
    'profesor',
    [['¿Qué actividades te gustaría que ofreciéramos?']],
  ],
];

export const seed = (everybody: Account[]) => ({
  polls: items.map(([name, body, hours, author, questions, hasPicture = false], index): Poll => ({
    id: 8001 + index,
    name,
    body: `<p>${body}</p>`,
    image: hasPicture ? `/media/scenes/encuesta-${index}.svg` : '',
    headquarter: 1,
    created_by: idOf(everybody, author),
    status: 2,
    reception_date: hours === null ? '' : clockHoursAgo(-hours).replace(' ', 'T'),
    audience: null,
    questions: questions.map(([question, ...answers], place) => ({
      id: 8100 + index * 10 + place,
      body: question,
      question_type: answers.length > 0 ? 'Multiple' : 'Open',
      answers: answers.map((title, choice) => ({
        id: 8200 + index * 100 + place * 10 + choice,
        title,
      })),
    })),
  })),
  /** What users have answered, by "user poll". */
  pollAnswers: new Map<string, { question: number; type: string; answer: unknown }[]>(),
});
