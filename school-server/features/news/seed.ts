/*
 * Builds the starting news of the school, its categories and one comment thread. `items` gives
 * each entry a title, a summary and only what differs from the usual; `news` spreads those
 * differences over a full set of defaults, and `seed` returns the result with the next free id.
 * The place of an entry in the list decides its id, age, category and default picture, so an entry
 * put in the middle shifts these for everything after it. `conversations` depends on that order
 * too, because it names its item by id.
 */
import { type Account, idOf } from '../../people/people.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { day, hoursAgo, moment } from '../../tools/days.ts';
import { bodyOf, type Publication } from '../../tools/publications.ts';

/**
 * Media fields are plain strings, and the seed leaves them empty where an item has no such media.
 * `category_id` refers to the ids that `newsCategories` gives out.
 */
export interface NewsItem extends Publication {
  quote: string;
  tags: string[];
  category_id: number | null;
  cover_image: string;
  thumbnail: string;
  /** An uploaded video. */
  file: string;
  video_embebed: string;
  document2: string;
  featured: boolean;
  private: boolean;
  post_on_facebook: boolean;
  post_on_twitter: boolean;
  sent_notification: boolean;
  comment_news: boolean;
}

/**
 * Ids follow the position: 'Académico' is 201 and 'Convivencia' is 205. `news` works out
 * `category_id` from the same base and a count of five, so a name added or removed here needs a
 * change there as well.
 */
const newsCategories = () =>
  ['Académico', 'Cultura', 'Deportes', 'Familias', 'Convivencia'].map((name, index) => ({
    id: 201 + index,
    name,
  }));

/**
 * `author` is a name that `news` turns into `created_by`; it is not a field of the item itself.
 * Everything else here overrides a default of the same name.
 */
type Details = Partial<NewsItem> & { author?: string };

/**
 * Two items use this path, one as an uploaded `file` and one as `video_embebed`, so both ways of
 * carrying a video are present.
 */
const clip = '/media/videos/patio.mp4';
/**
 * This and the two texts below are complete HTML bodies. Given as `body` in the details, each
 * replaces the one that `bodyOf` would make from the summary.
 */
const timetable = `<p>Este es el horario de la semana de exámenes. Cada prueba dura una hora.</p>
<table border="1" cellpadding="6" style="border-collapse:collapse;width:100%"><tr><th>Día</th><th>Bachillerato</th><th>Primaria</th></tr>
<tr><td>Lunes</td><td>Matemáticas</td><td>Lenguaje</td></tr><tr><td>Martes</td><td>Ciencias</td><td>Inglés</td></tr><tr><td>Miércoles</td><td>Historia</td><td>Matemáticas</td></tr></table>`;
const library = `<p>Ya puedes reservar libros desde la casa en el <a href="https://biblioteca.example/catalogo">catálogo de la biblioteca</a>.</p>
<ul><li>Hasta tres libros a la vez</li><li>Quince días de préstamo</li></ul><p>El <a href="https://colegio.example/reglamento">reglamento</a> explica las renovaciones.</p>`;
const tour = `<p>Conoce la huerta antes de la visita del viernes:</p><iframe src="/media/scenes/huerta.svg" width="100%" height="220" title="La huerta"></iframe><p>Trae botas y gorra.</p>`;

