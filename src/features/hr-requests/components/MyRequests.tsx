/*
 * Shows the user's own requests as cards and opens the details of the one that is tapped. The
 * pages come from the caller, so loading and refreshing them is not decided here. A card takes its
 * texts straight from the request, and its state from RequestState.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { BoardList } from '@/ui/board/BoardList';
import type { usePages } from '@/ui/hooks/usePages';

import { type HrRequest, WAITING } from '../types';

import { RequestCard } from './RequestCard';
import { RequestState } from './RequestState';
import { requestStyles } from './requestStyles';

/**
 * Hands over the request along with its id, so the details have the data of the list at hand.
 */
const open = (request: HrRequest) =>
  navigateTo(RouteNames.PERMISSIONS_MY_REQUEST, { request_and_novelty_id: request.id, request });

/** What the user has asked for, newest first as the school lists it. */
export const MyRequests = ({ pages }: { pages: ReturnType<typeof usePages<HrRequest>> }) => (
  <BoardList
    pages={pages}
    items={pages.items}
    keyOf={({ id }) => String(id)}
    renderItem={({ item }) => <OwnRequest request={item} />}
  />
);

function OwnRequest({ request }: { request: HrRequest }) {
  const { category_data, date_to_request, init_date, end_date, status } = request;
  // The dates are turned into booleans because React Native fails on an empty string rendered
  // outside a Text. A request without an end date still shows its start, with nothing after
  // "Fin:".
  return (
    <RequestCard type={category_data?.type?.name} onPress={() => open(request)}>
      <Text style={requestStyles.strong}>{category_data?.name}</Text>
      {Boolean(date_to_request) && <Text style={requestStyles.small}>{date_to_request}</Text>}
      {Boolean(init_date) && (
        <Text style={requestStyles.small}>{`Inicio: ${init_date}   Fin: ${end_date ?? ''}`}</Text>
      )}
      <View style={styles.foot}>
        <RequestState state={status?.status} />
        <Text style={styles.more}>Mas Detalles</Text>
      </View>
    </RequestCard>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
  more: { ...requestStyles.small, color: WAITING },
});
