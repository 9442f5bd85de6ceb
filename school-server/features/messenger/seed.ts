/*
 * Builds the sample conversations and sets the message badges to match. `scripts` holds
 * written-out talks and `old` turns a table of short notices into talks of the same shape; `seed`
 * then gives both ids, people and dates. Position matters: the first script is the unread one, and
 * later ones lie further in the past. The accounts must exist beforehand, because names are looked
 * up in them and their counters are changed.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';
import { count } from '../../tools/interactions.ts';

export interface Reply {
  id: number;
  author: number;
  body: string;
  /**
   * The address of an attachment, or '' without one. A reply may have an empty body and consist of
   * its document.
   */
  document: string;
  created_date: string;
}

export interface Thread {
  id: number;
  title: string;
  author: number;
  /**
   * One receiver makes a talk of two; with more the thread is a group, which accepts no answers.
   */
  receivers: number[];
  created_date: string;
  required_response: boolean;
  block_response: boolean;
  replies: Reply[];
  /** Who has seen its newest reply, and who has deleted it from the own list. */
  viewed: number[];
  hidden: number[];
}

/** Title, author and receivers, what was said, and how the thread differs from others. */
type Script = [
  title: string,
  people: string[],
  said: [author: string, body: string, document?: string][],
  details?: Partial<Thread>,
];

/**
 * The first name in the list of people is the author and the others are the receivers. Each script
 * needs at least one thing said, as the thread takes its date from the first reply.
 */
const scripts: Script[] = [
  [
    'Entrega de documentos',
    ['rectora', 'mama'],
    [
      ['rectora', 'Hola, Laura. Nos falta la fotocopia del carné de vacunas de Sofía.'],
      ['mama', 'La llevo mañana a primera hora. Este es el formato que me enviaron:'],
      ['mama', '', '/media/scenes/aula.jpg'],
      ['rectora', 'Ese es. ¿Nos confirmas cuando la dejes en la secretaría?'],
    ],
    { required_response: true },
  ],
  [
    'Salida al jardín botánico',
    ['profesor', 'mama', 'carolina.ibarra', 'felipe.arango', 'gloria.henao'],
    [['profesor', 'El viernes salimos a las 8:00 a. m. Traigan gorra, agua y ropa cómoda.']],
  ],
  [
    'Uniforme de educación física',
    ['profesor', 'mama'],
    [['profesor', 'El uniforme de los martes es la sudadera azul.']],
    { block_response: true },
  ],
  [
    'Refuerzo de matemáticas',
    ['mama', 'profesor'],
    [
      ['mama', 'Buenas tardes, profesor. ¿Hay refuerzo esta semana?'],
      ['profesor', 'Sí, el miércoles a las 3:00 p. m.'],
    ],
    { required_response: true },
  ],
];

/** Enough for a second page of the sample mother's list. */
const news = {
  'Factura de enero': 'La factura de enero ya está disponible en la secretaría.',
  'Certificado de estudio': 'El certificado que pidió está listo para recoger.',
  'Carné de Mateo': 'El nuevo carné de Mateo llegó hoy a la portería.',
  'Escuela de padres': 'Gracias por venir. Le comparto la fecha del próximo taller.',
  'Seguro escolar': 'Sofía y Mateo quedaron cubiertos por todo el año.',
  'Lista de útiles': 'La lista del próximo año ya se puede consultar en los contenidos.',
  'Cambio de salón': 'Segundo B tendrá sus clases en el bloque nuevo.',
  Bienvenida: 'Bienvenida a la comunidad del colegio, Laura.',
};

const old = Object.entries(news).map(([title, text]): Script => [
  title,
  ['rectora', 'mama'],
  [['rectora', text]],
]);

export const seed = (everybody: Account[]) => {
  // Runs on across the threads: the first has four replies, 71001 to 71004, and the second begins
  // with 71005.
  let lastReply = 71_000;
  const threads = [...scripts, ...old].map(([title, names, said, details], place): Thread => {
    const [author = 0, ...receivers] = names.map((name) => idOf(everybody, name));
    // Replies lie nine hours apart and threads thirty. The four of the first thread are 36, 27, 18
    // and 9 hours old, and the single one of the second is 39, so the newest replies follow the
    // order of the scripts.
    const replies = said.map(([writer, body, document = ''], index) => ({
      id: (lastReply += 1),
      author: idOf(everybody, writer),
      body,
      document,
      created_date: hoursAgo(place * 30 + (said.length - index) * 9),
    }));
    // In the first thread only the author has seen the newest reply, which gives its receiver
    // something unread.
    const isNew = place === 0;
    return {
      id: 7001 + place,
      title,
      author,
      receivers,
      created_date: replies[0]!.created_date,
      required_response: false,
      block_response: false,
      replies,
      viewed: isNew ? [author] : [author, ...receivers],
      hidden: [],
      ...details,
    };
  });
  // Each badge gets the number of threads that its owner received and has not seen: 1 for the
  // mother, from the first script, and 0 for the others.
  for (const { profile, counters } of everybody) {
    const unseen = threads.filter(
      ({ receivers, viewed }) => receivers.includes(profile.id) && !viewed.includes(profile.id),
    );
    count(counters, 'message', unseen.length);
  }
  return { threads };
};
