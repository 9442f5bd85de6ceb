/*
 * Shows either the calendar of a child's reports or a single report, on one page. The state
 * `shown` holds the id of the open report and is undefined for the calendar; it also goes into
 * `useReports`, which supplies the data for both views. Opening a report tells the server that it
 * was viewed, and the store follows only once the server has agreed. Going back from a report
 * leads to the calendar first, and from there off the page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useOpening } from '@/ui/hooks/useOpening';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { ReportCalendar } from '../components/ReportCalendar';
import { ReportHeading } from '../components/ReportHeading';
import { ReportView } from '../components/ReportView';
import * as DailyReportsActions from '../requests';
import { isAmong } from '../slice';
import type { DailyReport } from '../types';
import { useReports } from '../useReports';

const { DAILY_REPORTS, DAILY_REPORTS_SHOW_REPORT } = RouteNames;

/** The reports about a child: a calendar of them, or one that is read. */
export function DailyReportDetail() {
  const opened = useParams(DAILY_REPORTS_SHOW_REPORT);
  // `shown` takes its first value from the params at mount only. A new key mounts the page afresh,
  // so that another opening of the same screen starts with its own report.
  return <ReportsOfChild key={useOpening(opened)} {...opened} />;
}

function ReportsOfChild(opened: ParamsOf<typeof DAILY_REPORTS_SHOW_REPORT>) {
  const { student, report_id } = opened;
  const names = useMenuNames(DAILY_REPORTS);
  const { postInteractionSocial, dailyReportsSetViewedReport, ...actions } =
    useActions(DailyReportsActions);
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const isViewed = ({ viewed }: DailyReport) => isAmong(viewed, profile.id);

  /** The report that is read; without one the calendar is shown. */
  const [shown, setShown] = useState(report_id);
  const { child, reports, report, loading, failed, refresh, ...months } = useReports(opened, shown);

  // As an effect event this reads the current profile without making the effect below run again
  // when the profile changes. If the request fails, the store is left alone and the report still
  // counts as not viewed.
  const markAsViewed = useEffectEvent(async (id: Id) => {
    const { status } = await postInteractionSocial(id, true, 'VIEWED', 'report');
    if (status === 'success') dailyReportsSetViewedReport(id, profile.id!, fullName(profile));
  });
  const isKnown = Boolean(report);
  const isNew = isKnown && !isViewed(report!);
  // Opening a notification is told to the server, even when the report was seen before.
  const notified = useRef(report_id);
  // Nothing is sent until the report has arrived. Say a notification opens report 7, which was
  // seen before: `isNew` is false, but the ref holds 7, so it is sent once. A report opened from
  // the calendar is sent only while it is new.
  useEffect(() => {
    if (shown === undefined || !isKnown || !(isNew || notified.current === shown)) return;
    // Cleared before the request, because its success turns `isNew` to false and runs the effect
    // again; a ref still holding the id would send the same view twice.
    notified.current = undefined;
    void markAsViewed(shown);
  }, [isKnown, isNew, shown]);

  const leave = useWayBack();
  const goBack = () => {
    // A day left active would decide which report `editedReport` picks later; null returns it to
    // the newest.
    actions.dailyReportsSetDateActive(null);
    if (shown === undefined) return leave();
    setShown(undefined);
    months.askForChild();
  };
  // The phone's back button must take the same two steps as the arrow, or it would skip the
  // calendar.
  useHardwareBack(goBack);

  // Emptiness is judged for the view on screen. The loading sign depends on it, so a refresh keeps
  // the present content visible.
  const isEmpty = shown === undefined ? !reports.length : !report;
  // The key of `Refreshable` changes with `shown`, so the calendar and each report get a fresh
  // instance instead of sharing one, with its scroll position.
  return (
    <InnerPage title={names.name_plural} onPressLeft={goBack}>
      <Refreshable key={String(shown)} onRefresh={refresh} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && isEmpty} show={failed} action={refresh} />
        {report && <ReportView report={report} names={names} />}
        {shown === undefined && (
          <>
            {child !== undefined && <ReportHeading student={student ?? reports[0]?.student_info} />}
            <ReportCalendar
              reports={reports}
              isViewed={isViewed}
              open={({ id }) => setShown(id)}
              more={
                months.hasMore && (
                  <PillButton
                    outlined
                    label="Cargar más"
                    busy={months.loadingMore}
                    onPress={months.loadMore}
                    style={GlobalStyles.mt_20}
                  />
                )
              }
            />
          </>
        )}
        {isEmpty && !loading && !failed && <NoContent />}
      </Refreshable>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
