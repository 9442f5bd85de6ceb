/*
 * Lists the places of the school with search and paging. Unlike a list kept in the store, the
 * loaded places live in `usePages`, so that hook is both the source of the rows and what the
 * search and the refresh act on.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useTitleSearch } from '@/ui/frame/TitleSearch';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { LocationCard } from '../components/LocationCard';
import * as LocationActions from '../requests';
import type { LocationRecord } from '../requests';

const { LOCATION } = RouteNames;

/** The places of the school. */
export function LocationScreen() {
  const names = useModuleNames(LOCATION);
  const popup = useSchoolPopup(LOCATION);
  const { getLocation } = useActions(LocationActions);
  // Only the page itself is handed on from the outcome; text and page already come in the order
  // that `getLocation` takes.
  const ask: AskPage<LocationRecord> = async (text, page, signal) =>
    (await getLocation(text, page, signal)).data;
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true });
  useFreshBoard(LOCATION, pages);
  const search = useTitleSearch(pages);

  // `hasMore` is overridden for the list alone. With more pages left and the search enabled it
  // becomes false, so `BoardList` is told that nothing follows, while `pages` itself keeps the
  // true value.
  return (
    <ModuleFrame title={names.name_plural} search={search} tab={{ route: LOCATION }}>
      <BoardList
        pages={{ ...pages, hasMore: pages.hasMore && !search.enabled }}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <LocationCard item={item} names={names} />}
      />
      {popup}
    </ModuleFrame>
  );
}
