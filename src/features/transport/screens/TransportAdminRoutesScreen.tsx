/*
 * Lists the routes of the staff, each with its facts and the ways onward. The routes go from the
 * request into the transport slice and from there to the board, and useFreshBoard gets the pages
 * under TRANSPORT_ADMIN, the name that saving attendance or a check list gives as changed. A tap
 * on the facts opens the students, and the icon beside them opens the check list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { FactLine } from '@/ui/cards/FactLine';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useWholeList } from '@/ui/hooks/useWholeList';

import * as TransportActions from '../requests';
import type { StateWithTransport } from '../slice';
import type { TransportRoute } from '../types';

const { TRANSPORT_ADMIN, TRANSPORT_ADMIN_STUDENTS, TRANSPORT_CHECK_LIST } = RouteNames;

/** The routes that the user looks after. */
export function TransportAdminRoutesScreen() {
  const { getTransportRoutes } = useActions(TransportActions);
  // Held in the shared slice, so the check list screen, which asks for the same routes after
  // sending, works with the same request as this board.
  const routes = useSelector(({ transport }: StateWithTransport) => transport.routes.data);
  const pages = useWholeList(getTransportRoutes, routes);
  useFreshBoard(TRANSPORT_ADMIN, pages);
  return (
    <ModuleFrame withoutTabs keepsMenu>
      <BoardList
        pages={pages}
        items={routes}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <RouteRow route={item} />}
      />
    </ModuleFrame>
  );
}

/**
 * The icon for the check list is there as long as have_checklist is not set. Both taps pass the
 * whole route, since the check list needs more of it than id and name.
 */
const RouteRow = ({ route }: { route: TransportRoute }) => (
  <View style={styles.row}>
    <Tap onPress={() => navigateTo(TRANSPORT_ADMIN_STUDENTS, { route })} style={styles.facts}>
      <Text style={styles.name}>{route.name}</Text>
      <Text style={styles.text}>{route.description}</Text>
      <FactLine label="Jornada" value={route.is_daymorning ? 'Diurno' : 'No Diurno'} />
      <FactLine label="Asistente de ruta" value={fullName(route.assistant)} />
    </Tap>
    {!route.have_checklist && (
      <Tap
        label={`Lista de chequeo: ${route.name}`}
        onPress={() => navigateTo(TRANSPORT_CHECK_LIST, { route })}
        style={styles.list}
      >
        <FontAwesome name="list-ul" size={25} color={ThemeColors.green} />
      </Tap>
    )}
  </View>
);

/**
 * The name style spreads this first and then its own size and weight, so the later values win.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, marginHorizontal: 15 },
  facts: { flex: 1, gap: 4, paddingVertical: 12 },
  name: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold },
  text,
  list: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
