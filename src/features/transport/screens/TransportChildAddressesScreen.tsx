/*
 * Lists a child's pick-up addresses and lets the user choose the main one. The child comes with
 * the navigation, but the addresses are read from the store, so the rows and their stars follow
 * what the reducer in slice.ts makes of the answers. Tapping a star only sends the request: the
 * star moves once the store has changed, not on the tap. The button at the end opens the form for
 * a new address and hands it the same child.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';
import { useWholeList } from '@/ui/hooks/useWholeList';
import { DetailPage } from '@/ui/publications/DetailPage';

import { AddressTexts } from '../components/AddressTexts';
import * as TransportActions from '../requests';
import { childOf } from '../slice';

const { TRANSPORT_CHILDRENS_ADDRESS, TRANSPORT_CHILDRENS_ADDRESS_CREATE } = RouteNames;

export function TransportChildAddressesScreen() {
  const { user } = useParams(TRANSPORT_CHILDRENS_ADDRESS);
  // The key mounts a new inner component for another child, so a running change or a loading state
  // is not carried over from the one before.
  return <ChildAddresses key={user.id} user={user} />;
}

/** Where a child is picked up; the star marks the main address. */
function ChildAddresses({ user }: { user: Child }) {
  const { getTransportChildrensAddress, putTransportChildrensAddress } =
    useActions(TransportActions);
  // The child is undefined until it is in the store; the empty object and the empty list then
  // stand in, and the page shows no rows.
  const { address = [] } = useSelector(childOf(user.id)) ?? {};
  const pages = useWholeList((signal) => getTransportChildrensAddress(user.id, signal), address);
  useFreshBoard(TRANSPORT_CHILDRENS_ADDRESS, pages);
  const mounted = useMounted();

  const [changing, makeMain] = useBusy(async (id: Id) => {
    // The answer to a list request replaces the whole array, so one asked for before the change
    // could put the old star back. Taps during loading are therefore dropped.
    if (pages.loading) return;
    const answer = await putTransportChildrensAddress(user.id, id);
    // Whoever has left the page meanwhile gets no message about it, neither of success nor of
    // failure.
    if (!mounted.current) return;
    if (succeeded(answer, 'Transporte', 'No se ha podido cambiar la dirección principal'))
      showAlert('Transporte', 'Se ha cambiado la direccion principal');
  });

  return (
    <DetailPage title={`${fullName(user)} - Direcciones`} onBack={navigateToBack} busy={changing}>
      <BoardList
        pages={pages}
        items={address}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <AddressTexts address={item} />
            <Tap
              label={`Dirección principal: ${item.name}`}
              role="radio"
              state={{ checked: Boolean(item.default) }}
              onPress={() => void makeMain(item.id)}
              style={styles.star}
            >
              <FontAwesome
                name={item.default ? 'star' : 'star-o'}
                size={30}
                color={ThemeColors.green}
              />
            </Tap>
          </View>
        )}
      />
      <CreateButton
        label="Crear dirección"
        onPress={() => navigateTo(TRANSPORT_CHILDRENS_ADDRESS_CREATE, { user })}
      />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, minHeight: 60, marginHorizontal: 15 },
  star: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
