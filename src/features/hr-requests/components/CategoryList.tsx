/*
 * Lists the request categories grouped by type and leads from a chosen one to the screen where it
 * is requested. One load awaits both the categories and the five-year answer, and groupsOf turns
 * them, with the user's permissions, into the groups that usePages holds. A tap on a group first
 * asks for the hours in which requests are taken, then folds it open or shut. Whether a group is
 * open is kept on the group itself, so `Group` holds no such state of its own.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { RequestNoveltyPermissions } from '@/core/constants';
import { hoursText } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { onlyPage, withItem } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { usePages } from '@/ui/hooks/usePages';

import { type CategoryGroup, groupsOf, isWithin } from '../categories';
import * as RequestActions from '../requests';
import { CATEGORY_KINDS, type RequestCategory } from '../types';

import { requestStyles } from './requestStyles';

/** What the user can ask for, by type. */
export function CategoryList({ onSent }: { onSent: () => void }) {
  const { getFiveYear, getRequestCategories, getWeek, selectPermission } =
    useActions(RequestActions);
  const { name_plural } = useMenuNames(RouteNames.PERMISSIONS);
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const family_day = useMay(RequestNoveltyPermissions.CAN_REQUEST_FAMILY_DAY);
  const holidays = useMay(RequestNoveltyPermissions.CAN_REQUEST_HOLYDAYS);
  // Holds the promise rather than its result, so a later load of the list awaits the same answer
  // instead of asking again.
  const fiveYear = useRef<ReturnType<typeof getFiveYear>>(undefined);

  const pages = usePages<CategoryGroup>(
    async (_search, _page, signal) => {
      // Started before the categories are awaited, so that the two requests run side by side.
      fiveYear.current ??= getFiveYear(profile.id);
      const categories = await getRequestCategories(signal);
      // Anything but an explicit true, a failed answer included, counts as no claim.
      const five_year = (await fiveYear.current).data?.status === true;
      const claims = { family_day, holidays, five_year, date_admission: profile.date_admission };
      // The whole list is a single page, which is why search and page number go unused. Without
      // data no page is built and the empty value is passed on.
      return categories.data && onlyPage(groupsOf(categories.data.results, claims));
    },
    { autoload: true },
  );

  const fold = (id: Id) =>
    pages.update((groups) => withItem(groups, id, ({ open }) => ({ open: !open })));
  // Asks for the hours when closing a group as well as when opening it. If the answer fails, the
  // group stays as it was.
  const tap = async ({ id }: CategoryGroup) => {
    const answer = await getWeek(id);
    if (!succeeded(answer, name_plural)) return;
    const hours = answer.data.data?.[0];
    // No entry for the hours means no limit. With 08:00:00 to 17:00:00, a tap at 08:01 folds the
    // group, while one at 17:00 shows the window instead.
    if (!hours || isWithin(hours)) return fold(id);
    const window = hoursText(hours.start, hours.end);
    showAlert(name_plural, `Debes hacer la solicitud en el siguiente horario: ${window} `);
  };

  const choose = (category: RequestCategory) => {
    // Comes before the navigation, because the detail route is given just the id of the category,
    // not the category itself.
    selectPermission(category);
    if (category.fix_id === CATEGORY_KINDS.WORK_CERTIFICATE) navigateTo(RouteNames.CERTIFICATES);
    else navigateTo(RouteNames.PERMISSIONS_DETAIL, { pk: category.id, refresh: onSent });
  };

  return (
    <BoardList
      pages={pages}
      items={pages.items}
      keyOf={({ id }) => String(id)}
      renderItem={({ item }) => <Group group={item} onPress={tap} onChoose={choose} />}
    />
  );
}

interface GroupProps {
  group: CategoryGroup;
  /**
   * Has to return the promise of the whole tap: useBusy wraps it to show the spinner in place of
   * the sign.
   */
  onPress: (group: CategoryGroup) => Promise<void>;
  onChoose: (category: RequestCategory) => void;
}

function Group({ group, onPress, onChoose }: GroupProps) {
  const { name, open, list } = group;
  const [busy, press] = useBusy(() => onPress(group));
  return (
    <View style={styles.group}>
      <Tap state={{ expanded: open, busy }} onPress={press} style={styles.type}>
        <View style={styles.sign}>
          {busy ? (
            <Spinner color={ThemeColors.white} />
          ) : (
            <FontAwesome name={open ? 'minus' : 'plus'} size={16} color={ThemeColors.white} />
          )}
        </View>
        <Text style={[requestStyles.strong, GlobalStyles.container]}>{name}</Text>
      </Tap>
      {open &&
        list.map((category) => (
          <Tap key={category.id} onPress={() => onChoose(category)} style={styles.category}>
            <Text style={[requestStyles.text, GlobalStyles.container]}>{category.name}</Text>
            <Text style={styles.ask}>Solicitar</Text>
          </Tap>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { ...GlobalStyles.white_card, marginHorizontal: 15, marginBottom: 12 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, padding: 12 },
  sign: {
    ...GlobalStyles.xy_center,
    width: 36,
    height: 36,
    borderRadius: 8,
    backgroundColor: ThemeColors.green,
  },
  category: {
    ...GlobalStyles.border_top,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: 12,
    paddingVertical: 8,
  },
  ask: { ...requestStyles.strong, color: ThemeColors.accent },
});
