/*
 * Shows the host of an event above a searchable list of its guests, loaded page by page. The host
 * comes with the opened event; the guests are asked for through usePages, which hands the search
 * text and the page number to `ask`. Whether the user is the host goes along with each request
 * and, together with a permission, decides whether attendance marks and the scan button appear.
 * When the screen regains focus, the guests are loaded again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { EventPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { useMay } from '@/ui/hooks/useMay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as EventsActions from '../requests';
import type { EventGuest } from '../requests';
import type { OpenEvent } from '../slice';

import { GuestMarks } from './GuestMarks';
import { GuestRow } from './GuestRow';

interface ListedGuest extends EventGuest {
  /**
   * The user's id as text. Without a user it is page and index: the third guest of page 2 gets
   * `2-2`, which cannot clash with the third of page 1.
   */
  key: string;
}

/** Those whom the school has deleted are told apart by their place in the list. */
const withKeys = (guests: EventGuest[], page: number): ListedGuest[] =>
  guests.map((guest, index) => ({ ...guest, key: String(guest.user?.id ?? `${page}-${index}`) }));

/** The host of an event and its guests. The host can register who comes. */
export function GuestList({ id, event }: { id: Id; event: OpenEvent }) {
  const { title, created_by_info: host } = event;
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const isHost = sameId(host?.id, ownId);
  // The hook stands before the `&&` so that it runs on every render; behind `isHost` it could be
  // skipped, and React needs hooks in a constant order.
  const mayRegister = useMay(EventPermissions.can_register_attendence) && isHost;

  const { getInvited } = useActions(EventsActions);
  const ask: AskPage<ListedGuest> = async (search, page) => {
    const { data } = await getInvited(id, page, search, isHost);
    // A missing `data` goes back as it is. Otherwise the page that was asked for replaces any
    // `pageCurrent` in the answer, and the same number goes into the keys.
    return data && { ...data, pageCurrent: page, results: withKeys(data.results, page) };
  };
  const pages = usePages(ask, { autoload: true });

  // Whoever comes back from the door wants to see who has come.
  const isBack = useRef(false);
  // The focus effect depends on this function. If it changed with each render, the effect would
  // run again while the screen is in focus and load the list each time.
  const refresh = useStable(pages.refresh);
  useFocusEffect(
    useCallback(() => {
      // The first focus just sets the flag, as autoload covers the first load.
      if (isBack.current) void refresh();
      isBack.current = true;
    }, [refresh]),
  );

  return (
    <>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ key }) => key}
        renderItem={({ item: guest }) => (
          <View style={GlobalStyles.px_15}>
            <GuestRow
              user={guest.user}
              marks={<GuestMarks guest={guest} withAttendance={mayRegister} />}
            />
          </View>
        )}
        more="Cargar Más"
        banner={
          <View style={styles.top}>
            {host && (
              <>
                <Text accessibilityRole="header" style={styles.heading}>
                  Anfitrión
                </Text>
                <GuestRow user={host} />
              </>
            )}
            <PagesSearch label="Buscar Invitado" placeholder="Buscar Invitado" pages={pages} />
            <Text accessibilityRole="header" style={styles.heading}>
              Invitados
            </Text>
          </View>
        }
      />
      {mayRegister && (
        <CreateButton
          icon="qrcode"
          label="Escanear QR"
          onPress={() => navigateTo(RouteNames.EVENTS_SCAN_GUEST, { event: { id, title } })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  top: { gap: 10, paddingHorizontal: 15 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    paddingTop: 5,
    color: ThemeColors.grayDark2,
  },
});
