/*
 * Lists the people who cannot attend between today and a chosen end day, with a search by name.
 * The outer component supplies today's date; the inner one keeps the end day, builds the server's
 * filter from both dates and hands it to useReportPeople, whose pages feed the list, the search
 * bar and the waiting text. The server does the selecting through cannot_attend, so each row is
 * drawn in that state without looking at the person's poll.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { InnerPage } from '@/ui/frame/InnerPage';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useDay } from '@/ui/hooks/useNewDay';
import { DayField } from '@/ui/publishing/DayField';

import { ReportHead, ReportRow } from '../components/ReportRow';
import { keyOfPerson, useReportPeople } from '../useReportPeople';

/** Who cannot attend, from today until a day that the user picks. */
export function HealthReportCannotAttendScreen() {
  const today = useDay();
  // The key makes React mount a new list when the day changes. end_date takes start_date only as
  // its first value, so without the key it would stay at the old day, before the new start.
  return <AbsentPeople key={today} start_date={today} />;
}

function AbsentPeople({ start_date }: { start_date: string }) {
  const { name_plural } = useModuleNames(RouteNames.COVID_REPORT);
  const [end_date, setEndDate] = useState(start_date);
  const pages = useReportPeople(
    `&cannot_attend=True&start_date=${start_date}&end_date=${end_date}`,
  );

  const pickDay = (day: string) => {
    // Picking the same day again changes neither the state nor the filter, so the first page has
    // to be asked for explicitly.
    if (day === end_date) return void pages.loadFirst();
    // Nobody may stand under a day that is not his.
    pages.update(() => []);
    // No load is called on this path: the new end_date reaches useReportPeople as a different
    // filter on the next render.
    setEndDate(day);
  };

  return (
    <InnerPage title={name_plural} center_title onPressLeft={navigateToBack}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={keyOfPerson}
        renderItem={({ item }) => <ReportRow person={item} state="cannotAttend" />}
        banner={
          <View style={styles.banner}>
            <DayField label="Fecha" day={end_date} onPick={pickDay} />
            <PagesSearch label="Buscar personas" placeholder="Buscar" pages={pages} />
            {pages.loading && pages.page === 1 && (
              <Text style={styles.waiting}>Cargando por favor espere...</Text>
            )}
          </View>
        }
        listAbove={<ReportHead />}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 10, paddingHorizontal: 15 },
  waiting: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
});
