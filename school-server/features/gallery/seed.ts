/*
 * Builds the starting albums, their media and the first comments and likes. One table of rows
 * feeds both albums and media: the position of a row gives the album its id, its age and its
 * cover, and media runs through the same rows to make the photos. Rows can therefore be added at
 * the end freely, but moving them shifts ids that the conversations refer to.
 */
import { type Account, idOf } from '../../people/people.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { day, hoursAgo, moment } from '../../tools/days.ts';
import type { Publication } from '../../tools/publications.ts';
import { yearbookMedia } from '../yearbook/seed.ts';

/** An album is called by its `title` here; the app knows it as its name. */
export interface Album extends Publication {
  location: string;
  tags: string[];
  cover_image: string;
  home_image: string;
}

/** A person on a photo, in percent of the window in which it was marked. */
interface MediaTag {
  /**
   * The profile id of the person.
   */
  tagged: number;
  point_x: number;
  point_y: number;
}

export interface AlbumMedia {
  id: number;
  album: number;
  file: string;
  /**
   * Empty for photos; a video may have a still picture here.
   */
  video_image: string;
  description: string;
  created_date: string;
  tags: MediaTag[];
}

/**
 * The username of the author and the number of photos serve the building of the seed and are not
 * stored in the album.
 */
type Details = Partial<Album> & { author?: string; photos?: number };

/** Name, what it shows and what else the album has, the newest first. */
const items = (): [string, string, Details?][] => [
  [
    'Festival de danza',
    'Doce grupos bailaron en el patio. Gracias a las familias por los trajes.',
    { seen: false, photos: 24, location: 'Patio central', tags: ['danza', 'cultura'] },
  ],
  [
    'Visita a la granja',
    'Primaria ordeñó, sembró y comió queso.',
    { seen: false, author: 'profesor', photos: 11, location: 'Granja La Esperanza' },
  ],
  [
    'Nuestros campeones del torneo intercolegiado de baloncesto y voleibol',
    'Dos copas y muchas sonrisas.',
    { photos: 5 },
  ],
  [
    'Grados del año pasado',
    'Las fotos oficiales saldrán pronto.',
    { publication_date: moment(`${day(4)} 08:00`), photos: 3 },
  ],
  ['Semana de la ciencia', 'Volcanes, robots y cohetes de agua.', { author: 'profesor' }],
  ['Taller de cerámica', 'Las piezas ya están en el horno.', { photos: 0 }],
  ['Día del idioma', 'Teatro y poesía en el auditorio.'],
  ['Caminata ecológica', 'Once kilómetros y ningún rezagado.', { location: 'Cerro del Colegio' }],
  ['Izada de bandera', 'Octavo preparó el acto.'],
  ['Concurso de disfraces', 'Ganó el dragón de segundo B.', { headquarters: [1, 2, 3] }],
  ['Coro en el teatro', 'El coro cantó ante trescientas personas.'],
  ['Huerta escolar', 'La primera cosecha de lechugas.'],
  ['Primer día de clases', 'Bienvenidos a todos.', { headquarters: [1, 2, 3] }],
  ['Pintura en el muro sur', 'Toda la sede puso su mano.', { headquarters: [2] }],
];

const comments = ['', 'Qué tarde tan linda.', 'El grupo completo, con sus profesores.'];

/**
 * The details are spread last and so replace the defaults, such as the headquarters or the date of
 * publication. Each album is 60 hours older than the one before: 5 hours, 65, 125.
 */
const albums = (everybody: Account[]): Album[] =>
  items().map(([title, description, { author, photos, ...details } = {}], index) => ({
    id: 6001 + index,
    title,
    description,
    body: '',
    instance: null,
    headquarters: [1],
    created_by: idOf(everybody, author),
    created_date: hoursAgo(5 + index * 60),
    publication_date: '',
    audience: null,
    seen: true,
    location: '',
    tags: [],
    cover_image: `/media/scenes/album-${index}.svg`,
    home_image: '',
    ...details,
  }));

const media = (everybody: Account[]): AlbumMedia[] => {
  // The children take turns by album: albums 0 and 3 tag the first, album 1 the second, album 2
  // the third.
  const children = ['estudiante', 'mateo.ruiz', 'valeria.arango'].map((username) =>
    idOf(everybody, username),
  );
  // A row without a number gets four items. A 0 is respected, because ?? replaces missing values
  // and not zero.
  const places = items().flatMap(([, , details], album) =>
    Array.from({ length: details?.photos ?? 4 }, (_, place) => ({ album, place })),
  );
  // Ids run on across albums: the first has 24 items, 7001 to 7024, so the second starts at 7025.
  // Changing a number of photos shifts the ids of later albums.
  return places.map(({ album, place }, index) => {
    // The third item of an album is its video, so an album with fewer than three has none. Tags
    // fall on places 0, 5, 10 and so on, and items within an album lie a quarter of an hour apart.
    const isVideo = place === 2;
    return {
      id: 7001 + index,
      album: 6001 + album,
      file: isVideo ? '/media/videos/patio.mp4' : `/media/scenes/album-${album}-${place}.svg`,
      video_image: isVideo && album === 0 ? '/media/scenes/patio.svg' : '',
      description: comments[index % comments.length]!,
      created_date: hoursAgo(5 + album * 60 + place / 4),
      tags: place % 5 ? [] : [{ tagged: children[album % 3]!, point_x: 40, point_y: 25 }],
    };
  });
};

/**
 * The yearbook's media share this list, so their ids must differ from those made above.
 */
export const seed = (everybody: Account[]) => ({
  albums: albums(everybody),
  albumMedia: [...media(everybody), ...yearbookMedia()],
});

/**
 * Conversations find their item by path, so these depend on the first album being 6001 and its
 * first photo 7001.
 */
export const conversations: Conversation[] = [
  {
    item: '/es/api/v2/galleries/album/6001/',
    comments: [
      ['carolina.ibarra', '¡Qué trajes tan hermosos!'],
      ['profesor', 'Los cosieron las familias de noveno.', 0],
      ['felipe.arango', 'Se lucieron.', 0],
      ['gloria.henao', 'Samuel no ha parado de bailar.', 0],
      ['estudiante', 'Quiero repetirlo el próximo año.'],
      ['felipe.arango', '¿Hay video de la cumbia?'],
    ],
    likes: ['profesor', 'carolina.ibarra', 'felipe.arango', 'gloria.henao', 'estudiante'],
  },
  {
    item: '/es/api/v1/galleries/media/7001/',
    comments: [
      ['profesor', 'Aquí están los de séptimo.'],
      ['carolina.ibarra', 'Gracias por la foto.', 0],
    ],
    likes: ['carolina.ibarra', 'felipe.arango'],
  },
];
