/*
 * Lists everybody's requests page by page, with a search bar and a filter window, and opens a
 * request when its card is pressed. Ticks from the window land in `categories` and `state`, but
 * reach the server only when a first page is asked for. `ask` then copies them into a ref, which
 * the following pages reuse. Coming back to the screen and pressing the filter button both load
 * the first page again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as RequestActions from '../requests';
import { type HrRequest, REQUEST_STATES } from '../types';

import { CardLine, RequestCard } from './RequestCard';
import { RequestState, stateColor } from './RequestState';
import { requestStyles } from './requestStyles';
import { ReviewFilterWindow } from './ReviewFilterWindow';

/** Everybody's requests, for those who decide on them. */
export function ReviewList() {
  const { getRequestsAdmin } = useActions(RequestActions);
  const [categories, setCategories] = useState<Id[]>([]);
  // While undefined, `getRequestsAdmin` leaves the state out of its query.
  const [state, setState] = useState<Id>();
  const [isFiltering, setFiltering] = useState(false);

  // Further pages belong to the first one, whatever was ticked since.
  const filter = useRef({ state, categories });
  const ask = useStable(async (search: string, page: number, signal: AbortSignal) => {
    // Suppose page 1 was loaded for category 3 and the user then ticks 5 and closes the window.
    // Page 2 still asks for 3 alone, so the list does not mix two filters; the next page 1 asks
    // for both.
    if (page === 1) filter.current = { state, categories };
    // The search text comes from the caller, not from the ref. Page 2 with state 1, categories [3,
    // 5] and search "ana" asks for "admin/?page=2&is_active=1&category=3&category=5&search=ana".
    const answer = await getRequestsAdmin(page, { search, ...filter.current }, signal);
    return answer.data;
  });
  const pages = usePages<HrRequest>(ask, { wait: SEARCH_PAUSE });

  // A decision, the user's own or another one's, shows as soon as the user comes back.
  const load = useStable(pages.loadFirst);
  // `load` must keep its identity between renders, or the effect would run again while the screen
  // is in focus and reload the list. `void` drops the promise, since an effect may only return a
  // cleanup function.
  useFocusEffect(useCallback(() => void load(), [load]));

  // Needs no arguments for the filter: the ticks are already in state, and loading page 1 is what
  // puts them into force.
  const applyFilter = () => {
    setFiltering(false);
    void pages.loadFirst();
  };

  return (
    <>
      <View style={styles.search}>
        <View style={GlobalStyles.container}>
          <PagesSearch label="Buscar" placeholder="Buscar..." pages={pages} />
        </View>
        <Tap label="Filtrar" onPress={() => setFiltering(true)} style={styles.filter}>
          <FontAwesome name="filter" size={22} color={ThemeColors.accent} />
        </Tap>
      </View>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        more="Mostrar mas"
        renderItem={({ item }) => <ReviewedRequest request={item} />}
      />
      <ReviewFilterWindow
        visible={isFiltering}
        categories={categories}
        state={state}
        onCategories={setCategories}
        onState={setState}
        onFilter={applyFilter}
        onClose={() => setFiltering(false)}
      />
    </>
  );
}

function ReviewedRequest({ request: { id, category_data, user, status } }: { request: HrRequest }) {
  // Undefined when the request carries no status. The card colour then falls back to entry 0 of
  // `REQUEST_STATES`, unless `stateColor` gives a colour first.
  const state = status?.status;
  return (
    <RequestCard
      type={category_data?.type?.name}
      color={stateColor({ state, review: true }) ?? REQUEST_STATES[state ?? 0]?.frame}
      onPress={() => navigateTo(RouteNames.PERMISSIONS_APPROVED, { id })}
    >
      <Text style={requestStyles.strong}>{fullName(user)}</Text>
      <CardLine />
      <Text style={requestStyles.small}>{`Tipo de solicitud: ${category_data?.name ?? ''}`}</Text>
      <CardLine />
      <RequestState review state={state} />
    </RequestCard>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 10, paddingLeft: 15 },
  filter: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
