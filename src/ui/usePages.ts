import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { PageEnvelope } from '@/core/http';
import { emptyList, type PagedList, withPage } from '@/core/lists';

/** Asks for one page of a search; a failure brings none. */
export type AskPage<Item> = (
  search: string,
  page: number,
  signal: AbortSignal,
) => Promise<PageEnvelope<Item> | undefined>;

interface Options<Item> {
  /** How long the user must pause before a typed text is searched, in milliseconds. */
  wait?: number;
  /** Asks for the first page at once; else `loadFirst` does. */
  autoload?: boolean;
  /** The pages as the store holds them, for a list that other screens change too. */
  held?: PagedList<Item>;
}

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
  const [state, setState] = useState({ loading: autoload, failed: false });
  const [page, setPage] = useState(1);
  const asked = useRef({ search: '', page: 1 });
  const pending = useRef<AbortController>(undefined);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stop = useCallback(() => {
    clearTimeout(pause.current);
    pending.current?.abort();
  }, []);

  const load = async (text: string, page: number) => {
    stop();
    const question = new AbortController();
    pending.current = question;
    asked.current = { search: text, page };
    setPage(page);
    setState({ loading: true, failed: false });
    const answer = await ask(text, page, question.signal);
    if (question.signal.aborted) return;
    if (answer) setList((now) => withPage(now, answer));
    setState({ loading: false, failed: !answer });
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
    ...state,
    search,
    items: list.data,
    /** The page asked for last. */
    page,
    hasMore: list.pagination.has_next_page,
    /** Searches another text, from its first page. */
    change: (text: string, delay = wait) => {
      stop();
      setSearch(text);
      setList(({ data }) => ({ ...emptyList, data }));
      setPage(1);
      setState({ loading: true, failed: false });
      if (delay) loadAfter(delay, text);
      else void load(text, 1);
    },
    /** Changes the items that are shown, after the user has changed them on the server. */
    update: (change: (items: Item[]) => Item[]) =>
      setList((now) => ({ ...now, data: change(now.data) })),
    loadFirst: () => load(search, 1),
    loadMore: () => {
      if (!state.loading) void load(search, list.pagination.page + 1);
    },
    /** Repeats the question that failed. */
    retry: () => void load(asked.current.search, asked.current.page),
  };
}

export type Pages = Omit<ReturnType<typeof usePages>, 'items' | 'update'>;
