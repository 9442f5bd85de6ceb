/*
 * Lists people with how each of them stands today, narrowed by a search and by ticked groups. The
 * ticks become query text for useReportPeople, and the people who come back get their state from
 * dayStateOf before they are drawn. Two filters thus work one after the other: the groups and the
 * search go to the server, while absent people are hidden on the device. A button above the list
 * leads to the QR reader.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HealthReportPermissions } from '@/core/constants';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { TickList } from '@/ui/audience/TickList';
import { useTicks } from '@/ui/audience/useTicks';
import { PillButton } from '@/ui/base/PillButton';
import { BoardList } from '@/ui/board/BoardList';
import { InnerPage } from '@/ui/frame/InnerPage';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FoldButton } from '@/ui/publishing/FoldButton';

import { ReportHead, ReportRow } from '../components/ReportRow';
import { dayStateOf } from '../dayState';
import * as HealthActions from '../requests';
import type { ReportGroup } from '../requests';
import { keyOfPerson, useReportPeople } from '../useReportPeople';

/**
 * Kept outside the component so that the fallback is the same array on every render until the
 * groups arrive; a new [] each time would look like a changed list to code that compares by
 * reference.
 */
const noGroups: ReportGroup[] = [];
const wholly = () => ({});

/** How the people of the headquarter stand today, by name and by group. */
export function HealthReportGroupsScreen() {
  const { name_plural } = useModuleNames(RouteNames.COVID_REPORT);
  const { getReportGroups, setFormReportCovid } = useActions(HealthActions);
  const groups = useTicks(useAnswer(getReportGroups).data ?? noGroups, wholly);
  const [filtering, setFiltering] = useState(false);
  // Without this permission, rows in the state cannotAttend are dropped after loading, so a page
  // can show fewer people than the server sent. The other states stay visible, awareness included.
  const seesAbsent = useMay(HealthReportPermissions.CAN_SHOW_DONT_GO);
  // Ticked groups 3 and 8 give "&group_id=3&group_id=8". With nothing ticked the string is empty,
  // and the request names no group.
  const pages = useReportPeople(groups.ticked.map(({ item }) => `&group_id=${item.id}`).join(''));

  const readCode = () => {
    setFormReportCovid(true);
    navigateTo(RouteNames.VERIFY_PROFILE);
  };
  // Folding or unfolding passes the present search to change once more. The ticks are held by the
  // screen and not by the TickList, so groups ticked earlier still narrow the list while the
  // filter is folded.
  const toggleFilter = () => {
    setFiltering(!filtering);
    pages.change(pages.search);
  };

  return (
    <InnerPage title={name_plural} center_title onPressLeft={navigateToBack}>
      <BoardList
        pages={pages}
        items={pages.items
          .map((person) => ({ person, state: dayStateOf(person.last_poll) }))
          .filter(({ state }) => seesAbsent || state !== 'cannotAttend')}
        keyOf={({ person }) => keyOfPerson(person)}
        renderItem={({ item }) => <ReportRow {...item} />}
        banner={
          <View style={styles.banner}>
            <PillButton
              label="Lector QR"
              icon="qrcode"
              onPress={readCode}
              style={{ marginHorizontal: 0 }}
            />
            <FoldButton label="Filtrar" open={filtering} onPress={toggleFilter} />
            {filtering && <TickList ticks={groups} />}
            <PagesSearch label="Buscar personas" placeholder="Buscar" pages={pages} />
          </View>
        }
        listAbove={<ReportHead />}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({ banner: { gap: 10, paddingHorizontal: 15 } });
