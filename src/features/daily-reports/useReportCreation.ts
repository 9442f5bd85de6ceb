/*
 * Posts a new report, with a search before it when the store still lists the student under
 * `begun`. The search result and the author's choice decide whether the form goes out.
 */
import { useSelector, useStore } from 'react-redux';

import { DailyReportsPermissions } from '@/core/constants';
import type { OnProgress } from '@/core/server/progress';
import { failure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { useMay } from '@/ui/hooks/useMay';
import { sendsAgain } from '@/ui/publishing/useSendOnce';

import * as DailyReportsActions from './requests';
import type { ReportForm } from './requests';
import { dayOf, reportsOf, type StateWithDailyReports } from './slice';
import type { DailyReport } from './types';

/**
 * Creates today's report about a student. When an earlier try got no answer, the school can have the
 * report all the same, and a second one would stand beside it: its author then decides.
 */
export function useReportCreation() {
  const { getReports, postReportCreate } = useActions(DailyReportsActions);
  const { getState } = useStore<StateWithDailyReports>();
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const maySee = useMay(DailyReportsPermissions.CAN_SEE_REPORTS);

  // Both must match: a colleague's report of today or the author's own of yesterday is no sign
  // that the lost try arrived.
  const isOwnOfToday = ({ created_date, teacher }: DailyReport) =>
    dayOf(created_date) === dayOf() && sameId(teacher, ownId);

  return async (form: ReportForm, signal: AbortSignal, onProgress?: OnProgress) => {
    const { student_id } = form;
    // Read from the store at each call, as an earlier try may have changed the list since the last
    // render.
    const isUnsure = getState().daily_reports.begun.some((one) => sameId(one, student_id));
    const isToBeSent =
      !isUnsure ||
      (await sendsAgain({
        // The search is not narrowed to one student, so `find` picks the student's reports.
        // Without the permission no request is made, and the failure leads to the question for an
        // unchecked report.
        ask: async () =>
          maySee ? getReports({}, 0, signal) : failure('The reports are not shown'),
        find: ({ results }) => reportsOf(results, student_id).some(isOwnOfToday),
      }));
    return isToBeSent ? postReportCreate(form, signal, onProgress) : ({ status: 'late' } as const);
  };
}
