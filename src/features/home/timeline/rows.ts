import type { ActivityEntry, Celebration, Kind } from './activity';
import { type Model, MODELS, type TimelineItem, type TimelineItems } from './items';

export interface CelebrationRow {
  key: string;
  /** The kind of celebrations. */
  board: Celebration['model'];
  /** Who celebrates; without anybody the tile leads to the month. */
  celebration?: Celebration;
}

export type Row =
  CelebrationRow | ({ key: string } & ({ item: TimelineItem } | { entry: ActivityEntry }));

export interface People {
  birth_date: Celebration[];
  anniversary: Celebration[];
  /** What other members did. */
  interaction2: ActivityEntry[];
}

/** One tile for each person who celebrates, else one that leads to the month. */
const celebrations = (board: Celebration['model'], people: Celebration[]): CelebrationRow[] =>
  people.length
    ? people.map((celebration) => ({ key: `${board} ${celebration.id}`, board, celebration }))
    : [{ key: board, board }];

export const celebrationRows = ({ birth_date, anniversary }: People) => [
  ...celebrations('Cumpleaños', birth_date),
  ...celebrations('Aniversario', anniversary),
];

const cardOf = (item: TimelineItem): Row => ({ key: `${item.model} ${item.id}`, item });

/**
 * The timeline from top to bottom: a block for the first page of each kind of publication, then the
 * later pages, and what people did in between. After every second card its entries come again.
 */
export function rowsOf(
  { first, more }: TimelineItems,
  people: People,
  seesStatuses: boolean,
): Row[] {
  // Two deeds of a kind can have the same number, as they come from different tables.
  const known = new Map<string, number>();
  const deeds = people.interaction2.map((entry) => {
    const name = `${entry.model} ${entry.id}`;
    const twins = known.get(name) ?? 0;
    known.set(name, twins + 1);
    return { entry, name: twins ? `${name} ${twins}` : name };
  });
  const entries = (place: string, ...kinds: Kind[]): Row[] =>
    deeds
      .filter(({ entry }) => kinds.includes(entry.model))
      .map(({ entry, name }) => ({ key: `${place} ${name}`, entry }));

  const block = (model: Model, ...kinds: Kind[]) =>
    first[model]
      .filter(({ id }) => id != null)
      .flatMap((item, index) => {
        const card = cardOf(item);
        return index % 2 === 0 ? [card, ...entries(card.key, ...kinds)] : [card];
      });

  const statuses: Kind[] = seesStatuses ? ['estados'] : [];
  const between: Kind[] = ['comment_badges', 'save'];
  return [
    ...celebrationRows(people),
    ...block('news', 'like', 'likes'),
    ...entries('', 'comment'),
    ...block('event', ...statuses),
    ...(first.event.length ? [] : entries('', ...statuses)),
    ...entries('', 'Clasificados'),
    ...block('album', 'badges'),
    ...entries('', 'Clasificados2'),
    ...block('coffeeshop', 'likes_badges'),
    ...entries('', 'share'),
    ...more.flatMap((item, index) => {
      if (!MODELS.includes(item.model)) return [];
      const card = cardOf(item);
      const kind = item.model === 'news' ? between[index] : undefined;
      return kind ? [card, ...entries(card.key, kind)] : [card];
    }),
  ];
}
