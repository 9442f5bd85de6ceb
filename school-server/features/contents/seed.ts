/*
 * Fills the library with a fixed list of sample contents. Each row becomes a record whose id and
 * age follow from its position, and whose author is looked up among the accounts passed in.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

/** A file of the library. */
export interface Content {
  id: number;
  title: string;
  description: string;
  /**
   * Path under /media/, which seed puts in front of the name in the row.
   */
  file: string;
  created_date: string;
  created_by: number;
}

/** Title, description, file and, if not the rector, who shared it. */
const items: [string, string, string, string?][] = [
  ['Lista de útiles', 'Lo que cada grado necesita desde el primer día.', 'documents/utiles.pdf'],
  [
    'Recorrido por el colegio',
    'Para las familias que nos visitan por primera vez.',
    'videos/recorrido.mp4',
    'profesor',
  ],
  ['Mapa de la sede', 'Las entradas, los salones y los puntos de encuentro.', 'scenes/mapa.jpg'],
  ['Horario de tutorías', 'Por materia y profesor.', 'tables/tutorias.csv', 'profesor'],
  [
    'Guía para acompañar las tareas en casa sin hacerlas por los hijos, con ejemplos de cada materia',
    '',
    'documents/guia.pdf',
    'mama',
  ],
  ['Menú del comedor', 'El de este mes.', 'documents/menu.pdf'],
];

/**
 * Position drives the numbers: the third row has index 2, so it gets id 6503 and a date 3 + 2 * 90
 * = 183 hours ago. Inserting a row in the middle shifts the ids after it.
 */
export const seed = (everybody: Account[]) => ({
  contents: items.map(([title, description, file, author], index): Content => ({
    id: 6501 + index,
    title,
    description,
    file: `/media/${file}`,
    created_date: hoursAgo(3 + index * 90),
    created_by: idOf(everybody, author),
  })),
});
