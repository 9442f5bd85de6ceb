/*
 * Shows the routes of one child, with the address and the number of notes and notices on each. The
 * child comes with the navigation; its routes are asked for here but drawn from the store, where
 * the reducer in slice.ts has put them under that child. The page only reads: nothing on it
 * changes a route.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { FactLine } from '@/ui/cards/FactLine';
import { useWholeList } from '@/ui/hooks/useWholeList';
import { DetailPage } from '@/ui/publications/DetailPage';

import * as TransportActions from '../requests';
import { childOf } from '../slice';
import type { TransportChildRoute } from '../types';

export function TransportChildRoutesScreen() {
  const { user } = useParams(RouteNames.TRANSPORT_CHILDRENS_ROUTES);
  // Keyed by child, so that another child starts with a fresh loading state.
  return <ChildRoutes key={user.id} user={user} />;
}

/** The routes that a child rides. */
function ChildRoutes({ user }: { user: Child }) {
  const { getTransportChildrensRoutes } = useActions(TransportActions);
  const { routes = [] } = useSelector(childOf(user.id)) ?? {};
  // The request is wrapped to pass its answer to succeeded on the way. The verdict of succeeded is
  // not used, because useWholeList needs the answer itself.
  const pages = useWholeList(async (signal) => {
    const answer = await getTransportChildrensRoutes(user.id, signal);
    succeeded(answer, 'Transporte');
    return answer;
  }, routes);
  return (
    <DetailPage title={`${fullName(user)} - Rutas`} onBack={navigateToBack}>
      <BoardList
        pages={pages}
        items={routes}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <RouteRow ride={item} />}
      />
    </DetailPage>
  );
}

/**
 * The route and the address may both be missing from a ride; the row is still drawn, with those
 * texts left blank.
 */
const RouteRow = ({ ride: { route, address, notes, notice } }: { ride: TransportChildRoute }) => (
  <View style={styles.row}>
    <Text style={styles.name}>{route?.name}</Text>
    <Text style={styles.text}>{route?.description}</Text>
    <FactLine label="Dirección" value={address?.name} />
    <View style={GlobalStyles.fd_row}>
      <Count count={notes} label="Notas" />
      <Count count={notice} label="Noticias" />
    </View>
  </View>
);

/**
 * A count that is undefined reads 0, so a ride without the field notes shows "0" above "Notas".
 */
const Count = ({ count = 0, label }: { count?: number; label: string }) => (
  <View style={styles.count}>
    <Text style={styles.number}>{count}</Text>
    <Text style={styles.text}>{label}</Text>
  </View>
);

/**
 * The base of the other text styles. It has to be spread first in them: in name, fz_16 wins over
 * the fz_12 from here only because it comes later.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { ...GlobalStyles.hr_xs, gap: 4, marginHorizontal: 15, paddingVertical: 12 },
  name: { ...text, ...GlobalStyles.fz_16 },
  text,
  count: { flex: 1, alignItems: 'center', paddingTop: 8 },
  number: { ...text, ...GlobalStyles.fz_18 },
});
