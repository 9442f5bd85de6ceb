import { hoursAgo } from '../days.ts';

import type { Account } from './people.ts';
import { idOf } from './publications.ts';

export interface Comment {
  id: number;
  /** The path of the item that it belongs to. */
  item: string;
  parent: number | null;
  author: number;
  body: string;
  created_date: string;
}

const fair = '/es/api/v1/news/3002/';
const lunch = '/es/api/v2/coffee-shops/4001/';

/** Item, author, text and the place in this list of the comment that it answers. */
const texts: [string, string, string, number?][] = [
  [fair, 'carolina.ibarra', '¡Qué emoción! ¿A qué hora empieza?'],
  [fair, 'profesor', 'A las 8:00 a. m., en el coliseo.', 0],
  [fair, 'felipe.arango', 'Allá estaremos.', 0],
  [fair, 'gloria.henao', '¿Pueden ir los hermanos?', 0],
  [fair, 'estudiante', 'Mi proyecto es un volcán.'],
  [fair, 'felipe.arango', 'Valeria lleva un robot hecho con cartón.'],
  [lunch, 'profesor', 'El jugo de mora estaba delicioso.'],
];

export const comments = (everybody: Account[]): Comment[] =>
  texts.map(([item, author, body, answered], index) => ({
    id: 5001 + index,
    item,
    parent: answered === undefined ? null : 5001 + answered,
    author: idOf(everybody, author),
    body,
    created_date: hoursAgo(index / 4),
  }));

/** The ids of who likes an item, by the item's path. */
export const likes = (everybody: Account[]) => {
  const fans = ['profesor', 'carolina.ibarra', 'felipe.arango', 'gloria.henao', 'estudiante'];
  const ids = fans.map((username) => idOf(everybody, username));
  return new Map([
    [fair, ids],
    [lunch, ids.slice(0, 2)],
  ]);
};
