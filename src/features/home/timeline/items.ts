import type { PublicationItem } from '@/core/publications/types';
import type { Id, PageEnvelope } from '@/core/server/http';
import type { ModuleInstance } from '@/core/session/types';
import { withMixed } from '@/core/store/lists';

/** The kinds of publications that the timeline mixes, in its order. */
export const MODELS = ['news', 'event', 'album', 'coffeeshop'] as const;

export type Model = (typeof MODELS)[number];

/** Who liked an item, or will attend an event. */
export interface Follower {
  user?: { first_name?: string; last_name?: string } | null;
}

/** A publication of any kind; its id is its own only among those of its model. */
export interface TimelineItem extends PublicationItem {
  model: Model;
  /** The board that it belongs to, of news and menus. */
  instance?: ModuleInstance;
  comment_news?: boolean;
  thumbnail?: string | null;
  /** Of a menu. */
  image?: string | null;
  cover_image?: string | null;
  /** An album's own picture for the home. */
  home_image?: string | null;
  /** What an album has in place of a title. */
  name?: string;
  photos_in_album?: number;
  /** The day of an event or a menu, and the hours of an event. */
  date?: string | null;
  start_time?: string | null;
  end_time?: string | null;
  /** Who liked a news item. */
  user_likes?: Follower[];
  /** The newest likes of an album or a menu, and how many there are. */
  likes?: Follower[];
  count_likes?: number;
  receiver?: Follower[];
  receiver_count?: number;
}

type Page = PageEnvelope<TimelineItem>;

export interface TimelineItems {
  /** The first page of each kind, which stands in a block of its own. */
  first: Record<Model, TimelineItem[]>;
  /** The later pages, in which the kinds alternate. */
  more: TimelineItem[];
  /** The last page of each kind that is there, and whether the server has another one. */
  pages: Record<Model, { page: number; hasNext: boolean }>;
}

const forEach = <Value>(value: Value) =>
  Object.fromEntries(MODELS.map((model) => [model, value])) as Record<Model, Value>;

export const noItems: TimelineItems = {
  first: forEach([]),
  more: [],
  pages: forEach({ page: 1, hasNext: false }),
};

/** Later pages as they have come; a kind whose page did not come is left out, and has it still to give. */
export type LaterPages = Partial<Record<Model, Page>>;

/** The items with later pages after those that are there, or, when these begin anew, in their place. */
export function withPages(state: TimelineItems, arrived: LaterPages, anew: boolean): TimelineItems {
  const before = anew ? noItems : state;
  const pages = { ...before.pages };
  for (const model of MODELS) {
    const page = arrived[model];
    pages[model] = page
      ? { page: page.pageCurrent, hasNext: Boolean(page.hasNextPage) }
      : { ...pages[model], hasNext: true };
  }
  const added = MODELS.flatMap((model) => arrived[model]?.results ?? []);
  return { ...state, more: [...before.more, ...added], pages };
}

export type ItemChange = Partial<TimelineItem> | ((item: TimelineItem) => Partial<TimelineItem>);

/** Changes an item wherever it stands. */
export function withChange(
  { first, more, ...rest }: TimelineItems,
  model: Model,
  id: Id,
  change: ItemChange,
): TimelineItems {
  const changed = (items: TimelineItem[]) => withMixed(items, model, id, change);
  return {
    ...rest,
    first: { ...first, [model]: changed(first[model]) },
    more: changed(more),
  };
}
