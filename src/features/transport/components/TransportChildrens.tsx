/*
 * Shows the children held in the transport slice as a board with one row each. useWholeList gets
 * the request and the stored list, and its result serves both the board and useFreshBoard, which
 * is given the TRANSPORT route name. A tap on a row opens the routes of that child, and the menu
 * beside it opens the addresses.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName, initials } from '@/core/person';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { PickRow } from '@/ui/cards/PickRow';
import { useWholeList } from '@/ui/hooks/useWholeList';
import { MenuTools } from '@/ui/menu/MenuTools';

import * as TransportActions from '../requests';
import type { StateWithTransport } from '../slice';

const { TRANSPORT, TRANSPORT_CHILDRENS_ADDRESS, TRANSPORT_CHILDRENS_ROUTES } = RouteNames;

/** The user's children, each with the way to its routes and addresses. */
export function TransportChildrens() {
  const { getTransportChildrens } = useActions(TransportActions);
  // The rows come from the store and not from the answer of the request, so they follow whatever
  // the slice holds.
  const children = useSelector(({ transport }: StateWithTransport) => transport.childrens.data);
  const pages = useWholeList(getTransportChildrens, children);
  useFreshBoard(TRANSPORT, pages);
  return (
    <BoardList
      pages={pages}
      items={children}
      keyOf={({ id }) => String(id)}
      renderItem={({ item }) => <ChildRow child={item} />}
    />
  );
}

const ChildRow = ({ child }: { child: Child }) => (
  <View style={styles.row}>
    <View style={GlobalStyles.container}>
      <PickRow
        name={fullName(child)}
        detail={child.email}
        picture={child.profile?.avatar}
        instead={initials(child)}
        onPress={() => navigateTo(TRANSPORT_CHILDRENS_ROUTES, { user: child })}
      />
    </View>
    <MenuTools
      items={[
        {
          title: 'Direcciones',
          // The whole child travels as the param, as ScreenParams declares for this route, so its
          // name is at hand there without another request.
          onPress: () => navigateTo(TRANSPORT_CHILDRENS_ADDRESS, { user: child }),
        },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, marginHorizontal: 15 },
});
