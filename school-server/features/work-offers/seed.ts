/*
 * Builds the sample work offers that a school starts with, from short rows and a few exceptions.
 * `seed` is given the accounts because a row names its author and contact by username, while the
 * offer must hold their ids. `offers` fills a row up with the defaults of an accepted, already
 * seen classified at headquarters 1, then lets the row's own details replace them. The position of
 * a row matters: its id, its date and whether it lacks a thumbnail are counted from it.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';
import { bodyOf, type Publication } from '../../tools/publications.ts';

/**
 * The values of `status`. `pending` is 0, so a truthiness test on a status would take a pending
 * offer for one without a status.
 */
export const review = { pending: 0, accepted: 1, rejected: 2 };

export interface Offer extends Publication {
  tags: string[];
  category_id: number | null;
  cover_image: string;
  thumbnail: string;
  document: string;
  media: { id: number; file: string }[];
  /** Who answers messages about it, if not the author. */
  contact: number | null;
  /** One of `review`. */
  status: number;
  /** It was written in the app, which can then edit it. */
  update_app: boolean;
}

/**
 * What a row may set for itself. `media` and `contact` are not taken over from the offer, since a
 * row gives a count and a username instead, which `offers` turns into files and an id.
 */
interface Details extends Partial<Omit<Offer, 'media' | 'contact'>> {
  contact?: string;
  /** How many pictures it has beside its cover. */
  pictures?: number;
}

/** Author, picture, title, summary and what else the offer has, the newest first. */
const items: [string, string, string, string, Details?][] = [
  [
    'mama',
    'bicycle',
    'Bicicleta para niños',
    'Rin 16, con ruedas de apoyo y casco.',
    { seen: false, pictures: 3, update_app: true },
  ],
  [
    'rectora',
    'store',
    'Se busca auxiliar de biblioteca',
    'Medio tiempo en la Sede Norte, con experiencia en atención a niños.',
    { seen: false, contact: 'profesor', document: '/media/documents/auxiliar.pdf' },
  ],
  [
    'mama',
    'laptop',
    'Portátil de segunda',
    'Ideal para tareas, con cargador.',
    { status: review.pending, update_app: true },
  ],
  [
    'profesor',
    'flask',
    'Clases de química',
    'Refuerzo para bachillerato los sábados.',
    { status: review.pending, update_app: true },
  ],
  [
    'mama',
    'star',
    'Rifa de un televisor',
    'Boletas a diez mil pesos.',
    { status: review.rejected, update_app: true },
  ],
  ['carolina.ibarra', 'shirt', 'Uniforme talla 12', 'Sudadera y dos camisetas.', { pictures: 2 }],
  ['felipe.arango', 'guitar', 'Guitarra acústica', 'Con forro y cuerdas nuevas.'],
  ['beatriz.nunez', 'book', 'Libros de séptimo', 'Los cinco textos del año, sin subrayar.'],
  ['gloria.henao', 'cutlery', 'Tortas por encargo', 'Para cumpleaños y grados.'],
  [
    'rectora',
    'bus',
    'Vacante de conductor',
    'Ruta 7, con licencia C1.',
    { contact: 'julian.mora' },
  ],
  ['felipe.arango', 'home', 'Apartamento cerca al colegio', 'Dos habitaciones, a tres cuadras.'],
  ['camilo.ortiz', 'bicycle', 'Escuela de ciclismo', 'Domingos de 8:00 a 10:00 a. m.'],
  ['carolina.ibarra', 'gallery', 'Fotografía de grados', 'Paquetes para cada familia.'],
  ['gloria.henao', 'shirt', 'Arreglo de uniformes', 'Dobladillos y cierres en dos días.'],
];

/**
 * `contact` and `pictures` are taken out first, so that `...details`, spread last, holds offer
 * fields alone and wins over the defaults. The `{}` keeps a row without details from failing here.
 * The second row (index 1) gets id 3102 and a date 45 hours ago; indexes 3, 7 and 11 get no
 * thumbnail. Picture ids start at 10 * index + 1, so the sixth row has 51 and 52; more than ten
 * pictures in a row could clash with the next.
 */
const offers = (everybody: Account[]): Offer[] =>
  items.map(
    ([author, sign, title, description, { contact, pictures = 0, ...details } = {}], index) => {
      const picture = `/media/things/${sign}.svg`;
      return {
        // Offers and news share their ids.
        id: 3101 + index,
        title,
        description,
        body: bodyOf(description, index),
        instance: 1,
        headquarters: [1],
        created_by: idOf(everybody, author),
        created_date: hoursAgo(5 + index * 40),
        publication_date: '',
        audience: null,
        seen: true,
        tags: ['clasificados'],
        category_id: 204,
        cover_image: picture,
        thumbnail: index % 4 === 3 ? '' : picture,
        document: '',
        media: Array.from({ length: pictures }, (_, place) => ({
          id: 10 * index + place + 1,
          file: `/media/things/${sign}-${place + 1}.svg`,
        })),
        contact: contact ? idOf(everybody, contact) : null,
        status: review.accepted,
        update_app: false,
        ...details,
      };
    },
  );

export const seed = (everybody: Account[]) => ({ offers: offers(everybody) });
