import { useCallback, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBusy } from '@/ui/hooks/useBusy';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStable } from '@/ui/hooks/useStable';

import * as DailyReportsActions from './requests';
import { reportsOf, type StateWithDailyReports } from './slice';
import type { DailyReport } from './types';
import { useReopened } from './useReopened';

const { DAILY_REPORTS } = RouteNames;

interface Opened {
  child_id?: Id;
  report_id?: Id;
}

/** The reports about a child, month by month, and `shown`, the one that is read. */
export function useReports({ child_id, report_id }: Opened, shown?: Id) {
  const { name_plural } = useMenuNames(DAILY_REPORTS);
  const { getReports } = useActions(DailyReportsActions);
  const viewMenu = useMenuViewed({ route: DAILY_REPORTS, receiver: 'report' });
  const { getState } = useStore<StateWithDailyReports>();
  const { data } = useSelector(({ daily_reports }: StateWithDailyReports) => daily_reports);
  const find = (id?: Id) => data.find((one) => sameId(one.id, id));
  /** Whose reports are asked for; a notification names only the report, so it is any child's. */
  const [asked, setAsked] = useState(child_id);
  const child = asked ?? find(report_id)?.student;

  const isHeld = (id: Id) => getState().daily_reports.data.some((one) => sameId(one.id, id));
  // Read when it is needed, as each answer changes it.
  const previousOf = (id?: Id) => {
    const period = id !== undefined && getState().daily_reports.previous_periods[id];
    return period && period.month ? period : undefined;
  };
  const loadBefore = () => getReports({ student_id: child, ...previousOf(child) });
  // A load begins anew with the newest month, and the report that is read can be older.
  const loadUntilShown = useStable(async () => {
    while (shown !== undefined && !isHeld(shown) && previousOf(asked))
      if ((await loadBefore()).status !== 'success') return false;
    return true;
  });
  const load = useCallback(async () => {
    const { status } =
      asked === undefined ? await getReports({}, 1) : await getReports({ student_id: asked });
    if (status !== 'success') return false;
    void viewMenu();
    return loadUntilShown();
  }, [asked, getReports, loadUntilShown, viewMenu]);
  const { loading, failed, reload } = useLoad(load);
  const [loadingMore, loadMore] = useBusy(async () => succeeded(await loadBefore(), name_plural));

  const refresh = async () => {
    // The two would leave out a month between them.
    if (!loading && !loadingMore) await reload();
  };
  useReopened(refresh);

  const found = find(shown);
  const [last, setLast] = useState<DailyReport>();
  if (found && found !== last) setLast(found);
  const isComing = (loading || failed) && sameId(last?.id, shown);

  return {
    child,
    reports: reportsOf(data, child),
    report: found ?? (isComing ? last : undefined),
    loading,
    failed,
    refresh,
    hasMore: Boolean(previousOf(child)),
    loadingMore: loading || loadingMore,
    loadMore,
    /** The calendar needs to know where the child's older reports are. */
    askForChild: () => setAsked(child),
  };
}
