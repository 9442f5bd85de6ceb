import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

/** What the school knows of a person in a chat. */
export interface Member {
  id: number;
  /** The newest message that the person has viewed, and received. */
  viewed: number;
  received: number;
  left: boolean;
  /** Wants no notifications. */
  muted: boolean;
  /** May not write. */
  silenced: boolean;
  /** Has deleted the chat from the own list; a new message brings it back. */
  hidden: boolean;
}

export interface Chat {
  id: number;
  name: string;
  image: string;
  single: boolean;
  created_by: number;
  members: Member[];
  /** Only its creator may write. */
  block_response: boolean;
  /** Who asked for a response that is still to come, or has come. */
  asked: { by: number; answered: boolean } | null;
  /** The audience that it was made for, as the edit screen reads it. */
  roles: unknown[];
  groups: unknown[];
  groups_free_asociation: unknown[];
}

export interface Message {
  id: number;
  chat: number;
  author: number;
  body: string;
  document: string;
  document_name: string;
  created_at: string;
  reply: number | null;
  /** Who has highlighted it. */
  highlighted: number[];
}

export const newMember = (id: number): Member => ({
  id,
  viewed: 0,
  received: 0,
  left: false,
  muted: false,
  silenced: false,
  hidden: false,
});

export const newChat = (
  id: number,
  created_by: number,
  people: readonly number[],
  details: Partial<Chat> = {},
): Chat => ({
  id,
  name: '',
  image: '',
  single: true,
  created_by,
  members: [...new Set([created_by, ...people])].map(newMember),
  block_response: false,
  asked: null,
  roles: [],
  groups: [],
  groups_free_asociation: [],
  ...details,
});

/** Name, members after the creator, and who said what, the newest last. */
type Script = [name: string, members: string[], said: [string, string][]];

const scripts: Script[] = [
  [
    '',
    ['profesor', 'mama'],
    [
      ['profesor', 'Buenos días, Laura. Sofía expuso muy bien su proyecto.'],
      ['mama', '¡Qué alegría! Estuvo practicando toda la semana.'],
      ['profesor', 'Se nota. El jueves lo presenta en la feria de la ciencia.'],
      ['mama', 'Allá estaremos. ¿A qué hora empieza?'],
      ['profesor', 'A las 2:00 p. m., en el coliseo.'],
    ],
  ],
  [
    'Familias de séptimo A',
    ['rectora', 'profesor', 'mama', 'carolina.ibarra', 'felipe.arango', 'gloria.henao'],
    [
      ['rectora', 'Bienvenidos al grupo de séptimo A.'],
      ['carolina.ibarra', 'Gracias. ¿La reunión del jueves es presencial?'],
      ['rectora', 'Sí, en el auditorio, a las 6:00 p. m.'],
      ['felipe.arango', 'Listo, allá nos vemos.'],
    ],
  ],
  [
    '',
    ['mama', 'rectora'],
    [
      ['mama', 'Buenas tardes. ¿Ya están listos los certificados de matrícula?'],
      ['rectora', 'Sí, los puede recoger en la secretaría.'],
    ],
  ],
  ['', ['mama', 'julian.mora'], [['julian.mora', 'Mañana paso diez minutos antes.']]],
  [
    'Comité de padres',
    ['mama', 'carolina.ibarra', 'felipe.arango'],
    [['carolina.ibarra', '¿Quién lleva los refrigerios?']],
  ],
];

/** People with whom the sample mother once wrote, so that her list has a second page. */
const acquaintances: [username: string, text: string][] = [
  ['beatriz.nunez', 'Sofía mejoró mucho en geometría.'],
  ['camilo.ortiz', 'El sábado hay partido a las 9:00 a. m.'],
  ['carolina.ibarra', 'Tomás la invita a su cumpleaños.'],
  ['felipe.arango', 'Yo llevo las carpas y la nevera.'],
  ['gloria.henao', 'Gracias por la receta, quedó deliciosa.'],
  ['diana.salazar', 'Ya quedó inscrita en el taller de lectura.'],
  ['ernesto.rojas', 'Con gusto, Laura. Que esté muy bien.'],
  ['ivan.molina', 'Encontramos la chaqueta de Mateo.'],
];

const old = acquaintances.map(([name, text]): Script => ['', ['mama', name], [[name, text]]]);

/** A long talk, for paging back. */
const questions = Array.from({ length: 34 }, (_, index): [string, string] =>
  index % 2
    ? ['profesor', `Respuesta ${index}: revisa la página ${10 + index} del libro.`]
    : ['estudiante', `Pregunta ${index}: ¿cómo se resuelve el punto ${1 + index / 2}?`],
);

export const seed = (everybody: Account[]) => {
  const chats: Chat[] = [];
  const chatMessages: Message[] = [];
  const all = [...scripts, ['', ['profesor', 'estudiante'], questions] as Script, ...old];
  all.forEach(([name, names, said], place) => {
    const people = names.map((one) => idOf(everybody, one));
    const chat = newChat(4001 + place, people[0] ?? 0, people, {
      name,
      single: !name,
      image: name && '/media/scenes/aula.svg',
    });
    said.forEach(([author, body], index) =>
      chatMessages.push({
        id: 60_001 + chatMessages.length,
        chat: chat.id,
        author: idOf(everybody, author),
        body,
        document: '',
        document_name: '',
        created_at: hoursAgo(place * 20 + (said.length - index) / 10),
        reply: null,
        highlighted: [],
      }),
    );
    const last = chatMessages.at(-1)?.id ?? 0;
    // The newest message of the first two talks is still unread.
    for (const member of chat.members) {
      const wrote = said.at(-1)?.[0] === names[people.indexOf(member.id)];
      Object.assign(member, { received: last, viewed: place > 1 || wrote ? last : last - 1 });
    }
    chats.push(chat);
  });
  return { chats, chatMessages };
};
