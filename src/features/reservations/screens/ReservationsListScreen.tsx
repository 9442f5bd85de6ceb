/*
 * Shows the resources that can be booked and the user's own bookings as two tabs. The outer
 * component builds a key from the board and the `openings` counter; when either changes,
 * everything below mounts anew on the first tab. Both lists stay mounted and one is hidden, so a
 * single `refresh` serves them together. Opening a resource hands the detail screen a callback
 * that turns this one to the user's bookings.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useBoardKey, useBoardTab } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { TabStrip } from '@/ui/frame/TabStrip';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useWasSeen } from '@/ui/hooks/useWasSeen';

import { MyReservationList } from '../components/MyReservationList';
import { ResourceList } from '../components/ResourceList';
import * as ReservationsActions from '../requests';
import type { MyReservation, ReservableResource } from '../requests';
import type { StateWithReservations } from '../slice';
import { useResources } from '../useResources';

const { RESERVATIONS, RESERVATIONS_DETAIL } = RouteNames;

interface Tab {
  title: string;
}

/**
 * Tabs are told apart by identity, as in `shown === MINE`, so these very objects must be passed
 * around and not copies.
 */
const RESOURCES: Tab = { title: 'Quiero Reservar' };
const MINE: Tab = { title: 'Mis Reservas' };
const TABS = [RESOURCES, MINE];

/** The menus empty the module before they open it: it then begins anew. */
export function ReservationsListScreen() {
  const board = useBoardKey(RESERVATIONS);
  const openings = useSelector((state: StateWithReservations) => state.reservations.openings);
  const key = `${board} ${openings}`;
  // The tab is kept with the key under which it was chosen. If that key ended in 3 and `openings`
  // is now 4, the two differ and the first tab is shown, with no effect needed to reset it.
  const [chosen, choose] = useState({ key, tab: RESOURCES });
  // A booking can end after a notification has put another module's list below it.
  const show = useStable((tab: Tab) => choose({ key, tab }));
  return <Opening key={key} shown={chosen.key === key ? chosen.tab : RESOURCES} show={show} />;
}

interface Props {
  shown: Tab;
  show: (tab: Tab) => void;
}

/**
 * The requests start inside `Reservations`, so none is sent until `useWasSeen` lets it mount.
 */
const Opening = (props: Props) => useWasSeen() && <Reservations {...props} />;

function Reservations({ shown, show }: Props) {
  const instance = useSelector(({ user }: CoreState) => user.reservations_instance);
  const viewMenu = useMenuViewed({ route: RESERVATIONS, instance, receiver: 'countnotifications' });
  const tab = useBoardTab(RESERVATIONS);

  const { getTopReservations, getMyReservations } = useActions(ReservationsActions);
  const resources = useResources(instance);
  // Another board's list begins anew: it must not take in what was asked for this one.
  const askMine: AskPage<MyReservation> = async (search, page, signal) => {
    // The action takes the page before the search, the other way round from `AskPage`. Any answer
    // but a success becomes undefined, so no page is handed on.
    const answer = await getMyReservations(instance, page, search, signal);
    return answer.status === 'success' ? answer.data : undefined;
  };
  const mine = usePages(askMine, {
    autoload: true,
    held: useSelector(({ reservations }: StateWithReservations) => reservations.my_reservations),
  });

  // Runs again for another instance. The two paged lists are not asked for here, as they start
  // their own loading.
  useEffect(() => {
    void getTopReservations(instance);
    void viewMenu();
  }, [getTopReservations, instance, viewMenu]);

  const refresh = async () => {
    // The three requests run side by side, and the promise resolves when the last of them has.
    await Promise.all([getTopReservations(instance), mine.loadFirst(), resources.refresh()]);
  };
  useBoardChanged(RESERVATIONS, refresh);
  // The notification of a booking tells nothing of the resources.
  useModuleOpened(RESERVATIONS, (booking) =>
    booking === undefined ? refresh() : mine.refresh(booking),
  );
  useNewDay(refresh);

  const selectMyReservations = () => show(MINE);
  const open = (reservation: ReservableResource) =>
    navigateTo(RESERVATIONS_DETAIL, { reservation, selectMyReservations });

  return (
    <ModuleFrame tab={tab}>
      <TabStrip tabs={TABS} shown={shown} onOpen={show} />
      <View style={[GlobalStyles.container, shown === MINE && styles.hidden]}>
        <ResourceList resources={resources} onRefresh={refresh} open={open} />
      </View>
      <View style={[GlobalStyles.container, shown !== MINE && styles.hidden]}>
        <MyReservationList pages={mine} onRefresh={refresh} />
      </View>
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
