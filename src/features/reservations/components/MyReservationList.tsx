/*
 * Renders the pages of reservations as rows with a picture, title, day and hours, below a search
 * field. The list and the search field work on the same pages object of the caller, so the rows
 * are those that the search has left. Pressing a row opens its detail page.
 */
import { StyleSheet, Text, View } from 'react-native';

import { clockTime, hoursText } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { PagesSearch } from '@/ui/frame/SearchBar';
import type { usePages } from '@/ui/hooks/usePages';

import { shownDay } from '../hours';
import type { MyReservation } from '../requests';

import { ResourceRow } from './ResourceRow';

interface Props {
  /**
   * The hook is imported as a type only; the instantiation expression gives what it returns for
   * this kind of item.
   */
  pages: ReturnType<typeof usePages<MyReservation>>;
  /**
   * Takes the place of loadFirst in the pages that the list gets, so a reload started there runs
   * the caller's version. The search field receives pages unchanged.
   */
  onRefresh: () => Promise<void>;
}

/**
 * The two-digit clock of twelve hours, so half past two in the afternoon reads 02:30 PM.
 */
const shownTime = (time: string) => clockTime(time, 'hh:mm A');

/** What the user has booked, or is invited to. */
export const MyReservationList = ({ pages, onRefresh }: Props) => (
  <BoardList
    pages={{ ...pages, loadFirst: onRefresh }}
    items={pages.items}
    keyOf={({ id }) => String(id)}
    renderItem={({ item }) => {
      // The whole item travels to the detail page beside its id, so that page has something to
      // show at once. A reservation without start_hour shows only its day.
      const { id, reservation_data, reserved_day_current: day, start_hour, end_hour } = item;
      return (
        <ResourceRow
          title={reservation_data?.title}
          image={reservation_data?.image}
          onPress={() =>
            navigateTo(RouteNames.RESERVATIONS_DETAIL_MY_RESERVATION, {
              reserved_id: id,
              reservation: item,
            })
          }
        >
          <Text style={styles.text}>{shownDay(day)}</Text>
          {start_hour && (
            <Text style={styles.text}>{hoursText(start_hour, end_hour, shownTime)}</Text>
          )}
          <Text style={[styles.text, styles.more]}>Mas detalles</Text>
        </ResourceRow>
      );
    }}
    banner={
      <View style={styles.search}>
        <PagesSearch label="Buscar en mis reservas" placeholder="Buscar" pages={pages} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  search: { paddingHorizontal: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginHorizontal: 10,
    color: ThemeColors.grayDark2,
  },
  more: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
