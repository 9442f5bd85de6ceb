/*
 * Reads the server's lists of celebrants page by page and keeps the month that the answers name.
 * The list for the present month is built on the general one: for some kinds it drops the days
 * that have passed, and it goes on reading until somebody is left to show.
 */
import { useEffect, useState } from 'react';

import { useActions } from '@/core/store/actions';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { isYetToCome, monthWord } from './days';
import type { Kind } from './kinds';
import * as CelebrationActions from './requests';
import type { Celebrant } from './requests';

interface Options {
  /** Else `loadFirst` begins. */
  autoload?: boolean;
}

/** One of the server's lists of people who celebrate. */
export function useCelebrants(
  question: Kind['today' | 'passed'] | ReturnType<Kind['monthOf']>,
  { autoload = true }: Options = {},
) {
  const { getCelebrants } = useActions(CelebrationActions);
  const [month, setMonth] = useState('');
  // The first argument isn't needed: the question comes from the closure, and only the page and
  // the abort signal change between calls.
  const ask: AskPage<Celebrant> = async (_, page, signal) => {
    const { data } = await getCelebrants(question, page, signal);
    // A page that names no month leaves the last known one in place; before any answer it is an
    // empty string.
    if (data?.Month) setMonth(data.Month);
    return data;
  };
  return { ...usePages(ask, { autoload }), month };
}

export type Celebrants = ReturnType<typeof useCelebrants>;

/** Those of the present month. */
export function useThisMonth(kind: Kind, options?: Options): Celebrants {
  const pages = useCelebrants(kind.monthOf(monthWord()), options);
  const { hasMore, loading, failed } = pages;
  const items = kind.onlyToCome
    ? pages.items.filter((person) => isYetToCome(kind.dateOf(person)))
    : pages.items;

  // The first pages can hold only days that have passed.
  const isSeeking = items.length === 0 && hasMore && !loading && !failed;
  // A stable function leaves isSeeking as what sets off the effect. Say page 1 holds only passed
  // days: items is empty, so page 2 is asked for. While it loads isSeeking is false, and if page 2
  // is no better it turns true again and page 3 follows. A failure or the last page ends the
  // search.
  const loadMore = useStable(pages.loadMore);
  useEffect(() => {
    if (isSeeking) loadMore();
  }, [isSeeking, loadMore]);

  // Only the items are replaced; paging, month and refresh remain those of the whole list.
  return { ...pages, items };
}
