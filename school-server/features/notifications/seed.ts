/*
 * Fills each person's list with 24 notifications by going through the eight templates three times.
 * It also writes to the accounts it is given, setting their notification counter to the number
 * left unviewed, so an account needs that counter before `seed` runs for its badge to agree with
 * its list.
 */
import type { Account } from '../../people/people.ts';

/** Title, text, and what opens from it. */
const templates: [string, string, Record<string, unknown>?, string?][] = [
  [
    'Reunión de padres este jueves',
    'Los esperamos a las 6:00 p. m. en el auditorio para conversar sobre el primer periodo.',
    { route: 'events' },
  ],
  [
    'Cambio en la ruta 4',
    'Mañana la ruta 4 sale diez minutos antes por una obra en la avenida principal.',
    { route: 'transport.parent.notices' },
  ],
  [
    'Circular de la salida al jardín botánico',
    'Adjuntamos la circular con el horario, el uniforme y la lista de materiales.',
    undefined,
    '/media/documents/salida-jardin-botanico.pdf',
  ],
  ['Nuevas fotos del festival de danza', 'Ya puedes ver el álbum.', { route: 'gallery' }],
  ['Entrega de notas', 'Las notas del periodo ya están publicadas.'],
  [
    'Menú de la semana',
    'Esta semana hay sopa de verduras y pollo al horno.',
    { route: 'coffeeshops' },
  ],
  [
    'Feria de la ciencia',
    'Inscribe tu proyecto antes del viernes.',
    undefined,
    '/media/scenes/feria.svg',
  ],
  ['Día sin uniforme', 'El viernes se puede venir con ropa cómoda.'],
];

/**
 * A message to several people is stored once per receiver, which lets `viewed` belong to one
 * person alone.
 */
export interface Notification {
  id: number;
  /** Whose list it is in. */
  receiver: number;
  title: string;
  body: string;
  publication_date: string;
  created_date: string;
  viewed: boolean;
  created_by: number;
  file: string;
  extra_parameters: Record<string, unknown>;
  validate_send_message: boolean;
}

/**
 * Also the step between two people's ids: the first has 9001 to 9024, the second 9025 to 9048.
 */
const perPerson = 24;

/** Every person's notifications, the newest first. */
const notifications = (everybody: Account[]): Notification[] =>
  everybody.flatMap(({ profile, counters }, person) => {
    // One number feeds both the counter and the `viewed` marks below, which keeps the badge equal
    // to the unviewed records.
    const unseen = 3;
    const counter = counters.find(({ model }) => model === 'notification');
    if (counter) counter.dcount = unseen;
    return Array.from({ length: perPerson }, (_, index): Notification => {
      // The remainder starts the templates again, so index 8 repeats the first. The last fallback
      // only covers an index without a template, and the defaults fill in a missing target or
      // file.
      const [title, body, extra = {}, file = ''] = templates[index % templates.length] ?? ['', ''];
      // The newest is one hour old and each next one 19 hours older: index 2 is 39 hours old,
      // index 23 is 438.
      const date = new Date(Date.now() - (index * 19 + 1) * 3_600_000).toISOString();
      // Indexes 0 to 2 are unviewed, the three newest. The senders alternate between ids 101 and
      // 102.
      return {
        id: 9001 + person * perPerson + index,
        receiver: profile.id,
        title,
        body,
        publication_date: date,
        created_date: date,
        viewed: index >= unseen,
        created_by: 101 + (index % 2),
        file,
        extra_parameters: extra,
        validate_send_message: index % 3 === 0,
      };
    });
  });

export const seed = (everybody: Account[]) => ({ notifications: notifications(everybody) });
