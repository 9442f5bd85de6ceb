/*
 * Defines what a daily report and its questions look like, and makes the sample reports. The
 * questions function returns a blank set, which serves both as the form to fill in and as the base
 * of each sample. The seed takes that set apart by position, fills in the answers and then lets
 * the details of a row override the defaults.
 */
import { type Account, idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/**
 * How an answer is held depends on question_type: a single choice is in answer, several choices
 * are flags in options, and an open text is an option of its own.
 */
export interface Question {
  id: number;
  order: number;
  body: string;
  question_type: 'open_answer' | 'unique_answer' | 'multiple_answer';
  /**
   * Null until answered; the sample uses "yes", one of the keys of colors.
   */
  answer: string | null;
  colors?: Record<string, string>;
  /**
   * For a choice, answer says whether the option is ticked. For an open question it is the written
   * text, with the id of the report beside it.
   */
  options: { title?: string; image?: string; answer: boolean | string; report?: number }[];
  observation?: string;
}

const faces = { yes: '#227A31', regular: '#B8481C', no: '#C1272D' };

/**
 * Starts unticked.
 */
const option = (title: string, name: string) => ({
  title,
  image: `/media/dishes/${name}.svg`,
  answer: false,
});

/** What the school asks about each day. */
export const questions = (): Question[] => [
  {
    id: 3,
    order: 3,
    body: '¿Qué aprendió hoy?',
    question_type: 'open_answer',
    answer: null,
    options: [],
  },
  {
    id: 1,
    order: 1,
    body: '¿Estuvo contento?',
    question_type: 'unique_answer',
    answer: null,
    colors: faces,
    options: [],
  },
  {
    id: 2,
    order: 2,
    body: '¿Qué comió?',
    question_type: 'multiple_answer',
    answer: null,
    options: [option('Sopa', 'sopa'), option('Arroz', 'arroz'), option('Fruta', 'fruta')],
  },
  {
    id: 4,
    order: 4,
    body: '¿Con quién jugó?',
    question_type: 'open_answer',
    answer: null,
    options: [],
  },
];

export interface Report {
  id: number;
  student: number;
  teacher: number;
  /**
   * Starts with "YYYY-MM-DD"; reports are sorted and grouped by month on this text.
   */
  created_date: string;
  questions: Question[];
  others_activities: string;
  additional_comments: string;
  album_id: number | null;
  report_documents: string[];
}

/** Student, how many days ago, what he learnt, and what goes with it. */
const written: [string, number, string, Partial<Report>?][] = [
  [
    'estudiante',
    1,
    'A medir la sombra del patio.',
    {
      others_activities: 'Regó la huerta con su grupo.',
      additional_comments: 'Mañana traer un frasco de vidrio.',
      album_id: 6001,
      report_documents: [
        '/media/scenes/huerta.jpg',
        '/media/videos/patio.mp4',
        '/media/documents/semana.pdf',
      ],
    },
  ],
  ['estudiante', 2, 'A leer un mapa.'],
  ['estudiante', 40, 'Los nombres de las nubes.'],
  ['mateo.ruiz', 1, 'A contar de dos en dos.'],
];

/**
 * Rows become reports 8001, 8002 and so on, with dates counted back from today, so that the one of
 * 40 days ago falls in an earlier month than yesterday's.
 */
export const seed = (everybody: Account[]) => ({
  dailyReports: written.map(([student, daysAgo, learnt, more], index): Report => {
    const id = 8001 + index;
    // Follows the order of the array, which is by neither id nor order: ids 3, 1, 2, 4. Moving a
    // question in the list would give the wrong one the sample text. Place 1 of the food options,
    // "Arroz", is left unticked.
    const [learning, mood, food, play] = questions();
    return {
      id,
      student: idOf(everybody, student),
      teacher: idOf(everybody, 'profesor'),
      created_date: `${day(-daysAgo)}T14:30:00-05:00`,
      questions: [
        { ...learning!, options: [{ answer: learnt, report: id }] },
        { ...mood!, answer: 'yes', observation: 'Llegó cantando.' },
        {
          ...food!,
          options: food!.options.map((one, place) => ({ ...one, answer: place !== 1 })),
        },
        play!,
      ],
      others_activities: '',
      additional_comments: '',
      album_id: null,
      report_documents: [],
      ...more,
    };
  }),
});
