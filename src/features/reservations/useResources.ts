import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as ReservationsActions from './requests';
import type { ReservableResource, ReservationCategory } from './requests';
import type { StateWithReservations } from './slice';

/** The resources of a module: those of one category, or what a search finds in all of them. */
export function useResources(instance: ModuleInstance) {
  const { getCategories, getReservationsByCategory } = useActions(ReservationsActions);
  const [categories, setCategories] = useState<ReservationCategory[]>([]);
  const [category, setCategory] = useState<Id>();
  /** Where the list looks; every page of it has to look in the same place. */
  const searched = useRef<Id>(undefined);

  const ask: AskPage<ReservableResource> = async (search, page, signal) => {
    const { current: place } = searched;
    const answer = await getReservationsByCategory(instance, place, page, search, signal);
    return answer.status === 'success' ? answer.data : undefined;
  };
  const pages = usePages(ask, {
    held: useSelector(({ reservations }: StateWithReservations) => reservations.reservations),
  });

  const choose = (id: Id) => {
    setCategory(id);
    searched.current = id;
    pages.change(pages.search);
  };
  // What was typed before the categories had come is looked for already, in all of them.
  const begin = useStable((id: Id) => (pages.search ? setCategory(id) : choose(id)));
  const start = useStable(async () => {
    const { data } = await getCategories(instance);
    if (!data) return false;
    setCategories(data.results);
    const [first] = data.results;
    if (first) begin(first.id);
    return true;
  });

  const opening = useLoad(start);

  return {
    pages: {
      ...pages,
      loading: pages.loading || opening.loading,
      failed: pages.failed || opening.failed,
      retry: () => void (opening.failed ? opening.reload() : pages.retry()),
    },
    categories,
    category,
    choose,
    refresh: () => (categories.length > 0 ? pages.loadFirst() : opening.reload()),
    search: (text: string) => {
      searched.current = text ? undefined : category;
      pages.change(text);
    },
  };
}

export type Resources = ReturnType<typeof useResources>;