/** Title, summary and what else the item has, the newest first. */
const items = (): [string, string, Details?][] => [
  [
    'Festival de talentos',
    'Las inscripciones abren el lunes para todos los grados.',
    { publication_date: moment(`${day(3)} 07:00`) },
  ],
  [
    'Feria de la ciencia',
    'Treinta proyectos de nuestros estudiantes llenan el coliseo este viernes.',
    { seen: false, tags: ['ciencia', 'bachillerato'], cover_image: '/media/things/flask.svg' },
  ],
  [
    'Horario de la semana de exámenes',
    'Consulta el día y la hora de cada prueba.',
    { seen: false, author: 'profesor', body: timetable },
  ],
  [
    'Así fue la izada de bandera',
    'Mira los mejores momentos en el video.',
    { seen: false, video_embebed: clip },
  ],
  [
    'Manual de convivencia actualizado',
    'El consejo directivo aprobó los cambios; el documento completo está adjunto.',
    { featured: true, document2: '/media/documents/manual-de-convivencia.pdf' },
  ],
  [
    'El recreo en movimiento',
    'Los estudiantes de séptimo grabaron su juego favorito.',
    { author: 'profesor', file: clip },
  ],
  [
    'La biblioteca estrena catálogo en línea',
    'Busca y reserva libros sin salir de casa.',
    { body: library, cover_image: '/media/things/book.svg' },
  ],
  [
    'Visita guiada a la huerta escolar',
    'Las familias de primaria están invitadas.',
    { body: tour },
  ],
  [
    'Nuestros estudiantes de séptimo y octavo representarán al colegio en el encuentro nacional de matemáticas',
    'El equipo viaja con la profesora Beatriz Núñez y estará tres días en la competencia.',
  ],
  ['Jornada de vacunación', 'El viernes habrá un puesto en la enfermería.', { thumbnail: '' }],
  [
    'Resultados de la elección de personero',
    'Valeria Arango ganó con 214 votos.',
    { comment_news: false, tags: ['gobierno escolar'] },
  ],
  ['Nuevos uniformes deportivos', 'Ya están disponibles en la tienda del colegio.'],
  ['El coro canta en el teatro', 'La entrada es libre hasta completar el aforo.'],
  ['Campaña de reciclaje', 'Recogimos 380 kilos de papel en un mes.', { headquarters: [1, 2, 3] }],
  ['Taller de lectura en familia', 'Cada sábado a las 9:00 a. m. en la biblioteca.'],
  ['Torneo de baloncesto', 'La final se juega el jueves en el coliseo.', { author: 'profesor' }],
  ['Cambios en las rutas escolares', 'La ruta 4 tiene dos paradas nuevas.'],
  ['Clases de robótica', 'Quedan ocho cupos para los grados cuarto y quinto.'],
  ['Feria del libro', 'Doce editoriales visitan la sede.', { headquarters: [1, 2, 3] }],
  ['Gracias, profesora Elena', 'Despedimos a una maestra después de treinta años.'],
  ['Simulacro de evacuación', 'Toda la sede salió en cuatro minutos.'],
  ['Semana del idioma', 'Concurso de cuento corto, teatro y poesía.'],
  ['Entrega de boletines', 'El sábado de 8:00 a. m. a 12:00 m., con cita previa.'],
  ['Exposición de arte', 'Los cuadros de octavo están en el pasillo principal.'],
  ['Escuela de padres', 'Conversamos sobre el uso del celular en casa.'],
  ['Bienvenidos al nuevo año escolar', 'Un saludo de la rectora.', { headquarters: [1, 2, 3] }],
  ['Nueva cancha en la Sede Sur', 'Ya se puede usar en el recreo.', { headquarters: [2] }],
  ['Salida al planetario', 'Segundo B aprendió sobre los planetas.', { headquarters: [2] }],
];

/**
 * Entries without a third element get an empty object, so the destructuring works for them too.
 * `author` is taken out first; otherwise the spread of `details` would carry it into the finished
 * item.
 */
const news = (everybody: Account[]): NewsItem[] =>
  items().map(([title, description, { author, ...details } = {}], index) => {
    // The picture serves as cover and as thumbnail unless the details say otherwise. 'Jornada de
    // vacunación', at index 9, keeps noticia-9.svg as its cover while its own empty `thumbnail`
    // wins over the shared picture.
    const picture = details.cover_image ?? `/media/scenes/noticia-${index}.svg`;
    // The defaults come first and `details` last, so that an entry's own values win. Index 6 gets
    // id 3007, an age of 2 + 6 * 31 = 188 hours and category 201 + 6 % 5 = 202.
    return {
      id: 3001 + index,
      title,
      description,
      body: bodyOf(description, index),
      instance: 1,
      headquarters: [1],
      created_by: idOf(everybody, author),
      created_date: hoursAgo(2 + index * 31),
      publication_date: '',
      audience: null,
      seen: true,
      quote: '',
      tags: ['colegio'],
      category_id: 201 + (index % 5),
      cover_image: picture,
      thumbnail: picture,
      file: '',
      video_embebed: '',
      document2: '',
      featured: false,
      private: false,
      post_on_facebook: false,
      post_on_twitter: false,
      sent_notification: false,
      comment_news: true,
      ...details,
    };
  });

/**
 * The list is built anew on each call, so the ages count from that moment. The 28 entries take ids
 * 3001 to 3028, which leaves `nextNewsId` well above them.
 */
export const seed = (everybody: Account[]) => ({
  news: news(everybody),
  newsCategories: newsCategories(),
  /** News and offers share their ids; a deleted item's is not given again. */
  nextNewsId: 3201,
});

/**
 * The address ends in 3002, the id of the second entry in `items`, 'Feria de la ciencia'. If that
 * entry moves, this thread lands under another item.
 */
export const conversations: Conversation[] = [
  {
    item: '/es/api/v1/news/3002/',
    comments: [
      ['carolina.ibarra', '¡Qué emoción! ¿A qué hora empieza?'],
      ['profesor', 'A las 8:00 a. m., en el coliseo.', 0],
      ['felipe.arango', 'Allá estaremos.', 0],
      ['gloria.henao', '¿Pueden ir los hermanos?', 0],
      ['estudiante', 'Mi proyecto es un volcán.'],
      ['felipe.arango', 'Valeria lleva un robot hecho con cartón.'],
    ],
    likes: ['profesor', 'carolina.ibarra', 'felipe.arango', 'gloria.henao', 'estudiante'],
  },
];
