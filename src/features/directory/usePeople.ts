/*
 * Supplies the list of people with its search, its filters and the tickable areas and roles.
 * Ticked entries become pairs of a query string, which goes with each request for a page of
 * people. When that set of pairs changes, the list is asked for again from its first page. Areas
 * are paged and searched on their own, apart from the people.
 */
import { useCallback } from 'react';

import { RouteNames } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { type Ticks, useTicks } from '@/ui/audience/useTicks';
import { useAskAnew } from '@/ui/hooks/useAskAnew';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';

import * as DirectoryActions from './requests';
import type { Area, DirectoryRole } from './requests';

const wholly = () => ({});
/**
 * One constant array, so the ticks get the same empty list on each render until the roles have
 * arrived; a literal in the hook would be a new one each time.
 */
const noRoles: DirectoryRole[] = [];

/** The roles by which the list can be narrowed. */
export function useRoles() {
  const { getDirectoryRoles } = useActions(DirectoryActions);
  const { data } = useAnswer(useCallback(() => getDirectoryRoles(), [getDirectoryRoles]));
  return useTicks(data ?? noRoles, wholly);
}

/** The members of the headquarter, searched by name and narrowed by areas and roles. */
export function usePeople(roles?: Ticks<DirectoryRole>) {
  const { name_plural } = useBoardNames(RouteNames.DIRECTORY);
  const { getAreas, getPeople } = useActions(DirectoryActions);

  // Only `data` is passed on, so a failed request for areas raises no message of its own here,
  // unlike one for people.
  const askAreas: AskPage<Area> = async (search, page, signal) =>
    (await getAreas(search, page, signal)).data;
  const areaPages = usePages(askAreas, { wait: SEARCH_PAUSE, autoload: true });
  const areas = useTicks(areaPages.items, wholly);

  // Areas 4 and 7 with role 2 give "&group_free_id=4", "&group_free_id=7" and "&roles_id=2". Each
  // pair brings its own "&", because the joined text is appended to a query that has begun
  // already. Without `roles` only the areas count.
  const filters = [
    ...areas.ticked.map(({ item }) => `&group_free_id=${item.id}`),
    ...(roles?.ticked ?? []).map(({ item }) => `&roles_id=${item.pk}`),
  ];
  const loaded = useLoaded();
  // Reads the filters of the render it was made in, so a page is asked for with the ticks of that
  // moment.
  const ask: AskPage<DirectoryPerson> = async (search, page, signal) => {
    const answer = await getPeople(search, filters.join(''), page, signal);
    // The answer goes through `loaded` together with the words for a failure; if that turns it
    // down, the pages get `undefined` instead of data.
    return loaded(answer, name_plural, `Error al cargar ${name_plural}`) ? answer.data : undefined;
  };
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true });

  // A search among the areas changes the order of the ticked ones, but not the people.
  useAskAnew([...filters].sort().join(''), pages.loadFirst);

  return { name_plural, pages, areas, areaPages };
}

export type People = ReturnType<typeof usePeople>;
