/*
 * Lists the groups of students, each of which learns from the store who already has a report
 * today. Two loads run side by side: the groups, kept by `useAnswer`, and the newest reports,
 * which `useNewestReports` brings into the store. The groups stay disabled until the reports are
 * there, while a retry repeats only what failed.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { DailyReportsPermissions } from '@/core/constants';
import { navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { Refreshable } from '@/ui/base/Refreshable';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import { StudentGroup } from '../components/StudentGroup';
import * as DailyReportsActions from '../requests';
import { hasReportToday, type StateWithDailyReports } from '../slice';
import { useNewestReports } from '../useNewestReports';

const { DAILY_REPORTS } = RouteNames;

/** The students about whom a teacher writes, by their groups. */
export function DailyReportsStudentList() {
  const { name_plural } = useMenuNames(DAILY_REPORTS);
  const { getReportGroups } = useActions(DailyReportsActions);
  const viewMenu = useMenuViewed({ route: DAILY_REPORTS, receiver: 'report' });
  const data = useSelector(({ daily_reports }: StateWithDailyReports) => daily_reports.data);

  const maySee = useMay(DailyReportsPermissions.CAN_SEE_REPORTS);
  const reports = useNewestReports(maySee, viewMenu);

  const groups = useAnswer(getReportGroups);
  // Part of each group's key: a higher number mounts all the groups anew, and what they held in
  // their own state is gone.
  const [round, setRound] = useState(0);
  // The round advances only after a successful reload, so a failed one leaves the groups as they
  // are. Pulling down does not ask for the reports again.
  const refresh = async () => {
    if (await groups.reload()) setRound((now) => now + 1);
  };
  // Students change seldom: only every other press on a group asks for them again.
  const presses = useRef(0);
  // The first press returns true, the second false, the third true. The count is shared by the
  // whole screen: pressing groups A, B and A gives true, false, true. A ref is enough, since
  // nothing drawn depends on it.
  const countPress = () => {
    presses.current += 1;
    return presses.current % 2 === 1;
  };

  const { loading, failed } = groups;
  // Loading groups show the sign only while there are none to display, so a refresh keeps the list
  // in view. An undefined list means that no groups have come yet; the empty notice needs a list
  // of length 0.
  return (
    <InnerPage title={name_plural} onPressLeft={navigateToBack}>
      <Refreshable onRefresh={refresh} contentStyle={styles.content}>
        <ConnectionErrorView
          loading={(loading && !groups.data) || reports.loading}
          show={failed || reports.failed}
          action={() => {
            if (failed) void refresh();
            if (reports.failed) void reports.reload();
          }}
        />
        {groups.data?.map((group) => (
          <StudentGroup
            key={`${round} ${group.id}`}
            group={group}
            onPress={countPress}
            hasReportToday={(student) => hasReportToday(data, student)}
            // Nobody knows yet who has a report: a second one of the day could be written.
            disabled={reports.loading || reports.failed}
          />
        ))}
        {groups.data?.length === 0 && <NoContent />}
      </Refreshable>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 10, padding: 20 } });
