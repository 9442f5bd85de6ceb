/*
 * Switches between a calendar of a child's reports and a single report, within one screen. What is
 * loaded goes into the store, and both views are drawn from there; the local state holds just
 * which report is shown and whose reports are asked for. Showing a report that the user has not
 * seen tells the server, and going back leads from the report to the calendar before it leaves the
 * screen.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { ReportCalendar } from '../components/ReportCalendar';
import { ReportHeading } from '../components/ReportHeading';
import { ReportView } from '../components/ReportView';
import * as DailyReportsActions from '../requests';
import { isAmong, reportsOf, type StateWithDailyReports } from '../slice';
import type { DailyReport } from '../types';

const { DAILY_REPORTS, DAILY_REPORTS_SHOW_REPORT } = RouteNames;

/** The reports about a child: a calendar of them, or one that is read. */
export function DailyReportDetail() {
  // The key makes a new component when the screen is opened for another child or report. Otherwise
  // the state below, which takes the parameters as its first values, would stay with the earlier
  // ones: from "57 undefined" to "undefined 5" the calendar of child 57 would remain.
  const opened = useParams(DAILY_REPORTS_SHOW_REPORT);
  return <ReportsOfChild key={`${opened.child_id} ${opened.report_id}`} {...opened} />;
}

function ReportsOfChild({
  child_id,
  student,
  report_id,
}: ParamsOf<typeof DAILY_REPORTS_SHOW_REPORT>) {
  const names = useMenuNames(DAILY_REPORTS);
  const { getReports, postInteractionSocial, dailyReportsSetViewedReport, ...actions } =
    useActions(DailyReportsActions);
  const viewMenu = useMenuViewed({ route: DAILY_REPORTS, receiver: 'report' });
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const { data, previous_periods } = useSelector(
    ({ daily_reports }: StateWithDailyReports) => daily_reports,
  );
  // Also handed to the calendar, so both views judge by the same list of viewers.
  const isViewed = ({ viewed }: DailyReport) => isAmong(viewed, profile.id);

  // Looks in the reports loaded so far, so an id can be known before its report is.
  const find = (id?: Id) => data.find((report) => sameId(report.id, id));
  /** The report that is read; without one the calendar is shown. */
  const [shown, setShown] = useState(report_id);
  const report = find(shown);
  /** Whose reports are asked for; a notification names only the report, so it is any child's. */
  const [asked, setAsked] = useState(child_id);
  // With a notification for report 5 the child is unknown until that report has arrived; its
  // `student` then tells.
  const child = asked ?? find(report_id)?.student;
  const reports = reportsOf(data, child);

  // Depends on `asked`, so naming the child later makes a different load. The visit to the menu is
  // counted after a successful answer, not at the attempt.
  const load = useCallback(async () => {
    const { status } =
      asked === undefined ? await getReports({}, 1) : await getReports({ student_id: asked });
    if (status === 'success') void viewMenu();
    return status === 'success';
  }, [asked, getReports, viewMenu]);
  const { loading, failed, reload } = useLoad(load);

  // The period of the child's next older reports, as the store has it; none while the child is
  // unknown.
  const previous = child === undefined ? undefined : previous_periods[child];
  const [loadingMore, loadMore] = useBusy(async () =>
    succeeded(await getReports({ student_id: child, ...previous }), names.name_plural),
  );

  // An effect event sees the current profile and actions without being a dependency, so a changed
  // profile does not send the view again.
  const markAsViewed = useEffectEvent(async (id: Id) => {
    const { status } = await postInteractionSocial(id, true, 'VIEWED', 'report');
    if (status === 'success') dailyReportsSetViewedReport(id, profile.id!, fullName(profile));
  });
  const isKnown = Boolean(report);
  const isNew = isKnown && !isViewed(report!);
  // Opening a notification is told to the server, even when the report was seen before.
  const notified = useRef(report_id);
  // For a notification about report 5, the effect waits until the report is known and then sends,
  // seen or not. Clearing `notified` before the request matters: the store's update turns `isNew`
  // false and runs the effect again, which would otherwise send a second time. A report from the
  // calendar is sent while it is new. After a failure it stays new, and opening it again makes
  // another try.
  useEffect(() => {
    if (shown === undefined || !isKnown || !(isNew || notified.current === shown)) return;
    notified.current = undefined;
    void markAsViewed(shown);
  }, [isKnown, isNew, shown]);

  const leave = useWayBack();
  // From the calendar this leaves the screen; from a report it goes to the calendar, even when a
  // notification had opened the report directly. The active date is cleared in both cases.
  const goBack = () => {
    actions.dailyReportsSetDateActive(null);
    if (shown === undefined) return leave();
    setShown(undefined);
    // The calendar needs to know where the child's older reports are.
    setAsked(child);
  };
  // The phone's back button takes the same two steps as the arrow in the bar.
  useHardwareBack(goBack);

  // What counts as empty depends on the view: no reports for the calendar, or the one report not
  // found.
  const isEmpty = shown === undefined ? !reports.length : !report;
  // Keyed by the report shown, so each view starts with a fresh `Refreshable`. The notice of no
  // content waits until loading has ended without a failure, as an empty list proves nothing
  // before that.
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal title={names.name_plural} onPressLeft={goBack} />
      <Refreshable key={String(shown)} onRefresh={reload} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && isEmpty} show={failed} action={reload} />
        {report && <ReportView report={report} names={names} />}
        {shown === undefined && (
          <>
            {child !== undefined && <ReportHeading student={student ?? reports[0]?.student_info} />}
            <ReportCalendar
              reports={reports}
              isViewed={isViewed}
              open={({ id }) => setShown(id)}
              more={
                previous?.month && (
                  <PillButton
                    outlined
                    label="Cargar más"
                    busy={loadingMore}
                    onPress={loadMore}
                    style={GlobalStyles.mt_20}
                  />
                )
              }
            />
          </>
        )}
        {isEmpty && !loading && !failed && <NoContent />}
      </Refreshable>
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
