import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Id, PageEnvelope } from '@/core/server/http';
import {
  emptyList,
  pageAfter,
  type PagedList,
  sameId,
  without,
  withPage,
} from '@/core/store/lists';

import { useMounted } from './useMounted';

/** Asks for one page of a search; a failure brings none. */
export type AskPage<Item> = (
  search: string,
  page: number,
  signal: AbortSignal,
) => Promise<PageEnvelope<Item> | undefined>;

/** How long the boards and pickers wait for the next letter of a search, in milliseconds. */
export const SEARCH_PAUSE = 300;

/** How many pages load by themselves: a server may never call one the last. */
const MOST_PAGES = 10;

interface Options<Item> {
  /** How long the user must pause before a typed text is searched, in milliseconds. */
  wait?: number;
  /** Asks for the first page at once; else `loadFirst` does. */
  autoload?: boolean;
  /** The pages as the store holds them, for a list that other screens change too. */
  held?: PagedList<Item>;
}

const idsOf = (items: unknown[]) => items.map((item) => (item as { id: Id }).id);

/**
 * A list that the server searches and gives out page by page. Only the newest question counts: it
 * cancels the one before.
 */
export function usePages<Item>(
  ask: AskPage<Item>,
  { wait = 0, autoload = false, held }: Options<Item>,
) {
  const [search, setSearch] = useState('');
  const [own, setList] = useState<PagedList<Item>>(emptyList);
  const list = held ?? own;
  /** What stood here before several pages come anew: a shorter list would lose its place meanwhile. */
  const [kept, setKept] = useState<Item[]>([]);
  const [state, setState] = useState({ page: 1, loading: autoload, failed: false });
  const mounted = useMounted();
  const pending = useRef<AbortController>(undefined);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** How many items there were when the newest page had come: fewer now means that some are deleted. */
  const reach = useRef(0);
  const noteReach = useEffectEvent(() => {
    reach.current = list.data.length;
  });
  const { pagination } = list;
  useEffect(() => noteReach(), [pagination]);

  const stop = useCallback(() => {
    clearTimeout(pause.current);
    pending.current?.abort();
  }, []);

  /** Tells whether a further page follows. */
  const load = async (text: string, page: number, quietly = false) => {
    // A detail can ask for the list that opened it, which another board has replaced meanwhile.
    if (!mounted.current) return false;
    stop();
    const question = new AbortController();
    pending.current = question;
    if (!quietly) setState({ page, loading: true, failed: false });
    const answer = await ask(text, page, question.signal);
    if (question.signal.aborted) return false;
    if (answer) setList((now) => withPage(now, answer));
    setState({ page, loading: false, failed: !answer });
    return Boolean(answer?.hasNextPage);
  };
  /** Loads the pages anew, from the first one to this one or the last. */
  const loadTo = async (reached: number, quietly = false) => {
    let page = 1;
    while ((await load(search, page, quietly)) && page < reached) page += 1;
  };
  const loadMore = async () => {
    const next = pagination.page + 1;
    let page = pageAfter(pagination.page, reach.current, list.data.length);
    while (page <= next && (await load(search, page))) page += 1;
  };
  const loadAfter = (delay: number, text: string) => {
    pause.current = setTimeout(() => void load(text, 1), delay);
  };

  const start = useEffectEvent(() => {
    if (autoload) loadAfter(0, '');
  });
  useEffect(() => {
    start();
    return stop;
  }, [stop]);

  return {
    /** How the page asked for last stands. */
    ...state,
    search,
    items: kept.length ? [...list.data, ...without(kept as never[], idsOf(list.data))] : list.data,
    hasMore: pagination.has_next_page,
    /** Searches another text, from its first page. */
    change: (text: string, delay = wait) => {
      stop();
      setSearch(text);
      setKept([]);
      setList(({ data }) => ({ ...emptyList, data }));
      setState({ page: 1, loading: true, failed: false });
      if (delay) loadAfter(delay, text);
      else void load(text, 1);
    },
    /** Changes the items that are shown, after the user has changed them on the server. */
    update: (change: (items: Item[]) => Item[]) =>
      setList((now) => ({ ...now, data: change(now.data) })),
    loadFirst: (): Promise<unknown> => load(search, 1),
    /** Loads all pages anew, for a short list in which something new can stand at the end. */
    loadAll: () => loadTo(MOST_PAGES),
    /**
     * Loads the first page again and shows nothing of it until it is there. For a record that opens
     * above the list, which leads back to it, the list stays as long as it was.
     */
    refresh: async (record?: Id): Promise<unknown> => {
      const reached = record === undefined ? 1 : Math.min(pagination.page, MOST_PAGES);
      if (reached > 1 && idsOf(list.data).some((id) => sameId(id, record))) return;
      if (reached > 1) setKept(list.data);
      await loadTo(reached, true);
      setKept([]);
    },
    loadMore: () => {
      if (!state.loading) void loadMore();
    },
    /** Repeats the question that failed. */
    retry: () => void load(search, state.page),
  };
}

export type Pages = Omit<ReturnType<typeof usePages>, 'items' | 'update' | 'loadAll'>;

/** What a list needs to know of its pages. */
export type ListedPages = Omit<Pages, 'change' | 'refresh'>;

/** Nothing more is to come, so that a list without items is an empty one. */
export const isWhole = ({ loading, failed, hasMore }: ListedPages) =>
  !loading && !failed && !hasMore;
