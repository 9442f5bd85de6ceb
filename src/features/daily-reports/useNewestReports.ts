import { useCallback } from 'react';

import { useActions } from '@/core/store/actions';
import { nothingAsked, useLoad } from '@/ui/hooks/useLoad';
import { useWasSeen } from '@/ui/hooks/useWasSeen';

import * as DailyReportsActions from './requests';
import { useReopened } from './useReopened';

/** Loads the newest reports of everybody, for those who may see them, and then counts the visit. */
export function useNewestReports(maySee: boolean, viewMenu: () => unknown) {
  const { getReports } = useActions(DailyReportsActions);
  const load = useCallback(async () => {
    if (!maySee) return true;
    const { status } = await getReports();
    if (status === 'success') void viewMenu();
    return status === 'success';
  }, [getReports, maySee, viewMenu]);
  const reports = useLoad(useWasSeen() ? load : nothingAsked);
  useReopened(reports.reload);
  return reports;
}
