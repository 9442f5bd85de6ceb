import type { Id, PageEnvelope } from '../server/http';

interface Pagination {
  page: number;
  has_next_page: boolean;
  count: number;
}

export interface PagedList<Item> {
  data: Item[];
  pagination: Pagination;
}

export const emptyList: PagedList<never> = {
  data: [],
  pagination: { page: 1, has_next_page: false, count: 0 },
};

/** Ids arrive as numbers or as their text. */
export const sameId = (a: unknown, b: unknown) => a != null && b != null && String(a) === String(b);

/** Later pages are added to the items held; the first page replaces them. */
export function withPage<Item, List extends PagedList<Item>>(
  list: List,
  page: PageEnvelope<Item>,
): List {
  return {
    ...list,
    data: page.pageCurrent > 1 ? [...list.data, ...page.results] : page.results,
    pagination: { page: page.pageCurrent, has_next_page: page.hasNextPage, count: page.count },
  };
}

/**
 * The page at which to read on, when so many items of the pages read are left. What follows deleted
 * ones has moved up into the pages before: these are asked for again.
 */
export const pageAfter = (page: number, read: number, left: number) =>
  page + 1 - (left < read ? Math.ceil(((read - left) * page) / read) : 0);

/** What comes again, such as with a later page, keeps its place and is shown once. */
export const once = <Item>(items: Item[], keyOf: (item: Item) => unknown) => [
  ...new Map(items.map((item) => [keyOf(item), item])).values(),
];

const ownKeys = new WeakMap<object, string>();
let lastKey = 0;

/** Tells an item of a list from all others when the server gives it no id. */
export function ownKey(item: object) {
  const key = ownKeys.get(item) ?? `own ${++lastKey}`;
  ownKeys.set(item, key);
  return key;
}

type Change<Item> = Partial<Item> | ((item: Item) => Partial<Item>);

/** The record with the change, when it is the one that the id names. */
export const changedIf = <Item extends { id?: Id }>(
  item: Item,
  id: unknown,
  change: Change<Item>,
) =>
  sameId(item.id, id)
    ? { ...item, ...(typeof change === 'function' ? change(item) : change) }
    : item;

export const withItem = <Item extends { id: Id }>(
  items: Item[],
  id: unknown,
  change: Change<Item>,
) => items.map((item) => changedIf(item, id, change));

/** As `withItem`, for items of several models, whose ids are their own only among these. */
export const withMixed = <Item extends { id: Id; model: string }>(
  items: Item[],
  model: string,
  id: unknown,
  change: Change<Item>,
) => items.map((item) => (item.model === model ? changedIf(item, id, change) : item));

/** The items with the newer form of one of them. */
export const withNewer = <Item extends { id: Id }>(items: Item[], newer: Item) =>
  items.map((item) => (sameId(item.id, newer.id) ? newer : item));

export const without = <Item extends { id: Id }>(items: Item[], ids: Id[]) =>
  items.filter(({ id }) => !ids.some((gone) => sameId(gone, id)));

/** A list that the server gives out whole. */
export const onlyPage = <Item>(results: Item[]): PageEnvelope<Item> => ({
  results,
  count: results.length,
  pageCurrent: 1,
  hasNextPage: false,
});
