import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';
import type { Publication } from '../../tools/publications.ts';
import type { AlbumMedia } from '../gallery/seed.ts';

/** A yearbook is called by its `title` here; the app knows it as its name. */
export interface Yearbook extends Publication {
  location: string;
  tags: string[];
  cover_image: string;
}

const FIRST = 6501;
const MONTH = 30 * 24;

/** Name, what it shows, the number of its photos and videos, and whether it has a cover. */
const items: [string, string, number, boolean][] = [
  [
    'Anuario del año pasado',
    'Doce meses en imágenes, con todos los grupos y sus profesores.',
    23,
    true,
  ],
  ['Promoción de bachilleres', 'Cuarenta y dos graduados nos cuentan qué sigue.', 6, true],
  ['Los primeros años del colegio', 'Fotos que guardaron las familias fundadoras.', 3, false],
];

export const seed = (everybody: Account[]) => ({
  yearbooks: items.map(([title, description, , hasCover], index): Yearbook => ({
    id: FIRST + index,
    title,
    description,
    body: '',
    instance: null,
    headquarters: [1, 2],
    created_by: idOf(everybody),
    created_date: hoursAgo((2 + index * 12) * MONTH),
    publication_date: '',
    audience: null,
    seen: true,
    location: '',
    tags: [],
    cover_image: hasCover ? `/media/scenes/yearbook-${index}.svg` : '',
  })),
});

/** The yearbooks' photos and videos, which the school keeps with those of the albums. */
export const yearbookMedia = (): AlbumMedia[] =>
  items.flatMap(([, , count], index) =>
    Array.from({ length: count }, (_, place) => ({
      id: 8001 + 100 * index + place,
      album: FIRST + index,
      file:
        place === 2 ? '/media/videos/patio.mp4' : `/media/scenes/yearbook-${index}-${place}.svg`,
      video_image: '',
      description: place ? '' : 'La portada, tal como salió impresa.',
      created_date: hoursAgo((2 + index * 12) * MONTH),
      tags: [],
    })),
  );
